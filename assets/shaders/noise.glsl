float hash(ivec3 at)
{
    uint h = uint(at.x) * 0x9E3779B1u ^ uint(at.y) * 0x85EBCA77u ^ uint(at.z) * 0xC2B2AE3Du;
    h = (h ^ (h >> 15)) * 0x2C1B3C6Du;
    h = (h ^ (h >> 12)) * 0x297A2D39u;
    return float((h ^ (h >> 15)) >> 8) / 16777216.0;
}

float hills(vec2 at, int seed)
{
    ivec3 cell = ivec3(floor(at), seed);
    vec2 t = fract(at);
    t = t * t * (3.0 - 2.0 * t);
    return mix(
        mix(hash(cell), hash(cell + ivec3(1, 0, 0)), t.x),
        mix(hash(cell + ivec3(0, 1, 0)), hash(cell + ivec3(1, 1, 0)), t.x), t.y);
}

float hills(vec3 at)
{
    ivec3 cell = ivec3(floor(at));
    vec3 t = fract(at);
    t = t * t * (3.0 - 2.0 * t);
    return mix(
        mix(mix(hash(cell), hash(cell + ivec3(1, 0, 0)), t.x), mix(hash(cell + ivec3(0, 1, 0)), hash(cell + ivec3(1, 1, 0)), t.x), t.y),
        mix(mix(hash(cell + ivec3(0, 0, 1)), hash(cell + ivec3(1, 0, 1)), t.x), mix(hash(cell + ivec3(0, 1, 1)), hash(cell + ivec3(1, 1, 1)), t.x), t.y),
        t.z);
}

float fractal(vec2 at, int octaves, int seed)
{
    float sum = 0.0, size = 0.5;
    for (int octave = 0; octave < octaves; octave++)
    {
        sum += size * hills(at, seed + octave);
        at = at * 2.03 + vec2(17.3, -9.1);
        size *= 0.5;
    }
    return sum / (1.0 - size * 2.0);
}
