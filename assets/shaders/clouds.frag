// Heaped clouds, drawn once into a smaller picture of the panorama: colour and, as alpha, how much they hide.
#include "noise.glsl"
in vec2 share;
out vec4 result;

uniform vec4 angles;        // left, foot, width, height of the panorama in radians
uniform vec4 clouds;        // cover, base, height, seed
uniform vec4 cloudLight;
uniform vec4 cloudShade;
uniform vec4 sunAt;
uniform vec4 sunColor;

float tower(vec2 at)
{
    float cover = fractal(at * 2.6 + clouds.w, 3, 7);
    return smoothstep(0.80 - clouds.x, 1.15 - clouds.x, cover);
}

float density(vec3 at, int octaves)
{
    float rough = hills(at.xz * 9.0, 3) - 0.5;
    float height = (at.y - clouds.y * (1.0 + 0.10 * rough)) / clouds.z;
    if (height < 0.0 || height > 1.25)
        return 0.0;
    float heap = 1.05 * tower(at.xz) - height - 0.12;
    if (heap < -0.85)
        return 0.0;
    float billow = 0.0, size = 0.5;
    vec3 place = at * 7.0 / (clouds.z * 5.0 + 0.2) + clouds.w;
    for (int octave = 0; octave < octaves; octave++)
    {
        billow += size * abs(2.0 * hills(place) - 1.0);
        place = place * 2.1 + 11.7;
        size *= 0.5;
    }
    return clamp(11.0 * (heap + 1.15 * (billow - 0.28)), 0.0, 1.0) * smoothstep(0.0, 0.06, height);
}

void main()
{
    vec2 turn = angles.xy + share * angles.zw;
    vec3 way = vec3(sin(turn.x) * cos(turn.y), sin(turn.y), -cos(turn.x) * cos(turn.y));
    result = vec4(0.0);
    if (way.y < 0.012)
        return;
    const float from = 1.0, step = 0.0075;
    vec3 sun = normalize(vec3(sunAt.x, sunAt.y + 0.25, sunAt.z));
    vec3 sum = vec3(0.0);
    float clear = 1.0;
    for (int i = 0; i < 90 && clear > 0.02; i++)
    {
        vec3 at = way * (from + step * float(i));
        if (at.y > clouds.y + clouds.z * 1.3)
            break;
        float thick = density(at, 4);
        if (thick <= 0.0)
            continue;
        float shade = 0.0;
        for (int s = 1; s <= 4; s++)
            shade += density(at + sun * clouds.z * 0.09 * float(s), 2);
        float height = clamp((at.y - clouds.y) / clouds.z, 0.0, 1.0);
        float lit = exp(-shade * 0.30) * (0.60 + 0.40 * smoothstep(0.0, 0.7, height));
        vec3 color = mix(cloudShade.rgb, cloudLight.rgb, lit);
        float part = thick * min(step * 42.0, 1.0);
        sum += color * part * clear;
        clear *= 1.0 - part;
    }
    float alpha = 1.0 - clear;
    float near = pow(max(dot(way, sunAt.xyz), 0.0), 24.0);
    sum += sunColor.rgb * near * alpha * clear * 1.6;
    alpha *= smoothstep(0.012, 0.05, way.y);
    result = vec4(sum / max(1.0 - clear, 0.001) * alpha, alpha);
}
