// The one light formula. "normal" looks towards the viewer, "view" from the point to the eye.
// "from" is where the light comes from.
vec3 light(vec3 base, vec3 normal, vec3 view, vec3 from, float gloss)
{
    float sun = smoothstep(-0.30, 0.85, dot(normal, from));
    vec3 color = base * (mix(groundLight.rgb, skyLight.rgb, normal.y * 0.5 + 0.5) + sunLight.rgb * sun);
    float rim = 1.0 - clamp(dot(normal, view), 0.0, 1.0);
    color += skyLight.rgb * rim * rim * rim * (0.16 + 0.62 * gloss) * max(normal.y / 2.0 + 0.6, 0.0);
    if (gloss > 0.0)
    {
        float bright = dot(base, vec3(0.3, 0.59, 0.11));
        float spot = pow(max(dot(normal, normalize(from + view)), 0.0), 46.0);
        float soft = pow(max(dot(normal, normalize(vec3(0.0, 1.0, 0.0) + view)), 0.0), 18.0);
        color += gloss * (sunLight.rgb * spot * (0.25 + 0.9 * bright) + skyLight.rgb * soft * 0.28);
    }
    return color;
}

// Far things melt into the colour of the sky, towards the sun into the sun's.
vec3 distant(vec3 color, vec3 point, float glow)
{
    vec3 way = point - eye.xyz;
    float far = length(way);
    float thick = max((far - fogAtSun.w) * fog.w, 0.0);
    float amount = (1.0 - exp(-thick * sqrt(sqrt(thick)))) * (1.0 - 0.6 * glow);
    float sun = max(dot(way / far, sunAt.xyz), 0.0);
    sun *= sun * sun * sun * sun;
    return mix(color, mix(fog.rgb, fogAtSun.rgb, sun), amount);
}
