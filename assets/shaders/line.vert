// A ribbon that always faces the viewer and looks equally wide at any distance.
#include "frame.glsl"
layout(location = 0) in vec3 position;
layout(location = 2) in vec4 color;
layout(location = 3) in vec2 uv;    // x: -1 and 1 on the two edges
uniform mat4 place;
uniform vec4 width;
layout(location = 1) in vec3 normal;

out vec4 tint;
out float edge;

void main()
{
    vec4 world = place * vec4(position, 1.0);
    vec3 along = mat3(place) * normal;
    vec3 toEye = eye.xyz - world.xyz;
    vec3 side = normalize(cross(along, toEye)) * length(toEye) * width.x;
    gl_Position = viewProjection * vec4(world.xyz + side * uv.x, 1.0);
    tint = color;
    edge = uv.x;
}
