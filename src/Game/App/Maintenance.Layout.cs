/*
 * Lays out the window that Maintenance fills. It has two groups in the same place, the notice and
 * the update, and ShowLayout shows one of them at a time. The buttons share the handler OnBtn,
 * which tells them apart by object name, so a name changed here must change there too.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class Maintenance
{
    const float ButtonX = 122;

    [Template("Assets/AB_Prefab/Popup2/Maintainance_Popup")]
    static SceneObject Build()
    {
        var window = Ui.Window("Maintainance_Popup", 560, 520);
        // Layer 61, just over blockPanel at 60, so that a cover can't take the presses meant for
        // this window.
        window.Get<Panel>()!.Layer = MainScene.CoverLayer + 1;
        var notice = window.Add<Maintenance>();
        notice.mTitle = window.Title();
        BuildNotice(window, notice);
        BuildUpdate(window, notice);
        return window;
    }

    static void BuildNotice(SceneObject window, Maintenance notice)
    {
        var group = notice.goNoneUpdate = window.Group("Notice");
        notice.mContent = group.Label("Content", "", (0, 60), TextStyles.Body, 470, 200);
        notice.startDate = group.Label("Start", "", (0, -70), TextStyles.Caption, 470);
        notice.endDate = group.Label("End", "", (0, -96), TextStyles.Caption, 470);
        notice.goCafeBtnLabel = PressLabel(group.Button("GoCafeBtn", "", (-ButtonX, -190), ButtonSkins.Sea), notice);
        // In the same place as the button above; Init shows one of the two at most.
        notice.goAskBtnLabel = PressLabel(group.Button("GoAsk", "", (-ButtonX, -190), ButtonSkins.Sea), notice);
        // OnBtn has no case for this name, so OK falls to its default and quits the game.
        var ok = group.Button("OKBtn", "OK", (ButtonX, -190), ButtonSkins.Green);
        (ok.Pressed, notice.OKBtn) = (notice.OnBtn, ok.Object);
    }

    static void BuildUpdate(SceneObject window, Maintenance notice)
    {
        var group = notice.goUpdate = window.Group("Update");
        notice.labUpdate = group.Label("Content", "", (0, 40), TextStyles.Body, 470, 240);
        group.Button("GoUpdate", "OK", (0, -190), ButtonSkins.Green).Pressed = notice.OnBtn;
        // Made by the window but moved into the update group, so that it vanishes with the group
        // when the notice is shown.
        window.CloseButton("XBtn_update", notice.OnBtn).Object.SetParent(group);
    }

    static Label PressLabel(Button button, Maintenance notice)
    {
        button.Pressed = notice.OnBtn;
        // The label is what is kept; ButtonOf climbs from it back to the button.
        return button.Caption().Label;
    }
}
