/*
 * Builds the window of the dice board. Hull makes the popup, BuildPlay adds what the board shares
 * with the wheel, and die, token, roll button and completion label follow. Captions that are empty
 * here are filled by the popup's own methods, which also move the token.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class MarbleEventPopup
{
    /// <summary>
    /// Scale turns units of the board art into window units, so the squares fit a board of 530.
    /// </summary>
    const float BoardSize = 530, Scale = BoardSize / EventArt.Size, TokenRise = 18;

    [Template("Assets/AB_Prefab/Popup2/MarbleEvent")]
    static SceneObject Build()
    {
        var popup = Hull<MarbleEventPopup>("MarbleEvent", 900, static texts => texts.GetRivalMarble(0));
        var window = popup.eventWindow;
        popup.BuildPlay(BoardSize, static texts => texts.GetRivalMarble(9), static texts => texts.GetRivalMarble(6));
        popup.sprAniDice = window.Icon("sprAniDice", "icon/dice_1", (0, BodyY), 130);
        popup.audio_dice = window.Add<AudioSource>();
        popup.audio_dice.Clip = AudioClips.Get("Dice");

        var token = popup.goMyPosition = window.Group("goMyPosition");
        token.Sprite("Pin", "pin", (0, -32), 26, 24);
        var me = token.Add<ProfileImageLoader>();
        me.Picture = token.Icon("Picture", "avatar/none", default, 60);
        me.SetProfileByPlayer("");
        popup.labNumbe = token.Label("labNumbe", "", (0, 46), TextStyles.Bright with { Size = 30 });

        popup.goRollBtn = window.Button("2_roll_btn", "", (0, -290), ButtonSkins.Coral, 300, 76, "icon/dice");
        popup.goRollBtn.Pressed = popup.OnClickRoll;
        // Stands where the roll button stands; ShowRest activates just one of the two.
        popup.goCompleted = window.Label("labCompleted", "", (0, -290), TextStyles.Head, 340).Says(static texts => texts.GetRivalMarble(7)).Object;
        return popup.Object;
    }
}
