#include "frame.glsl"
#include "light.glsl"
#ifdef LIGHT
#include "finish.glsl"
#endif
in vec3 worldPoint;
out vec4 result;

uniform sampler2D ripples;
uniform sampler2D mirror;
uniform sampler2D depths;
uniform mat4 mirrorView;    // where a point's mirror image lies in the mirror picture
uniform vec4 deep;          // w: density
uniform vec4 shallow;       // w: clear
uniform vec4 bed;           // w: depth away from the shores
uniform vec4 surface;       // wave, smear, strongest mirror, glitter
uniform vec4 shine;         // lines, saturation
uniform vec4 rings[3];      // x, z, size, strength

vec2 waves(vec2 at, float t, float blur)
{
    vec2 a = texture(ripples, at / vec2(22.0, 13.0) + t * vec2(0.006, 0.011), blur).rg - 0.5;
    vec2 b = texture(ripples, at / vec2(6.0, 8.0) + t * vec2(-0.021, 0.017), blur).rg - 0.5;
#ifdef LIGHT
    return (a * 1.7 + b * 1.6) * 2.0;
#else
    vec2 c = texture(ripples, at / vec2(3.0, 2.0) + t * vec2(0.034, -0.047), blur).rg - 0.5;
    return (a * 1.5 + b * 1.25 + c * 0.8) * 2.0;
#endif
}

// Two drifting nets; light gathers where both have an edge.
float net(vec2 at, float t, float size)
{
    vec2 bent = at + 0.22 * vec2(sin(at.y * 1.7 + t * 0.7), sin(at.x * 1.5 - t * 0.6)) + 0.10 * vec2(sin(at.y * 3.9 - t), sin(at.x * 4.3 + t * 1.1));
    float a = texture(ripples, bent / size + t * vec2(0.006, 0.004)).a;
    float b = texture(ripples, bent.yx / (size * 1.37) + 0.37 - t * vec2(0.005, 0.007)).a;
    return min(a, b);
}

void main()
{
    vec2 at = worldPoint.xz;
    float t = eye.w;
    vec3 way = eye.xyz - worldPoint;
    float far = length(way);
    vec3 view = way / far;

    vec2 slope = waves(at, t, 0.0) * surface.x;
#ifdef LIGHT
    vec2 broad = slope * 0.6;
#else
    vec2 broad = waves(at, t, 3.5) * surface.x;
#endif
    vec2 swell = 0.05 * surface.x * vec2(cos(at.x * 0.35 + at.y * 0.5 + t * 0.8), cos(at.y * 0.8 + t));
    float foam = 0.0;
    for (int i = 0; i < 3; i++)
    {
        if (rings[i].w <= 0.0)
            continue;
        vec2 from = at - rings[i].xy;
        float l = length(from) + 0.001, size = rings[i].z;
        float envelope = rings[i].w * exp(-l / size * 1.1) * smoothstep(0.0, 0.25 * size, l);
        float crest = sin(15.0 * l / sqrt(size) - 6.0 * t);
        swell += from / l * crest * envelope * 0.55;
        float broken = texture(ripples, at / 2.3 + t * 0.01).b;
        foam += smoothstep(0.55, 1.0, crest) * envelope * smoothstep(0.36, 0.62, broken) * 0.9;
    }
    slope += swell;
    broad += swell;
    vec3 normal = normalize(vec3(-slope.x, 2.2, -slope.y));

    // the mirror
    vec4 seen = mirrorView * vec4(worldPoint, 1.0);
    vec2 place = seen.xy / seen.w * 0.5 + 0.5;
    vec2 pull = broad * vec2(0.060, 0.085) * surface.y * (0.12 + 0.88 / (1.0 + 0.045 * far));
#ifdef LIGHT
    vec3 mirrored = texture(mirror, place + pull).rgb;
#else
    float spread = mix(0.002, 0.012, clamp(far / 30.0, 0.0, 1.0));
    vec3 mirrored = (texture(mirror, place + pull).rgb + texture(mirror, place + pull * 1.2 + vec2(0.0, spread)).rgb
        + texture(mirror, place + pull * 0.8 - vec2(0.0, spread)).rgb) / 3.0;
#endif
    float fresnel = min(0.03 + 0.97 * pow(1.0 - max(dot(normal, view), 0.0), 3.6), surface.z);

    // the body
    vec2 share = vec2((at.x + 70.0) / 140.0, (at.y + 150.0) / 154.0);
    float inside = step(0.0, share.x) * step(share.x, 1.0) * step(0.0, share.y) * step(share.y, 1.0);
    float depth = mix(bed.w, texture(depths, share).r, inside);
    float hidden = 1.0 - exp(-max(depth, 0.0) * deep.w);
    vec3 body = mix(shallow.rgb, deep.rgb, hidden);
    float near = 1.0 / (1.0 + far * 0.06);
    if (shallow.w > 0.0)
    {
        float light = net(at + view.xz * depth * 0.4, t, 9.0);
        body = mix(body, bed.rgb * shallow.rgb * 1.15, (1.0 - hidden) * 0.55 * shallow.w);
        body += vec3(0.55, 0.62, 0.55) * light * light * light * shallow.w * exp(-depth * 0.35) * near * 1.3;
    }
    vec3 color = mix(body, mirrored, fresnel);

    // lines of light
    float lines = net(at * 1.0 + 3.7, t * 1.3, 11.0);
    color += mix(shallow.rgb, vec3(1.0), 0.45) * lines * lines * shine.x * smoothstep(34.0, 6.0, far);

    // glitter under the sun
    vec3 back = reflect(-view, normalize(vec3(-slope.x, 1.6, -slope.y)));
    float r = max(dot(back, sunAt.xyz), 0.0);
    float sparkle = texture(ripples, at / vec2(1.7, 0.9) + t * vec2(0.05, -0.03)).b;
    float glitter = 0.30 * pow(r, 55.0) + 1.2 * smoothstep(0.50, 0.85, pow(r, 95.0) * (0.45 + 1.1 * sparkle));
    color += fogAtSun.rgb * glitter * surface.w * mix(0.12, 1.0, smoothstep(4.5, 17.0, far));

    // foam along the shore
    float wash = 0.34 + 0.10 * sin(t * 0.7 + at.x * 0.4);
    float broken = texture(ripples, at / 3.1 + t * 0.012).b;
    float shore = smoothstep(wash, wash * 0.25, depth + (broken - 0.5) * 0.5) + 0.45 * smoothstep(0.07, 0.0, abs(depth - 0.55 - 0.08 * sin(t * 0.7) + (broken - 0.5) * 0.4));
    foam = clamp(foam + shore * inside * 0.75, 0.0, 1.0);
    color = mix(color, skyLight.rgb + sunLight.rgb * 0.75, foam * 0.8);

    color = distant(color, worldPoint, 0.0);
#ifdef LIGHT
    color = finished(color, (gl_FragCoord.xy - screen.xy) * screen.zw, finish.x);
#endif
    result = vec4(color, 1.0);
}
