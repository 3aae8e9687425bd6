layout(location = 0) in vec2 position;
layout(location = 1) in vec3 texturePlace; // the third is the sheet's number
layout(location = 2) in vec4 color;

out vec3 place;
out vec4 tint;

void main()
{
    place = texturePlace;
    tint = color;
    gl_Position = vec4(position, 0.0, 1.0);
}
