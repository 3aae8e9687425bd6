#include "frame.glsl"
#include "light.glsl"
#ifdef FINISHED
#include "finish.glsl"
#endif
in vec3 worldPoint;
in vec3 worldNormal;
in vec4 vertexColor;
in vec2 skinPlace;
in float glow;

uniform sampler2D skin;
uniform sampler2D glowSkin;
uniform vec4 tint;
uniform vec4 hero;      // 1 for what moves, 0 for landscapes
uniform vec4 surface;   // gloss, sheen, 1 as a silhouette, 1 with a glow skin

out vec4 result;

const vec3 unknown = vec3(0.071, 0.204, 0.290);
const vec3 unknownEdge = vec3(0.310, 0.624, 0.792);

void main()
{
#ifdef MIRROR
    if (worldPoint.y < WATER)
        discard;
#endif
    vec4 painted = texture(skin, skinPlace);
    float alpha = painted.a * vertexColor.a * tint.a;
    if (alpha < 0.01)
        discard;
#ifdef DISTANCE
    result = vec4(length(worldPoint - eye.xyz), 0.0, 0.0, 1.0);
    return;
#endif
    vec3 base = painted.rgb / max(painted.a, 0.004) * vertexColor.rgb * tint.rgb;
    vec3 view = normalize(eye.xyz - worldPoint);
    vec3 normal = normalize(worldNormal);
    if (dot(normal, view) < -0.15)
        normal = -normal;
    float edge = 1.0 - clamp(dot(normal, view), 0.0, 1.0);
    vec3 color;
    if (surface.z > 0.5)
    {
        float bright = dot(base, vec3(0.3, 0.59, 0.11));
        color = unknown * (1.0 + 0.35 * normal.y + 0.3 * bright) + unknownEdge * pow(edge, 2.2);
    }
    else
    {
        // What the player looks at has a light of its own and is never dark.
        vec3 from = mix(lightFrom.xyz, vec3(-0.313, 0.671, 0.671), hero.x);
        color = light(base * (1.0 + 0.12 * hero.x), normal, view, from, surface.x);
        if (surface.y > 0.0)
        {
            vec3 rainbow = 0.5 + 0.5 * cos(5.0 * (1.0 - edge) + 7.0 * skinPlace.x + 2.0 * skinPlace.y + vec3(0.0, 2.1, 4.2));
            color += rainbow * surface.y * (0.12 + 0.6 * edge * edge);
        }
        color = mix(color, base, glow);
        if (surface.w > 0.5)
            color += texture(glowSkin, skinPlace).rgb * (0.9 + 0.2 * sin(eye.w * 2.6));
        color = distant(color, worldPoint, glow);
    }
#ifdef FINISHED
    color = finished(color, (gl_FragCoord.xy - screen.xy) * screen.zw, finish.x);
#endif
    result = vec4(color * alpha, alpha);
}
