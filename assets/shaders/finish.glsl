// The finish of a picture: richer colours, a little more contrast, cooler corners.
vec3 finished(vec3 color, vec2 share, float saturation)
{
    color = mix(vec3(dot(color, vec3(0.3, 0.59, 0.11))), color, saturation);
    color = clamp(color, 0.0, 1.0);
    color = mix(color, color * color * (3.0 - 2.0 * color), 0.22);
    vec2 corner = share - 0.5;
    float dim = smoothstep(0.28, 0.85, dot(corner, corner) * 1.9);
    return mix(color, color * vec3(0.62, 0.68, 0.82), dim * 0.6);
}
