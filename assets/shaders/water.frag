#include "frame.glsl"
#include "light.glsl"
#ifdef LIGHT
#include "finish.glsl"
#endif
in vec3 worldPoint;
out vec4 result;

uniform sampler2D ripples;
uniform sampler2D mirror;
uniform sampler2D bottom;   // the water's own colour by place; alpha: depth, 1 for 6 m
uniform mat4 mirrorView;    // where a point's mirror image lies in the mirror picture
uniform vec4 surface;       // wave, smear, strongest mirror, glitter
uniform vec4 shine;         // lines, clear
uniform vec4 shallow;
uniform vec4 ringCount;
uniform vec4 rings[3];      // x, z, size, strength

#ifdef LIGHT
vec2 waves(vec2 at, float t)
{
    vec2 a = texture(ripples, at / vec2(22.0, 13.0) + t * vec2(0.006, 0.011)).rg - 0.5;
    vec2 b = texture(ripples, at / vec2(5.0, 5.0) + t * vec2(-0.021, 0.017)).rg - 0.5;
    return a * 3.2 + b * 3.4;
}
#else
vec2 waves(vec2 at, float t, float blur)
{
    vec2 a = texture(ripples, at / vec2(22.0, 13.0) + t * vec2(0.006, 0.011), blur).rg - 0.5;
    vec2 b = texture(ripples, at / vec2(6.0, 8.0) + t * vec2(-0.021, 0.017), blur).rg - 0.5;
    vec2 c = texture(ripples, at / vec2(3.0, 2.0) + t * vec2(0.034, -0.047), blur).rg - 0.5;
    return (a * 1.5 + b * 1.25 + c * 0.8) * 2.0;
}
#endif

// Two drifting nets of light. Where one is bright the other is faint.
float net(vec2 at, float t, float size, vec2 slope)
{
    vec2 bent = at + 0.22 * vec2(sin(at.y * 1.7 + t * 0.7), sin(at.x * 1.5 - t * 0.6));
    float a = texture(ripples, bent / size + t * vec2(0.006, 0.004)).a;
    // waves tear it, or it would hang in the water like a fisherman's
    float torn = clamp(0.66 + (slope.x + slope.y) * 0.4 / max(surface.x, 0.1), 0.25, 1.0);
#ifdef LIGHT
    float edge = a * torn;
#else
    vec4 other = texture(ripples, bent.yx / (size * 1.37) + 0.37 - t * vec2(0.005, 0.007));
    float here = smoothstep(0.35, 0.62, other.b);
    float edge = max(a * mix(0.25, 1.0, here), other.a * mix(0.80, 0.15, here)) * mix(0.45, 1.15, torn);
#endif
    return edge * edge * edge;
}

// Rings around what floats or has jumped: they bend the waves and carry broken foam.
vec2 ring(vec4 ring, vec2 at, float t, inout float foam)
{
    vec2 from = at - ring.xy;
    float l = length(from) + 0.001, size = ring.z;
    float envelope = ring.w * exp(-l / size * 1.1) * smoothstep(0.0, 0.25 * size, l);
    float crest = sin(15.0 * l / sqrt(size) - 6.0 * t);
    float broken = texture(ripples, at / 2.3 + t * 0.01).b;
    foam += smoothstep(0.55, 1.0, crest) * envelope * smoothstep(0.36, 0.62, broken) * 0.9;
    return from / l * crest * envelope * 0.55;
}

vec3 reflection(vec2 place, vec2 pull, float far)
{
#ifdef LIGHT
    return texture(mirror, place + pull).rgb;
#else
    vec2 spread = vec2(0.0, mix(0.002, 0.012, clamp(far / 30.0, 0.0, 1.0)));
    return (texture(mirror, place + pull).rgb + texture(mirror, place + pull * 1.2 + spread).rgb + texture(mirror, place + pull * 0.8 - spread).rgb) / 3.0;
#endif
}

