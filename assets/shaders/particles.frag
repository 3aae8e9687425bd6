in vec4 tint;
in vec2 part;
out vec4 result;
uniform sampler2D picture;
uniform vec4 shine;     // 0 adds light, 1 covers

void main()
{
    vec4 color = texture(picture, part) * vec4(tint.rgb, 1.0) * tint.a;
    result = vec4(color.rgb, color.a * shine.x);
}
