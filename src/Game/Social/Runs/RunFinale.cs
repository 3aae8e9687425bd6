using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The board that ends a duel or a time attack: fish light up one after the other, then it is said what they were good for.</summary>
public abstract class RunFinale : Component, IBackKey
{
    protected const float Opening = 0.5f, Suspense = 0.6f;

    Triumph triumph = null!;
    SceneObject outcome = null!;
    Label labPoint = null!;
    IconText labGotchaPoint = null!;
    bool m_bCanClose;

    /// <summary>What follows when the player has seen it.</summary>
    protected abstract void Close();

    /// <param name="top">The ribbon's place, above the boards.</param>
    /// <param name="bottom">That of the prize, below them.</param>
    protected void BuildOutcome(SceneObject root, float top, float bottom)
    {
        triumph = Triumph.Build(root, (0, top));
        outcome = root.Group("Outcome", (0, bottom));
        outcome.OpensWithBounce();
        var prize = outcome.Sprite("Prize", "pill", default, 320, 56).Object;
        labPoint = prize.Label("labGetPoint", "", (-70, 0), TextStyles.Bright, 130);
        labGotchaPoint = prize.IconText("labGetGotchaPoint", "", default, TextStyles.Bright, "icon/gotcha", 42, 130);
        outcome.Button("CloseWin", "", (0, -90), ButtonSkins.Green, 260, 76).Says(static texts => texts.GetOK()).Pressed = CloseWin;
        outcome.SetActive(false);
    }

    /// <param name="gained">Stands beside the shells; may be empty.</param>
    protected void ShowOutcome(string word, string icon, string color, bool isGreat, string gained, int shells)
    {
        triumph.Show(word, icon, color, isGreat);
        labPoint.Text = gained;
        labGotchaPoint.Text = $"+{GlobalData.Amount(shells)}";
        labGotchaPoint.Object.LocalPosition = new(gained.Length > 0 ? 76 : 0, 0, 0);
        outcome.SetActive(true);
        m_bCanClose = true;
    }

    public void CloseWin(SceneObject button)
    {
        if (!m_bCanClose)
            return;
        m_bCanClose = false;
        Objects.Destroy(Object);
        Close();
    }

    /// <summary>Nothing else hears the key while the board is there.</summary>
    public bool CheckBackKey()
    {
        CloseWin(Object);
        return true;
    }
}
