/*
 * Maps the state of a duel to either a button or an outcome icon. Show looks the kind up in both
 * tables and hides whichever has no entry, so a kind found in neither shows nothing. A new kind
 * has to be added to one of the tables to be seen.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The one button that leads on from wherever a duel stands, or the mark of how it has ended.</summary>
static class DuelButton
{
    static readonly Dictionary<RivalBattleKind, (ButtonSkin Skin, Func<UI_SystemFont, string> Text)> Buttons = new()
    {
        [RivalBattleKind.NoBattle] = (ButtonSkins.Blue, static texts => texts.GetRival(28)),
        [RivalBattleKind.ReceiveBattle] = (ButtonSkins.Green, static texts => texts.GetRival(29)),
        [RivalBattleKind.RequestBattle] = (ButtonSkins.Grey, static texts => texts.GetRival(30)),
        [RivalBattleKind.ViewResult] = (ButtonSkins.Yellow, static texts => texts.GetLang_Tournament(1)),
    };

    static readonly Dictionary<RivalBattleKind, string> Outcomes = new()
    {
        [RivalBattleKind.EndBattle_WIN] = "icon/trophy_gold",
        [RivalBattleKind.EndBattle_Draw] = "icon/medal_blue",
        [RivalBattleKind.EndBattle_Lose] = "icon/medal_green",
    };

    public static void Show(Button button, Sprite outcome, RivalBattleKind kind)
    {
        button.Object.SetActive(Buttons.TryGetValue(kind, out var face));
        outcome.Object.SetActive(Outcomes.TryGetValue(kind, out var mark));
        outcome.Name = mark ?? "";
        // For a kind without a button, TryGetValue leaves face at its default, whose Text is null;
        // going on would call it.
        if (face.Text is null)
            return;
        button.Skin = face.Skin.At(button.Height);
        // A request already sent keeps its button as a notice that can't be pressed.
        button.IsDisabled = kind == RivalBattleKind.RequestBattle;
        button.Caption().Label.Style = button.Skin.Label;
        button.Caption().Text = face.Text(Texts);
    }
}
