// A place that was drawn once, seen again from the same spot. It keeps its depth, so that things can stand behind its posts.
#include "frame.glsl"
#include "finish.glsl"
in vec2 share;
out vec4 result;

uniform sampler2D still;
uniform sampler2D distances;
uniform mat4 wayOut;
uniform mat4 stillView;     // from directions to the still picture
uniform vec4 forward;

void main()
{
    vec4 far = wayOut * vec4(share * 2.0 - 1.0, 1.0, 1.0);
    vec3 way = far.xyz / far.w - eye.xyz;
    vec4 seen = stillView * vec4(way, 1.0);
    vec2 place = seen.xy / seen.w * 0.5 + 0.5;
    float away = texture(distances, place).r * dot(normalize(way), forward.xyz);
    gl_FragDepth = clamp((forward.w - NEAR * forward.w / max(away, 0.1)) / (forward.w - NEAR), 0.0, 1.0);
    result = vec4(finished(texture(still, place).rgb, share, finish.x), 1.0);
}
