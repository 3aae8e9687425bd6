// The panorama of a place, from back to front, baked once.
#include "noise.glsl"
in vec2 share;
out vec4 result;

uniform sampler2D clouds;
uniform sampler2D land;
uniform vec4 angles;
uniform vec4 landShare;     // y: part of the height that the land's picture covers
uniform vec4 top;
uniform vec4 middle;
uniform vec4 horizon;
uniform vec4 cloudLight;
uniform vec4 haze;
uniform vec4 sunAt;         // w: radius of the disc
uniform vec4 sunColor;      // w: glow
uniform vec4 night;         // stars, northern light, 1 for a moon, seed

vec3 stars(vec2 turn)
{
    vec2 place = turn * vec2(70.0, 70.0);
    ivec3 cell = ivec3(floor(place), 5);
    vec2 middle = vec2(hash(cell), hash(cell + ivec3(0, 0, 1))) * 0.7 + 0.15;
    float size = pow(hash(cell + ivec3(0, 0, 2)), 14.0);
    float far = length(fract(place) - middle);
    float band = 0.5 + 0.5 * (1.0 - smoothstep(0.0, 0.5, abs(turn.y - 0.6 - 0.4 * turn.x)));
    return vec3(0.85, 0.92, 1.0) * ((1.0 - smoothstep(0.0, 0.05 + 0.10 * size, far)) * (0.25 + size * 1.3) * step(0.25, hash(cell + ivec3(0, 0, 3)))) * band;
}

vec3 northernLight(vec2 turn)
{
    vec3 sum = vec3(0.0);
    for (int curtain = 0; curtain < 3; curtain++)
    {
        float c = float(curtain);
        float foot = 0.17 + 0.15 * c + 0.09 * sin(turn.x * 2.3 + c * 2.1 + 0.6) + 0.04 * sin(turn.x * 5.9 + c);
        float height = turn.y - foot;
        float rays = 0.45 + 0.9 * hills(vec2(turn.x * 26.0 + c * 9.0, 0.5), 3) * hills(vec2(turn.x * 7.0 + c * 5.0, 2.5), 4);
        float strength = smoothstep(-0.03, 0.02, height) * exp(-6.0 * max(height, 0.0)) * rays;
        sum += mix(vec3(0.16, 0.85, 0.66), vec3(0.46, 0.36, 0.92), clamp(height * 3.2, 0.0, 1.0)) * strength * (1.0 - 0.22 * c);
    }
    float away = length(turn - vec2(atan(sunAt.x, -sunAt.z), asin(sunAt.y)));
    return sum * smoothstep(0.16, 0.42, away);
}

float disc(vec3 way, out vec2 place)
{
    vec3 right = normalize(vec3(-sunAt.z, 0.0, sunAt.x));
    vec3 up = cross(right, sunAt.xyz);
    place = vec2(dot(way, right), dot(way, up)) / sunAt.w;
    return (1.0 - smoothstep(0.98, 1.03, length(place))) * step(0.0, dot(way, sunAt.xyz));
}

void main()
{
    vec2 turn = angles.xy + share * angles.zw;
    vec3 way = vec3(sin(turn.x) * cos(turn.y), sin(turn.y), -cos(turn.x) * cos(turn.y));
    float height = max(turn.y, 0.0) / 1.047;
    vec3 color = mix(horizon.rgb, middle.rgb, smoothstep(0.0, 0.30, height));
    color = mix(color, top.rgb, smoothstep(0.18, 0.95, height));

    if (night.x > 0.0)
        color += stars(turn) * night.x * smoothstep(0.05, 0.25, turn.y);
    if (night.y > 0.0)
        color += northernLight(turn) * night.y;

    float s = max(dot(way, sunAt.xyz), 0.0);
    color += sunColor.rgb * sunColor.w * (0.28 * pow(s, 6.0) + 0.35 * pow(s, 40.0) + 0.5 * pow(s, 400.0));
    if (sunAt.w > 0.0)
    {
        vec2 place;
        float inside = disc(way, place);
        vec3 face = sunColor.rgb;
        if (night.z > 0.5)
            face = vec3(0.98, 0.97, 0.92) * (1.0 - 0.20 * smoothstep(0.42, 0.62, fractal(place * 1.7 + 3.0, 4, 9)) - 0.06 * dot(place, place));
        else
            face = mix(face, vec3(1.0, 0.99, 0.93), 0.7);
        color = mix(color, max(color, face) * (night.z > 0.5 ? 0.0 : 1.0) + (night.z > 0.5 ? face : vec3(0.0)), inside);
    }

    float streak = fractal(vec2(turn.x * 2.2 + turn.y * 1.1, turn.y * 15.0) + night.w, 4, 21);
    color = mix(color, cloudLight.rgb, 0.42 * smoothstep(0.50, 0.80, streak) * smoothstep(0.10, 0.35, turn.y) * (1.0 - 0.7 * night.z));

    vec4 cloud = texture(clouds, share);
    color = color * (1.0 - cloud.a) + cloud.rgb;
    color = mix(color, haze.rgb, 0.55 * exp(-42.0 * max(turn.y, 0.0)));
    vec4 mountains = share.y < landShare.y ? texture(land, vec2(share.x, share.y / landShare.y)) : vec4(0.0);
    color = color * (1.0 - mountains.a) + mountains.rgb;
    result = vec4(color, 1.0);
}
