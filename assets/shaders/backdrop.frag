// The panorama behind everything.
#include "frame.glsl"
in vec2 share;
out vec4 result;

uniform sampler2D panorama;
uniform vec4 angles;
uniform mat4 wayOut;    // from the picture back to directions
uniform vec4 flipped;   // y: -1 for the mirror picture

void main()
{
    vec4 far = wayOut * vec4(share * 2.0 - 1.0, 1.0, 1.0);
    vec3 way = normalize(far.xyz / far.w - eye.xyz);
    way.y *= flipped.y;
    vec2 turn = vec2(atan(way.x, -way.z), asin(way.y));
    result = vec4(texture(panorama, (turn - angles.xy) / angles.zw).rgb, 1.0);
}
