using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>What the player owns, at the foot of the result. New totals are counted up. Fish that have grown up at home can be sold from here.</summary>
public sealed class ResultFPandPT : Component
{
    const float CountTime = 0.4f;

    int coins = -1, bucks = -1;

    public Label Coins { get; set; } = null!;
    public Label Bucks { get; set; } = null!;

    /// <summary>Sells all grown fish of the aquarium; there only when there are any.</summary>
    public SceneObject AllSell { get; set; } = null!;

    public void OnBtn(SceneObject go) => AquariumUI.Instance?.OnClickAllSell(go);

    public override void OnEnabled() => coins = bucks = -1;

    public override void Update()
    {
        Follow(Coins, Player.Instance.coins, ref coins);
        Follow(Bucks, Player.Instance.bucks, ref bucks);
        AllSell.SetActive(AquariumUI.Instance is { CanSell: true });
    }

    static void Follow(Label label, int now, ref int shown)
    {
        if (now == shown)
            return;
        Tweens.Stop(label.Object);
        Tweens.Value(label.Object, shown < 0 ? now : shown, now, value => label.Text = GlobalData.Amount(value), new(CountTime, Ease: Eases.QuadOut));
        shown = now;
    }
}
