in vec4 tint;
in float edge;
out vec4 result;

void main()
{
    float alpha = tint.a * (1.0 - smoothstep(0.45, 1.0, abs(edge)));
    result = vec4(tint.rgb * alpha, alpha);
}
