/*
 * Runs the player's card once it is built: it fills the labels from Player and GameMain each time
 * the card is enabled, and handles its buttons and the back key. Three popups hang under the card,
 * for the help, the picture and the name, and are opened and closed by switching their objects on
 * and off. The chosen picture is kept in SocialMgr, which ShowCheck reads to place the tick. The
 * fields must have been filled by the builders before OnEnabled runs.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The player's own card: level, strength of the gear, picture, and once a name.</summary>
public sealed partial class PlyaerInfo_Panel2 : Component, IBackKey
{
    /// <summary>
    /// Joins the builder, ClickProfile and ShowCheck: all three rely on a picture's name being this
    /// prefix and its number.
    /// </summary>
    const string PicturePrefix = "20_Profile_";

    public ProfileImageLoader userProfile { get; set; } = null!;
    public Label playerName { get; set; } = null!;
    public Label RankLV_Label { get; set; } = null!;
    public ProgressBar Player_Exp_Slider { get; set; } = null!;
    public Label EXP_Value { get; set; } = null!;
    public Label TotalEXP_Value { get; set; } = null!;
    public Label playerSTR { get; set; } = null!;
    public Label playerTEN { get; set; } = null!;
    public Label playerLength { get; set; } = null!;
    public SceneObject memberShipIcon { get; set; } = null!;
    public SceneObject statusInfo { get; set; } = null!;
    public SceneObject goProfileChangePanel { get; set; } = null!;
    public SceneObject goProfileCheck { get; set; } = null!;

    public static PlyaerInfo_Panel2? Instance => Living<PlyaerInfo_Panel2>.One;

    static Player Player => Player.Instance;

    public override void OnEnabled()
    {
        playerName.Text = GameMain.NICKNAME;
        goChangeNickBtn.SetActive(GameMain.Instance!.IsTempNickName);
        memberShipIcon.SetActive(Player.IsTotalVIP);
        userProfile.SetProfileByPlayer("");
        ShowLevel();
        ShowStrength();
    }

    /// <summary>What lies on top closes first.</summary>
    public bool CheckBackKey()
    {
        // The chain stops at the first Close that returns true, so one press closes one layer, and
        // the card itself goes only when none of the three did.
        if (!goNickChangePanel.Close() && !goProfileChangePanel.Close() && !statusInfo.Close())
            Hub.ClosePlayerInfo();
        return true;
    }

    public void PlayerInfoBtnClick(SceneObject obj) => Hub.ClosePlayerInfo();

    public void OnBtn(SceneObject go)
    {
        switch (go.Name)
        {
            case "20_xBtn_profile": goProfileChangePanel.SetActive(false); break;
            case "20_xBtn_Nick": goNickChangePanel.SetActive(false); break;
            case "NickRegistBtn": Register(); break;
            case "NickChangetBtn": OpenNickInputPopup(); break;
            case "StatusInfoBtn": statusInfo.SetActive(true); break;
            case "200_BackgroundWindow": statusInfo.SetActive(false); break;
        }
    }

    public void OnClickChagneProfile(SceneObject go)
    {
        // Placed before the popup is shown, since the picture may have changed since it was last
        // open.
        ShowCheck();
        goProfileChangePanel.SetActive(true);
    }

    public void ClickProfile(SceneObject picture)
    {
        // "20_Profile_7" gives "7". It has to be stored first, because the message and ShowCheck
        // read it from here.
        SocialMgr.Instance!.myProfilURL = picture.Name[PicturePrefix.Length..];
        // Nothing waits for the answer: Apply is empty, and the new picture is shown at once.
        Server.Send(new(2082, new Json_2082 { profileNum = SocialMgr.Instance.myProfilURL }) { Apply = _ => { } });
        ShowCheck();
        userProfile.SetProfileByPlayer("");
        Living<PlayerInfoUI>.One?.userProfile.SetProfileByPlayer("");
    }

    void ShowCheck()
    {
        // The tick sits 38 right of and 36 below the picture's centre: for picture 0 at (-204,
        // 110) that is (-166, 74). When no picture has that number, the tick stays where it was.
        if (goProfileChangePanel.Find(PicturePrefix + SocialMgr.Instance!.myProfilURL) is { } chosen)
            goProfileCheck.LocalPosition = chosen.LocalPosition + new System.Numerics.Vector3(38, -36, 0);
    }

    void ShowLevel()
    {
        // A next value of 0 or less means there is no further goal: the bar is then full and "-"
        // stands in place of the amount.
        var (now, next) = ((int)Player.CurExp, (int)Player.NextExp);
        RankLV_Label.Text = (Player.Rank + 1).ToString();
        Player_Exp_Slider.Value = next > 0 ? Player.CurExp / Player.NextExp : 1;
        EXP_Value.Text = next > 0 ? $"{GlobalData.Amount(now)}/{GlobalData.Amount(next)}" : $"{GlobalData.Amount(now)}/-";
        TotalEXP_Value.Text = GlobalData.Amount(Player.TotalExp);
    }

    /// <summary>What the gear has, and below it what level and lure add.</summary>
    void ShowStrength()
    {
        // Lure and line may be missing, and then count as 0.
        var lure = Player.GetEquippedLureData();
        var line = Player.GetEquippedLineData();
        // A value of 120 with a bonus of 15 gives "120" and below it "(+15)"; without a bonus
        // there is only the one line.
        playerSTR.Text = With(Player.GetEquippedRodData()?.power ?? 0, Player.PlusPower + (lure?.powerPlus ?? 0));
        playerTEN.Text = With((int)(line?.tension ?? 0), Player.PlusTension + (lure?.tensionPlus ?? 0));
        // The snap distance is rounded before it is converted, and the unit follows the main value
        // only, not the bonus.
        playerLength.Text = With(Hub.GetDistanceValue(MathF.Round(line?.SnapDistance ?? 0)), Hub.GetDistanceValue(Player.PlusLimit),
            " " + Hub.m_SourceTextData.GetFt());

        static string With(int value, int bonus, string unit = "") => $"{value}{unit}" + (bonus > 0 ? $"\n[7DF7FF](+{bonus})[-]" : "");
    }
}
