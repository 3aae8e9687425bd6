using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Writes a slider's value beside it, out of a hundred.</summary>
public sealed class VolumeNumber : Component
{
    public Label Label { get; set; } = null!;

    public override void Update()
    {
        Span<char> digits = stackalloc char[4];
        ((int)MathF.Round(Object.Get<Slider>()!.Value * 100)).TryFormat(digits, out var count);
        Label.SetText(digits[..count]);
    }
}
