using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>A consumable that works for the next casts. Before a cast it can be pressed, to buy more.</summary>
public sealed partial class ItemBuffIcon : Component
{
    static readonly Color Unused = Color.Hex("8FA6B5");

    public SceneObject sprLight = null!;
    public Sprite sprIcon = null!;
    public Label labCount = null!;

    bool m_bIsStateIdle;

    /// <summary>What isn't in use is seen only before a cast.</summary>
    public void Show(bool isShow, bool isStateIdle)
    {
        m_bIsStateIdle = isStateIdle;
        sprLight.SetActive(isShow);
        sprIcon.Color = isShow ? Color.White : Unused;
        Object.SetActive((isShow || isStateIdle) && !Hub.NoUIBattle);
    }

    public void SetCount(int count) => labCount.Text = count.ToString();

    public void OnClickIcon(SceneObject go)
    {
        if (m_bIsStateIdle)
            BuyItemWindow.ShowBuyItemWindow();
    }
}
