// A place that was drawn once, seen again from the same spot and laid over its water. Both keep their depth, so that things
// can stand behind posts.
#include "frame.glsl"
#include "finish.glsl"
in vec2 share;
out vec4 result;

uniform sampler2D still;    // alpha: 0 where water is seen
uniform sampler2D distances;
uniform sampler2D water;
uniform mat4 wayOut;
uniform mat4 stillView;     // from directions to the still picture
uniform vec4 forward;

void main()
{
    vec4 far = wayOut * vec4(share * 2.0 - 1.0, 1.0, 1.0);
    vec3 way = normalize(far.xyz / far.w - eye.xyz);
    vec4 seen = stillView * vec4(way, 1.0);
    vec2 place = seen.xy / seen.w * 0.5 + 0.5;
    float toLand = texture(distances, place).r;
    float toWater = (WATER - eye.y) / min(way.y, -0.0001);
    float away = min(toLand, toWater) * dot(way, forward.xyz);
    gl_FragDepth = clamp((forward.w - NEAR * forward.w / max(away, 0.1)) / (forward.w - NEAR), 0.0, 1.0);
    vec4 land = texture(still, place);
    result = vec4(mix(texture(water, share).rgb, finished(land.rgb / max(land.a, 0.004), share, finish.x), land.a), 1.0);
}
