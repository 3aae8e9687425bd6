in vec2 disc;
out vec4 result;
uniform vec4 color;

void main()
{
    result = vec4(color.rgb * pow(max(1.0 - length(disc), 0.0), 2.2) * color.a, 0.0);
}
