/*
 * Builds the board that closes a duel, with the player's side above the opponent's and an outcome
 * group over them. Build is the template's entry: it adds the component to the root first, because
 * the boards and BuildOutcome store what they create in that instance's fields.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class RivalBattlFinalResult
{
    DuelBoard my = null!, other = null!;
    SceneObject outcome = null!, rays = null!;
    Sprite banner = null!, icon = null!;
    Label labOutcome = null!, labPoint = null!, labGotchaPoint = null!;

    [Template("Assets/AB_Prefab/Popup2/RivalBattlFinalResult")]
    static SceneObject Build()
    {
        var root = Ui.Rising("RivalBattlFinalResult").Object;
        var board = root.Add<RivalBattlFinalResult>();
        root.Veil();
        board.my = DuelBoard.Build(root, "My", 96, "panel_bare/sky");
        board.other = DuelBoard.Build(root, "Other", -124, "panel_bare/coral");
        // The group is assigned to the field and passed on in one expression, so outcome is set
        // before BuildOutcome runs.
        board.BuildOutcome(board.outcome = root.Group("Outcome"));
        return root;
    }

    void BuildOutcome(SceneObject group)
    {
        group.OpensWithBounce();
        rays = group.Rays("Rays", (0, 330), 380);
        banner = group.Sprite("Banner", "ribbon/sun", (0, 290), 500, 110);
        labOutcome = group.Label("labOutcome", "", (0, 302), TextStyles.Banner with { Size = 38 }, 360);
        icon = group.Icon("Icon", "icon/trophy_gold", (0, 400), 120);
        var prize = group.Sprite("Prize", "pill", (0, -270), 320, 56).Object;
        labPoint = prize.Label("labGetPoint", "", (-70, 0), TextStyles.Bright, 130);
        labGotchaPoint = prize.IconText("labGetGotchaPoint", "", (76, 0), TextStyles.Bright, "icon/gotcha", 42, 130).Label;
        group.Button("CloseWin", "", (0, -360), ButtonSkins.Green, 260, 76).Says(static texts => texts.GetPopup_Reward(3)).Pressed = CloseWin;
        // Starts hidden, so the winner isn't given away as soon as the board opens.
        group.SetActive(false);
    }
}
