// Colours are multiplied by their alpha, in the textures and in the tint.
in vec3 place;
in vec4 tint;
out vec4 color;

#ifdef SHEETS
uniform sampler2DArray picture;
#else
uniform sampler2D picture;
#endif

void main()
{
#ifdef SHEETS
    color = texture(picture, place) * tint;
#else
    color = texture(picture, place.xy) * tint;
#endif
}
