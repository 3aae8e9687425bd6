using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public static partial class Ui
{
    static readonly Color[] Paper = [Palette.Coral, Palette.Sun, Palette.Leaf, Palette.Sky, Palette.Grape];

    /// <summary>Scraps of paper that fly to all sides each time it is shown; hidden at first.</summary>
    /// <param name="strength">How far and how many.</param>
    public static SceneObject PaperBurst(this SceneObject parent, string name, (float X, float Y) at, float strength = 1)
    {
        var burst = parent.Group(name, at);
        foreach (var color in Paper)
            burst.Shower("Paper", default, Scraps(color, strength));
        burst.SetActive(false);
        return burst;
    }

    static ParticleStyle Scraps(Color color, float strength) => new()
    {
        Sprite = "Particle/Petal", Burst = (int)(12 * strength), Duration = 0.1f, Area = new(70, 70, 0), Speed = (200 * strength, 620 * strength), Spread = 1, Drag = 0.85f,
        Gravity = new(0, -260, 0), Life = (0.8f, 1.5f * strength), Size = (12, 24), Spin = 1.2f, From = color, To = color.WithAlpha(0.2f), Most = (int)(12 * strength),
    };
}
