/*
 * Shows one contestant's result step by step. Build lays out the board with one light per fish,
 * and Show fills in the player, dims the lights and keeps the result text back. LightUp, ShowTime
 * and MarkWinner then reveal the lights, the result and the winner's glow when the caller wants
 * them.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>What somebody has landed in a duel or a time attack: a light for each fish, and how long it took.</summary>
public sealed class DuelBoard : Component
{
    const float Width = 540, MostPitch = 72;

    Sprite[] lights = [];
    Sprite light = null!;
    Label labNickName = null!, labRound = null!;
    ProfileImageLoader picture = null!;
    string result = "";

    /// <param name="fish">As many as there were to land.</param>
    public static DuelBoard Build(SceneObject root, string name, float y, string art, int fish)
    {
        var group = root.Group(name, (0, y));
        var board = group.Add<DuelBoard>();
        board.light = group.Sprite("BoardLight", "glow/sun", default, Width * 1.25f, 330);
        board.light.Object.SetActive(false);
        group.Sprite("Board", art, default, Width, 196);
        board.picture = group.Add<ProfileImageLoader>();
        board.picture.Picture = group.Icon("picture", "avatar/none", (-206, 32), 84);
        board.labNickName = group.Label("labNickName", "", (-150, 34), TextStyles.Head with { Size = 26 }, 230, align: TextAlign.Left);
        board.labRound = group.Label("labRound", "", (240, 34), TextStyles.Value with { Size = 24 }, 150, align: TextAlign.Right);
        // The lights share 504 units but stand at most 72 apart: 5 fish get 72, 10 fish get 50.4.
        // They are centred on the board, so 5 fish run from -144 to 144.
        var pitch = MathF.Min((Width - 36) / fish, MostPitch);
        board.lights = [.. Enumerable.Range(0, fish).Select(i => group.Icon($"Light_{i}", "icon/fish", ((i - (fish - 1) / 2f) * pitch, -46), pitch * 0.9f))];
        return board;
    }

    /// <param name="time">As it is written in that contest.</param>
    public void Show(BattleUserInfo player, int count, string time)
    {
        labNickName.Text = player.nickName;
        picture.SetProfileWithUrl(player.so_userid, player.profileURL);
        // Only stored here; ShowTime writes it, so the outcome isn't given away early.
        result = $"{count} · {time}";
        foreach (var fish in lights)
            fish.Alpha = 0.18f;
    }

    public void LightUp(int fish)
    {
        // Counts from 0 and must be below the number of fish given to Build, or the array access
        // throws.
        lights[fish].Alpha = 1;
        lights[fish].Object.OpensWithBounce();
    }

    public void ShowTime()
    {
        labRound.Text = result;
        labRound.Object.OpensWithBounce();
    }

    public void MarkWinner(bool isWinner) => light.Object.SetActive(isWinner);
}
