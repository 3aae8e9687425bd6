#include "frame.glsl"
out vec3 worldPoint;

// One wide sheet: the surface is flat, its waves are painted.
void main()
{
    vec2 corner = vec2(gl_VertexID & 1, gl_VertexID >> 1);
    worldPoint = vec3(mix(-1.0, 1.0, corner.x) * (60.0 + 2500.0 * corner.y), WATER, mix(12.0, -3000.0, corner.y));
    gl_Position = viewProjection * vec4(worldPoint, 1.0);
}
