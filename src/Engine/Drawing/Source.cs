namespace Ostrelle.Engine;

readonly record struct Box(float Left, float Bottom, float Right, float Top);

/// <summary>Where a quad's picture comes from: a texture (or the sheets and which of them) and the part of it.</summary>
readonly record struct Source(uint Texture, int Layer, Box Part);
