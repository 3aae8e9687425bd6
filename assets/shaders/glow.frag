// Shrinks and blurs a picture; the first time only its bright parts remain.
in vec2 share;
out vec4 result;

uniform sampler2D picture;
uniform vec4 reach;     // size of a step, z: where bright begins

void main()
{
    vec3 sum = vec3(0.0);
    float weights = 0.0;
    for (int y = -2; y <= 2; y++)
        for (int x = -2; x <= 2; x++)
        {
            float weight = exp(-float(x * x + y * y) * 0.35);
            vec3 color = texture(picture, share + vec2(x, y) * reach.xy).rgb;
            float bright = max(color.r, max(color.g, color.b));
            sum += color * weight * smoothstep(reach.z, reach.z + 0.2, bright);
            weights += weight;
        }
    result = vec4(sum / weights, 1.0);
}
