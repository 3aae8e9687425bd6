// Joins the glow to the picture and finishes it.
#include "finish.glsl"
in vec2 share;
out vec4 result;

uniform sampler2D picture;
uniform sampler2D glowNear;
uniform sampler2D glowFar;
uniform vec4 finish;    // glow, saturation

void main()
{
    vec3 color = texture(picture, share).rgb;
    vec3 glow = (texture(glowNear, share).rgb * 0.6 + texture(glowFar, share).rgb * 0.8) * finish.x;
    color = 1.0 - (1.0 - color) * (1.0 - clamp(glow, 0.0, 1.0));
    result = vec4(finished(color, share, finish.y), 1.0);
}