void main()
{
    vec2 at = worldPoint.xz;
    float t = eye.w;
    vec3 way = eye.xyz - worldPoint;
    float far = length(way);
    vec3 view = way / far;

#ifdef LIGHT
    vec2 slope = waves(at, t) * surface.x;
    vec2 broad = slope * 0.25;
#else
    vec2 slope = waves(at, t, -0.6) * surface.x;
    vec2 broad = waves(at, t, 3.0) * surface.x * 2.2;
#endif
    float foam = 0.0;
    vec2 swell = vec2(0.0);
    for (int i = 0; i < int(ringCount.x); i++)
        swell += ring(rings[i], at, t, foam);
    slope += swell;
    broad += swell;
    vec3 normal = normalize(vec3(-slope.x, mix(2.4, 0.8, smoothstep(3.0, 18.0, far)), -slope.y));

    vec4 seen = mirrorView * vec4(worldPoint, 1.0);
    vec2 pull = (broad * 0.75 + slope * 0.55) * vec2(0.060, 0.085) * surface.y * (0.12 + 0.88 / (1.0 + 0.045 * far));
    float grazing = 1.0 - max(dot(normal, view), 0.0);
    float fresnel = min(0.03 + 0.97 * grazing * grazing * grazing * sqrt(grazing), surface.z);

    float ahead = clamp(GROUND_NEAR - at.y, 0.0, GROUND_LENGTH);
    vec4 ground = texture(bottom, vec2(0.5 + at.x / (GROUND_WIDTH + ahead), sqrt(ahead / GROUND_LENGTH)));
    float depth = ground.a * GROUND_DEEPEST;
    // the side of a wave that looks at the viewer shows more of the deep
    vec3 color = ground.rgb * (1.0 - clamp(dot(slope, view.xz) * 0.7, -0.22, 0.22));
#ifndef LIGHT
    if (shine.y > 0.0)
        color += vec3(0.93, 1.12, 1.05) * net(at + view.xz * depth * 0.4, t, 9.0, slope) * 0.6 * shine.y * exp(-depth * 0.25) / (1.0 + far * 0.06);
#endif
    color = mix(color, reflection(seen.xy / seen.w * 0.5 + 0.5, pull, far), fresnel);
    color += mix(shallow.rgb, vec3(1.0), 0.40) * net(at + 3.7, t * 1.3, 7.5, slope) * shine.x * 1.3 * (1.0 - smoothstep(6.0, 34.0, far));

    // glitter under the sun
    vec3 back = reflect(-view, normalize(vec3(-slope.x * 1.5, 1.0, -slope.y * 1.5)));
    float spot = pow(max(dot(back, sunAt.xyz), 0.0), 50.0);
    float crumbs = texture(ripples, at / vec2(1.1, 0.5) + t * vec2(0.05, -0.03)).b;
    float glitter = 0.30 * spot + 1.2 * smoothstep(0.50, 0.85, spot * spot * (0.45 + 1.1 * crumbs));
    color += fogAtSun.rgb * glitter * surface.w * mix(0.07, 1.0, smoothstep(4.5, 17.0, far));

    // a wash of foam along the shore, and a thin line before it
    float tide = 0.10 * sin(t * 0.7 + at.x * 0.4);
#ifndef LIGHT
    crumbs = texture(ripples, at / 3.1 + t * 0.012).b;
#endif
    float broken = (crumbs - 0.5) * 0.4;
    float wash = 1.0 - smoothstep(0.08, 0.34 + tide, depth + broken);
    float line = 1.0 - smoothstep(0.0, 0.07, abs(depth - 0.55 - tide + broken));
    foam = clamp(foam + (wash + 0.45 * line) * 0.75, 0.0, 1.0);
    color = mix(color, skyLight.rgb + sunLight.rgb * 0.75, foam * 0.8);

    color = distant(color, worldPoint, 0.0);
#ifdef LIGHT
    color = finished(color, (gl_FragCoord.xy - screen.xy) * screen.zw, finish.x);
#endif
    result = vec4(color, 1.0);
}
