#include "frame.glsl"
out vec2 sheet;
out vec3 worldPoint;
uniform vec4 where;     // z, height, half width

void main()
{
    vec2 corner = vec2(gl_VertexID & 1, gl_VertexID >> 1);
    sheet = corner;
    worldPoint = vec3(mix(-1.0, 1.0, corner.x) * where.z, WATER + corner.y * where.y, where.x);
    gl_Position = viewProjection * vec4(worldPoint, 1.0);
}
