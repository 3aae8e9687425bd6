using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>What the player owns, at the foot of the result. New totals are counted up.</summary>
public sealed class ResultFPandPT : Component
{
    const float CountTime = 0.4f;

    int coins = -1, bucks = -1;

    public Label Coins { get; set; } = null!;
    public Label Bucks { get; set; } = null!;

    public override void OnEnabled() => coins = bucks = -1;

    public override void Update()
    {
        Follow(Coins, Player.Instance.coins, ref coins);
        Follow(Bucks, Player.Instance.bucks, ref bucks);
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
