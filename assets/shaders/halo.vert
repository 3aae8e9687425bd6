#include "frame.glsl"
out vec2 disc;
uniform vec4 where;     // w: radius
uniform mat4 facing;    // the picture's right and up

void main()
{
    disc = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0 - 1.0;
    gl_Position = viewProjection * vec4(where.xyz + (facing[0].xyz * disc.x + facing[1].xyz * disc.y) * where.w, 1.0);
}
