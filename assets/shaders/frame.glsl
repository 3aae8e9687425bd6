// What every shader of one picture shares. The order is that of FrameValues.cs.
layout(std140) uniform Frame
{
    mat4 viewProjection;
    vec4 eye;           // w: seconds
    vec4 skyLight;
    vec4 groundLight;
    vec4 sunLight;
    vec4 lightFrom;     // where the light comes from
    vec4 sunAt;         // where the sun is seen
    vec4 fog;           // w: thickness
    vec4 fogAtSun;      // w: metres before it starts
    vec4 screen;        // left, bottom, 1 / width, 1 / height in pixels
    vec4 finish;        // saturation
};
