#include "frame.glsl"
in vec2 sheet;
in vec3 worldPoint;
out vec4 result;
uniform sampler2D ripples;
uniform vec4 mist;      // w: strength
uniform vec4 where;

void main()
{
    float thick = texture(ripples, vec2(worldPoint.x / 90.0 + where.x * 0.13 + eye.w * 0.0016, where.x * 0.07)).b;
    float small = texture(ripples, vec2(worldPoint.x / 30.0 - eye.w * 0.002, sheet.y * 0.12 + where.x * 0.11)).b;
    float alpha = smoothstep(0.25, 0.75, thick) * (0.4 + small) * smoothstep(0.0, 0.14, sheet.y) * pow(1.0 - sheet.y, 1.5);
    alpha *= smoothstep(0.0, 0.2, sheet.x) * (1.0 - smoothstep(0.8, 1.0, sheet.x)) * mist.w;
    result = vec4(mist.rgb * alpha, alpha);
}
