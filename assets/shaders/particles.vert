#include "frame.glsl"
layout(location = 0) in vec3 position;
layout(location = 2) in vec4 color;
layout(location = 3) in vec2 uv;
uniform mat4 place;
out vec4 tint;
out vec2 part;

void main()
{
    gl_Position = viewProjection * place * vec4(position, 1.0);
    tint = color;
    part = uv;
}
