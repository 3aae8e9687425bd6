/*
 * Shows the level and room of the older tank and offers the next level. Show must be called after
 * the window is built, to hand over the tank and fill in the facts. The upgrade button merely
 * asks; once it is paid, VeskUI_Popup_Control raises the level and calls ShowUpgrade, which plays
 * the change and then brings in the new facts.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The older tank as it is, and what the next level brings.</summary>
public sealed class Upgrade_Panel : Component
{
    /// <summary>
    /// Show keeps the caller's own object, not a copy, so a level raised outside is seen here at
    /// once.
    /// </summary>
    public FishTank Tank { get; private set; } = new();

    Tween_FishTankUpgrade show = null!;
    IconText labGrade = null!, labRoom = null!;
    FIshTankPointMove facts = null!;
    Button upgrade = null!;

    [Template("Assets/AB_Prefab/Popup2/Upgrade")]
    static SceneObject Build()
    {
        var window = Ui.Window("Upgrade", 560, 640);
        var panel = window.Add<Upgrade_Panel>();
        window.Title().Says(static texts => texts.GetAquarium());
        window.CloseButton("2_close_btn", panel.OnClickClose);
        panel.show = Tween_FishTankUpgrade.Build(window, (0, 60));
        panel.facts = window.Scroll("Facts", (0, -138), 500, 70).Object.Group("Move").Add<FIshTankPointMove>();
        panel.labGrade = panel.facts.Object.Amount("labGrade", "", (-120, 0), "grade_e", 200, 54);
        panel.labRoom = panel.facts.Object.Amount("labRoom", "", (120, 0), "icon/fish", 200, 54);
        var info = window.Label("labInfo", "", (0, -184), TextStyles.Soft, 500).Says(static texts => texts.GetFishTank(15));
        window.Add<Tween_FishTankBtnDelay>().Target = info;
        panel.upgrade = window.Button("3_upgrade_btn", "", (0, -244), ButtonSkins.Green, 300, 80, "icon/up").Says(static texts => texts.GetUpgrade());
        panel.upgrade.Pressed = panel.OnClickUpgradeFishTank;
        return window;
    }

    public void Show(FishTank tank)
    {
        Tank = tank;
        show.Show((Tween_FishTankUpgrade.Grades)tank.level);
        ShowFacts(0);
    }

    void OnClickClose(SceneObject button) => Objects.Destroy(Object);

    /// <summary>
    /// Nothing is raised here; the tank grows in UpgradeTank, after the question is answered.
    /// </summary>
    void OnClickUpgradeFishTank(SceneObject button) => Popups.SetTemporarilyUpgrade(MessageBook.TankQuestion, Tank.level);

    /// <summary>The tank has just grown.</summary>
    public void ShowUpgrade()
    {
        // Keeps a second upgrade from being asked for during the show. ShowFacts sets the button
        // anew at the end, and leaves it disabled at the highest level.
        upgrade.IsDisabled = true;
        // The level has already been raised, so the old picture is one below: a tank now at level
        // 3 goes from C to B.
        show.Play((Tween_FishTankUpgrade.Grades)(Tank.level - 1), (Tween_FishTankUpgrade.Grades)Tank.level, () => ShowFacts(2));
    }

    void ShowFacts(int from)
    {
        labGrade.Icon.Name = GlobalData.getGradeSmallIconName(Tank.limitGrade);
        // Levels count from 0 but are shown from 1: a new tank reads level 1 and has room for 5.
        labGrade.Text = $"{Texts.GetLevel()} {Tank.level + 1}";
        labRoom.Text = $"x {Tank.maxFishCount}";
        upgrade.IsDisabled = Tank.level == FishTank.maxLevel;
        // 0 puts the facts in place at once, 2 lets them slide in from the right.
        facts.SetMove(from);
    }
}
