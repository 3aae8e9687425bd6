// The four places that each pixel was drawn in, as one colour.
out vec4 result;
uniform sampler2DMS picture;
uniform vec4 corner;    // where it lies on the screen

void main()
{
    ivec2 at = ivec2(gl_FragCoord.xy - corner.xy);
    result = (texelFetch(picture, at, 0) + texelFetch(picture, at, 1) + texelFetch(picture, at, 2) + texelFetch(picture, at, 3)) / 4.0;
}
