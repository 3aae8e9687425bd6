/*
 * Builds a hidden group once and replays it with new words and art for each result. Build makes
 * the pieces and hands Entrance to a Presentation; Show fills them in and then activates the
 * group. The timeline calls Land when the trophy touches down, and the flag kept by Show decides
 * there whether paper flies.
 */
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>How something has ended, in large: a trophy drops on a ribbon with the word for it. A success has light and flying paper.</summary>
public sealed class Triumph : Component
{
    const float TrophyY = 112, Landing = 0.42f;

    /// <summary>
    /// Cues find their pieces by the names given in Build, so rename both together. The trophy
    /// falls from y 302 to 112 between 0.2 and 0.42 seconds, held narrow and tall, then squashes
    /// and springs back as the light fades in.
    /// </summary>
    static readonly Timeline Entrance = new(
        Cue.Fade("Banner", 0, 0.1f, 0, 1),
        Cue.Stretch("Banner", 0, 0.3f, new Vector2(0.2f, 0.8f), Vector2.One, Eases.BackOut),
        Cue.Fade("Trophy", 0.2f, 0.08f, 0, 1),
        Cue.MoveY("Trophy", 0.2f, Landing - 0.2f, TrophyY + 190, TrophyY, Eases.QuadIn),
        Cue.Stretch("Trophy", 0.2f, Landing - 0.2f, new Vector2(0.9f, 1.12f), new Vector2(0.9f, 1.12f)),
        Cue.Stretch("Trophy", Landing, 0.35f, new Vector2(1.25f, 0.75f), Vector2.One, Eases.ElasticOut),
        Cue.Fade("Light", Landing, 0.4f, 0, 1),
        Cue.Call(Landing, static stage => stage.Get<Triumph>()!.Land()));

    Label word = null!;
    Sprite ribbon = null!, trophy = null!;
    SceneObject light = null!, paper = null!;
    bool isGreat;

    /// <param name="at">The ribbon's middle.</param>
    public static Triumph Build(SceneObject parent, (float X, float Y) at)
    {
        var group = parent.Group("Triumph", at);
        var triumph = group.Add<Triumph>();
        triumph.light = group.Area("Light", (0, 40), 0, 0).Object;
        triumph.light.Rays("Rays", default, 440);
        triumph.ribbon = group.Sprite("Banner", "ribbon/sun", default, 500, 110);
        triumph.word = triumph.ribbon.Object.Label("Word", "", (0, 12), TextStyles.Banner with { Size = 38 }, 360);
        triumph.trophy = group.Icon("Trophy", "icon/trophy_gold", (0, TrophyY), 128);
        triumph.paper = group.PaperBurst("Paper", (0, 70), 1.5f);
        group.Add<Presentation>().Steps = Entrance;
        group.SetActive(false);
        return triumph;
    }

    public void Show(string text, string icon, string color, bool isGreat)
    {
        this.isGreat = isGreat;
        (word.Text, trophy.Name, ribbon.Name) = (text, icon, "ribbon/" + color);
        // The light can be switched now, as its cue fades it in from zero at the landing. Paper
        // flies as soon as it is shown, so it stays hidden until Land.
        light.SetActive(isGreat);
        paper.SetActive(false);
        Object.SetActive(true);
    }

    void Land() => paper.SetActive(isGreat);
}
