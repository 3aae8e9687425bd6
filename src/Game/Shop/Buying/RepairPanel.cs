/*
 * Asks the player to confirm that rod and line are mended in one go. VeskUI_Popup_Control opens
 * the window and hands over both ids and the price through ShowPopup, which has to run before a
 * press has anything to send. Both buttons end in OnClickButton, where a yes sends a single
 * request to the server. The window closes whichever way the player answers.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Asks before rod and line are repaired together.</summary>
public sealed class RepairPanel : Component, IBackKey
{
    /// <summary>
    /// Sent along with the repair request to say how it is paid; a repair during the lesson sends
    /// Nothing.
    /// </summary>
    const int Coins = 0, Nothing = 2;

    int rod, line;

    public IconText labCost = null!;
    Button repair = null!;

    /// <summary>Whoever learns how it is done doesn't pay.</summary>
    public static bool IsFree => TutorialMgr.Instance?.IsPlayingLesson(LessonRules.Repair) == true;

    [Template("Assets/AB_Prefab/Popup2/Repair_Panel")]
    static SceneObject Build()
    {
        var window = Ui.Window("Repair_Panel", 500, 340);
        var panel = window.Add<RepairPanel>();
        window.Title().Says(static texts => texts.GetRepair());
        window.Icon("Rod", "icon/rod", (-54, 58), 84);
        window.Icon("Line", "icon/line", (54, 58), 74);
        panel.labCost = window.Amount("labCost", "", (0, -22), "icon/coin", 170, 48);
        window.Button("2_negative_btn", "", (-112, -108), ButtonSkins.Grey, 206, 70).Says(static texts => texts.GetNo()).Pressed = panel.OnClickButton;
        panel.repair = window.Button("2_positive_btn", "", (112, -108), ButtonSkins.Green, 206, 70, "icon/wrench").Says(static texts => texts.GetRepair());
        panel.repair.Pressed = panel.OnClickButton;
        return window;
    }

    public void ShowPopup(int rodID, int lineID, int costValue)
    {
        (rod, line) = (rodID, lineID);
        // A price of 0 comes from EquipmentWindow while the lesson runs, so the panel needn't ask
        // about the lesson here.
        var isFree = costValue == 0;
        (labCost.Icon.Name, labCost.Text) = isFree ? ("", Hub.m_SourceTextData.Get_Free()) : ("icon/coin", GlobalData.Amount(costValue));
        repair.NeedsPointer = !isFree;
    }

    /// <summary>
    /// Both buttons land here and are told apart only by the object's name, so it has to stay the
    /// same as in Build.
    /// </summary>
    public void OnClickButton(SceneObject go)
    {
        Objects.Destroy(Object);
        if (go.Name == "2_positive_btn")
            Server.Equip_RepairAll(rod, line, IsFree ? Nothing : Coins);
    }

    public bool CheckBackKey()
    {
        Objects.Destroy(Object);
        return true;
    }
}
