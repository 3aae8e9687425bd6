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
    // it reaches out into what is darker and never adds to what is bright already, or a whole evening sky would burn out
    vec3 glow = texture(glowNear, share).rgb * 0.6 + texture(glowFar, share).rgb * 0.6;
    color += max(glow - color, 0.0) * finish.x;
    result = vec4(finished(color, share, finish.y), 1.0);
}
