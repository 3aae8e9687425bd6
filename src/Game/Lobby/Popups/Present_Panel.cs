/*
 * Hands out queued presents in one window. Show fills the queue and takes the first present at
 * once; each press of OK or the back key takes the next, and the press that finds the queue empty
 * destroys the window.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Present = Ostrelle.Protocol.Result_4004.Result_4004_Data;

namespace Ostrelle.Game;

/// <summary>One present after the other, each with a press.</summary>
public sealed class Present_Panel : Component, IBackKey
{
    readonly Queue<Present> presents = [];
    IconText reward = null!;

    [Template("Assets/AB_Prefab/Popup2/Present")]
    static SceneObject Build()
    {
        // Message 22 must have at least two lines: the first is the title, the second the
        // headline, the last the note below the amount. With just two, the headline and the note
        // are the same.
        var lines = Popups.mPopupManager.GetPopupMessage(22).Split('\n');
        var window = Ui.Window("Present", 500, 480, lines[0]);
        var panel = window.Add<Present_Panel>();
        window.Rays("Rays", (0, 74), 240);
        window.Icon("Box", "icon/present_box", (0, 74), 130);
        window.Label("text_Label_2", lines[1], (0, -24), TextStyles.Head with { Size = 24 }, 420);
        panel.reward = window.Amount("Reward", "", (0, -74), "icon/coin", 190, 50);
        window.Label("text_Label_3", lines[^1], (0, -118), TextStyles.Soft, 420);
        window.Button("2_positive_btn", Texts.GetOK(), (0, -178), ButtonSkins.Green, 220, 68).Pressed = _ => panel.OnClickPresent();
        return window;
    }

    public void Show(IEnumerable<Present> all)
    {
        foreach (var present in all)
            presents.Enqueue(present);
        // With no presents this closes the window straight away.
        OnClickPresent();
    }

    /// <summary>
    /// The back key skips nothing: it moves on by one present as OK does, and the key counts as
    /// used.
    /// </summary>
    public bool CheckBackKey()
    {
        OnClickPresent();
        return true;
    }

    /// <summary>Takes the next one; after the last the window closes.</summary>
    void OnClickPresent()
    {
        if (!presents.TryDequeue(out var present))
        {
            Objects.Destroy(Object);
            return;
        }
        reward.Icon.Name = RewardIconMgr.NameOf(present.pIndex);
        reward.Text = $"+{GlobalData.Amount(present.amount)}";
        // Credited when it is shown, not when it is confirmed. With two presents, Show credits the
        // first, one press the second, and another press closes.
        Player.Instance.Credit(present.pIndex, present.amount);
    }
}
