// A blurred landscape with a warm light and faint rays behind what stands before it.
in vec2 share;
out vec4 result;

uniform sampler2D picture;
uniform vec4 moment;    // seconds

void main()
{
    vec2 from = (share - vec2(0.5, 0.56)) * vec2(1.0, 1.5);
    float far = length(from);
    float turn = atan(from.y, from.x);
    float rays = 0.5 + 0.5 * sin(turn * 11.0 + moment.x * 0.25) * sin(turn * 7.0 - moment.x * 0.17);
    float light = exp(-far * far * 4.0) * 0.46 + (1.0 - smoothstep(0.1, 0.95, far)) * rays * 0.20;
    vec3 color = texture(picture, share).rgb;
    result = vec4(1.0 - (1.0 - color) * (1.0 - vec3(1.0, 0.86, 0.58) * light), 1.0);
}
