/*
 * Covers the time from the cast until another state is asked for, which this class doesn't do
 * itself. Start sends the lure off, then settles what the cast brings and costs: spot bonus,
 * counters and wear. Update draws the line and runs the distance display up, and End resets the
 * camera.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The lure flies.</summary>
public sealed class cSystemCast : GameSystem
{
    const float FlightTime = 2.2f, NearPart = 1.5f;

    float time, castfeet;
    bool sndPlay;

    public override void Start()
    {
        Fight.CastDistance030(Player.GetEquippedLineData()!);
        Lure.LureShot();
        View.TrackingStart();
        Screen.ShowCastPanel(true);
        Screen.Swipe_Ani.SetActive(false);
        Screen.Swipe_v01.SetActive(false);
        Server.Game_Start();
        // Must come before the banner below, since ShowBonus picks the icon by the castBonusType
        // set here.
        TakeSpotBonus();
        if (Player.UsePeromon)
        {
            Hub.Buff_Middle_grp[1].SetActive(true);
            ShowBonus(Screen.Tween_TXT_PermonBonus, "+50%");
        }
        (castfeet, time, sndPlay) = (0, 0, false);
        GameCenterData.Count(ref GameCenterData.fishingCount);
        SocialMgr.Instance?.IncrementAchievement(0);
        Hub.ShowBattleCast();
        if (Hub.IsDecreaseDur())
            Wear();
    }

    public override void Update()
    {
        // Waits for other sounds to finish and then plays once; without Sounds nothing happens.
        if (!sndPlay && Sounds?.IsPlaySnd() == false)
        {
            Sounds.PlaySnd(SoundManager.eSoundIndex.LureShot, false);
            sndPlay = true;
        }
        time += GameTime.Delta;
        Line.SetLinePoint(time < NearPart ? 2 : 3, View.Object.Position);
        // Reaches the full distance after 2.2 seconds: 44 feet rise by 20 a second.
        castfeet += GameTime.Delta * Fight.Distance / FlightTime;
        Hub.SetLineFeetMeter((int)castfeet);
        Hub.SetLineFeet((int)Fight.Distance);
    }

    public override void End(eState nextState)
    {
        View.CameraReset();
        Hub.ShowBattleCast();
    }

    static void TakeSpotBonus()
    {
        // -1 means no bonus and stays so when there are no spots; ShowBonus then hides all icons.
        Screen.castBonusType = -1;
        if (Spots is not { } spots)
            return;
        spots.setRotation(false);
        Screen.castBonusType = spots.getSelectSpotKind();
        if (Screen.castBonusType < 0)
            return;
        ShowBonus(Screen.Tween_TXT_Bonus, "+ 10%");
        spots.IsAllPoint = false;
    }

    static void ShowBonus(SceneObject banner, string text)
    {
        if (banner.FindDeep("Bonus_Number")?.Get<Label>() is { } label)
            label.Text = text;
        for (var kind = 0; kind < GameData.Grades; kind++)
            banner.FindDeep($"Bonus_{kind}")?.SetActive(kind == Screen.castBonusType);
        banner.SetActive(true);
    }

    static void Wear()
    {
        if (Player.GetEquippedRodData() is { } rod)
            rod.curDuration = Worn(rod.curDuration);
        if (Player.GetEquippedLineData() is { } line)
            line.curDuration = Worn(line.curDuration);

        // Never leaves a rest below 1: 5 becomes 4, but 1.5 becomes 0.
        static float Worn(float duration) => duration - 1 < 1 ? 0 : duration - 1;
    }
}
