using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Who plays: picture, name, level and experience, beside the money. The store and the player's card open from here.</summary>
public sealed partial class PlayerInfoUI : Component
{
    /// <summary>Reading the name decodes it, which need not happen in every frame.</summary>
    const int FramesBetweenNames = 20;

    int playerlevel = -1;
    string loadedProfileURL = "";
    string? shownName;

    public Label lb_playerLv { get; set; } = null!;
    public Label lb_UserNickName { get; set; } = null!;
    public ProgressBar Player_Exp_Slider { get; set; } = null!;
    public ProfileImageLoader userProfile { get; set; } = null!;

    public override void OnEnabled()
    {
        shownName = null;
        SetPlayerInfo();
    }

    public override void Update() => SetPlayerInfo();

    public void SetPlayerInfo()
    {
        var player = Player.Instance;
        if (player.Rank != playerlevel)
            lb_playerLv.Text = $"Lv {(playerlevel = player.Rank) + 1}";
        Player_Exp_Slider.Value = player.NextExp > 0 ? player.CurExp / player.NextExp : 0;
        if (shownName is null || GameTime.Frame % FramesBetweenNames == 0)
            ShowName();
        if (SocialMgr.Instance?.myProfilURL is not { } picture || picture == loadedProfileURL)
            return;
        loadedProfileURL = picture;
        userProfile.SetProfileByPlayer("");
    }

    public void OnClickButton(SceneObject go)
    {
        if (Hub.GetGameMain.LoadingEnd)
            Hub.ShowPlayerInfo();
    }

    void ShowName()
    {
        if (GameMain.NICKNAME is var name && name != shownName)
            lb_UserNickName.Text = shownName = name;
    }
}
