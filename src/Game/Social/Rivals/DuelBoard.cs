using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>One side of a finished duel: a light for each fish, and how long it took.</summary>
public sealed class DuelBoard : Component
{
    const int Lights = 12;
    const float Width = 540, Pitch = 42;

    Sprite[] lights = [];
    Sprite light = null!;
    Label labNickName = null!, labRound = null!;
    ProfileImageLoader picture = null!;
    string time = "";

    public static DuelBoard Build(SceneObject root, string name, float y, string art)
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
        board.lights = [.. Enumerable.Range(0, Lights).Select(i => group.Icon($"Light_{i}", "icon/fish", ((i - (Lights - 1) / 2f) * Pitch, -46), 38))];
        return board;
    }

    public void Show(BattleUserInfo player, int count, int milliseconds)
    {
        labNickName.Text = player.nickName;
        picture.SetProfileWithUrl(player.so_userid, player.profileURL);
        Span<char> clock = stackalloc char[12];
        time = $"{count} · {clock[..RivalManager.TimeStr(milliseconds, clock)]}";
        foreach (var fish in lights)
            fish.Alpha = 0.18f;
    }

    public void LightUp(int fish)
    {
        lights[fish].Alpha = 1;
        lights[fish].Object.OpensWithBounce();
    }

    public void ShowTime() => labRound.Text = time;
    public void MarkWinner(bool isWinner) => light.Object.SetActive(isWinner);
}
