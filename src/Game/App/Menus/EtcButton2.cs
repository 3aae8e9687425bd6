/*
 * A round button that opens a row of icons to its left. Two rows are built in advance, with and
 * without the achievements icon, and ShowMenu picks one by the kind of login when the menu opens.
 * Whether the mask is active is the menu's whole open or closed state: the toggle and the back key
 * both read it. The buttons of both rows share OnClickEtc, which goes by object name.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The lobby's menu "More", which folds out of its button: news, the day's presents, options.</summary>
public sealed class EtcButton2 : Component, IBackKey
{
    /// <summary>
    /// The values of login_SocialType that get the row with achievements; any other value gets the
    /// short row.
    /// </summary>
    const int AndroidGames = 2, PhoneGames = 3;

    /// <summary>From left to right. What a button does, <see cref="OnClickEtc"/> tells; the last one is for who is signed in to a games service.</summary>
    static readonly (string Button, string Icon, Func<UI_SystemFont, string> Text)[] Icons =
    [
        ("150_Event_btn", "news", static texts => texts.GetLobby(6)),
        ("149_Attend_btn", "stamp", static texts => texts.GetRoadAdd(3)),
        ("147_Option_btn", "settings", static texts => texts.GetPopup_Setting(0)),
        ("197_gc_btn", "trophy_gold", static texts => texts.GetAchievements()),
    ];

    /// <summary>Behind the open menu; a press there closes it.</summary>
    public SceneObject goMask { get; set; } = null!;
    public SceneObject goButtons { get; set; } = null!;

    /// <summary>For who is signed in to a games service.</summary>
    public SceneObject goButtons_gc { get; set; } = null!;

    public static void Build(SceneObject parent, (float X, float Y) at)
    {
        var root = parent.Group("EtcMenu", at);
        var menu = root.Add<EtcButton2>();
        // The root is moved by at, so the mask is moved back by the same amount to lie on the
        // parent's centre. With at = (274, 166) it goes to (-274, -166). Without this it would
        // leave part of the screen open to presses.
        var mask = root.Area("Mask", (-at.X, -at.Y), Screen.Width, Screen.Height);
        (mask.TakesInput, mask.Pressed, menu.goMask) = (true, menu.OnClickMask, mask.Object);
        root.SideIcon("197_etc_btn", "settings", default, static texts => texts.GetStringByKey("IconName_More"), menu.OnClickEtc);
        menu.goButtons = menu.BuildRow(root, "Buttons", withGames: false);
        menu.goButtons_gc = menu.BuildRow(root, "Buttons_gc", withGames: true);
    }

    public override void Created() => Close();
    /// <summary>
    /// Closing on disable keeps the menu from still standing open when the lobby is shown again.
    /// </summary>
    public override void OnDisabled() => Close();

    public bool CheckBackKey()
    {
        // Read before Close, which switches the mask off. The result says whether there was a menu
        // to close.
        var isOpen = goMask.ActiveSelf;
        Close();
        return isOpen;
    }

    public void ShowMenu(bool isOn)
    {
        // Closing first clears both rows, so that a login that changed since the last opening
        // can't leave the other row standing under the new one.
        Close();
        goMask.SetActive(isOn);
        if (isOn)
            (GlobalData.Instance().login_SocialType is AndroidGames or PhoneGames ? goButtons_gc : goButtons).SetActive(true);
    }

    public void OnClickMask(SceneObject go) => Close();

    public void OnClickEtc(SceneObject go)
    {
        switch (go.Name)
        {
            // While RechargePurchase is active no case matches, so the press does nothing and the
            // menu stays open. A missing Instance counts as not active.
            case "147_Option_btn" when RechargePurchase.Instance is not { IsActive: true }:
                Popups.ShowSetting();
                Close();
                break;
            case "149_Attend_btn":
                Hub.ShowDailyBonus(false);
                Close();
                break;
            case "150_Event_btn":
                NoticeMgr.Instance?.ReStartNotice();
                Close();
                break;
            case "197_etc_btn":
                ShowMenu(!goMask.ActiveSelf);
                break;
            case "197_gc_btn":
                SocialMgr.Instance?.ShowAchivement();
                Close();
                break;
        }
    }

    /// <summary>
    /// Touches the mask and both rows, so Build must have set the three of them before this runs.
    /// </summary>
    void Close()
    {
        foreach (var part in (SceneObject[])[goMask, goButtons, goButtons_gc])
            part.SetActive(false);
    }

    SceneObject BuildRow(SceneObject root, string name, bool withGames)
    {
        // The short row leaves out the last entry of Icons, so the achievements entry must stay
        // last.
        var count = withGames ? Icons.Length : Icons.Length - 1;
        // Keeps the right edge in place and lets the row grow to the left. Three icons: centre
        // -160, glass 248 wide, from -284 to -36. Four: centre -200, glass 328 wide, from -364 to
        // -36.
        var row = root.Group(name, (-40 - count * 40, 0));
        row.OpensWithBounce();
        row.Sprite("Glass", "glass", default, count * 80 + 8, 86);
        // Spreads the icons evenly about the row's centre, 80 apart: -80, 0, 80 for three and
        // -120, -40, 40, 120 for four.
        for (var i = 0; i < count; i++)
            row.SideIcon(Icons[i].Button, Icons[i].Icon, ((i - (count - 1) / 2f) * 80, 0), Icons[i].Text, OnClickEtc);
        return row;
    }
}
