#include "frame.glsl"
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 color;
layout(location = 3) in vec2 uv;
layout(location = 4) in vec2 glowAndSway;

uniform mat4 place;
uniform vec4 spineRange;    // first x, 1 / length, 1 where the model is bent
uniform vec4 spineUp;
uniform vec4 spine[SPINE];

out vec3 worldPoint;
out vec3 worldNormal;
out vec4 vertexColor;
out vec2 skinPlace;
out float glow;

// Lays what is around the x axis around the curve of the spine.
void bend(inout vec3 point, inout vec3 direction)
{
    float along = (point.x - spineRange.x) * spineRange.y * float(SPINE - 1);
    int i = clamp(int(floor(along)), 0, SPINE - 2);
    vec3 a = spine[i].xyz, b = spine[i + 1].xyz;
    vec3 before = i > 0 ? spine[i - 1].xyz : 2.0 * a - b;
    vec3 after = i < SPINE - 2 ? spine[i + 2].xyz : 2.0 * b - a;
    float t = clamp(along - float(i), 0.0, 1.0);
    vec3 outA = (b - before) * 0.5, outB = (after - a) * 0.5;
    float t2 = t * t, t3 = t2 * t;
    vec3 middle = a * (2.0 * t3 - 3.0 * t2 + 1.0) + outA * (t3 - 2.0 * t2 + t) + b * (3.0 * t2 - 2.0 * t3) + outB * (t3 - t2);
    vec3 way = a * (6.0 * t2 - 6.0 * t) + outA * (3.0 * t2 - 4.0 * t + 1.0) + b * (6.0 * t - 6.0 * t2) + outB * (3.0 * t2 - 2.0 * t);
    middle += way * (along - float(i) - t);
    vec3 x = normalize(way);
    vec3 z = normalize(cross(x, spineUp.xyz));
    vec3 y = cross(z, x);
    point = middle + y * point.y + z * point.z;
    direction = x * direction.x + y * direction.y + z * direction.z;
}

void main()
{
    vec3 point = position;
    vec3 direction = normal;
    if (spineRange.z > 0.5)
        bend(point, direction);
    vec4 world = place * vec4(point, 1.0);
    float sway = glowAndSway.y;
    if (sway > 0.0)
    {
        float gust = eye.w * 1.3 + world.x * 0.35 + world.z * 0.2;
        world.x += sway * (sin(gust) + 0.4 * sin(gust * 2.7 + 1.0));
        world.y += sway * 0.3 * sin(gust * 1.7 + 2.0);
    }
    worldPoint = world.xyz;
    worldNormal = mat3(place) * direction;
    vertexColor = color;
    skinPlace = uv;
    glow = glowAndSway.x;
#ifdef ABOVE
    gl_ClipDistance[0] = world.y - WATER;
#endif
#ifdef MIRROR
    world.y = 2.0 * WATER - world.y;
#endif
    gl_Position = viewProjection * world;
}
