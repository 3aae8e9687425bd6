/*
 * Shows a full page of celebration with a title, the last fish, the star count and the prize.
 * Build makes the page once and leaves it inactive; Show fills it for the won quest, activates it,
 * and starts the song and the routine that fires the rockets. The page is hidden from outside, by
 * the popup that owns it. Its close button reports to the handler passed to Build.
 */
using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The last stage of the road is cleared: a feast in place of the usual result.</summary>
public sealed class RoadFeast : Component
{
    /// <summary>
    /// Numbers of texts for GetRoadAdd.
    /// </summary>
    const int Title = 37, Way = 38;
    const float FirstRocket = 0.9f, NextRocket = 0.55f;

    /// <summary>
    /// One rocket is built for each place, and Celebrate takes its round from their number. It
    /// needs at least one entry, as it starts with index 0.
    /// </summary>
    static readonly (float X, float Y)[] Rockets = [(-190, 330), (200, 250), (-40, 400), (-230, 120), (230, 390), (60, 300)];

    Triumph triumph = null!;
    SceneObject[] rockets = [];
    Label labWay = null!;
    ModelView lastFish = null!;
    IconText labStars = null!, labRewardCount = null!;
    AudioSource song = null!;

    public static RoadFeast Build(SceneObject parent, Action<SceneObject> pressed)
    {
        var feast = Ui.Ground("Feast", "burst/grape").Object.Add<RoadFeast>();
        var page = feast.Object;
        page.SetParent(parent);
        page.SetActive(false);
        feast.song = page.Add<AudioSource>();
        feast.song.Clip = AudioClips.Get("RoadDone");
        feast.triumph = Triumph.Build(page, (0, 268));
        feast.rockets = [.. Rockets.Select((place, i) => page.PaperBurst($"Rocket_{i}", place, 1.5f))];
        feast.lastFish = page.Group("LastFish", (0, 122)).Add<ModelView>();
        feast.lastFish.SetSize(520, 180);
        feast.lastFish.IsAlive = true;
        var paper = page.Card("Paper", (0, -126), 520, 290).Object;
        feast.labWay = paper.Label("labWay", "", (0, 86), TextStyles.Head with { Size = 26 }, 460, 80);
        feast.labStars = paper.IconText("labStars", "", (0, 10), TextStyles.Value with { Size = 28 }, "icon/star", 46, 440);
        paper.Divider("Divider", -26, 440);
        paper.Label("labGetRewardText", "", (0, -50), TextStyles.Soft).Says(static texts => texts.GetRoadAdd(13));
        feast.labRewardCount = paper.Group("Item").IconText("labRewardCount", "", (0, -96), TextStyles.Head with { Size = 36 }, "icon/bucks", 62, 440);
        // The name matches the close button of the usual result, so one handler serves both
        // windows.
        page.Button("15_Close_btn", "", (0, -346), ButtonSkins.Green, 280, 80).ByEnter().Says(static texts => texts.GetOK()).Pressed = pressed;
        return feast;
    }

    public void Show(QuestData won)
    {
        var road = Hub.mainQuest_Mamanger;
        // The text holds # where the number of stages goes and @ for the number of maps.
        labWay.Text = Texts.GetRoadAdd(Way).Replace("#", $"{RoadRules.Stages}").Replace("@", $"{RoadRules.Maps}");
        labStars.Text = $"{GlobalData.Amount(road.Stars)} / {GlobalData.Amount(road.AllStars)}";
        PrizeIcons.Show(labRewardCount, won.rewardID, won.rewardCount, "× ");
        // A fish that isn't found gives an empty model name and the default rotation instead of a
        // failure.
        var fish = GlobalData.Instance().GetFishLoadPathFromID(won.f_id);
        (lastFish.Model, lastFish.Rotation) = (fish?.prefabPath ?? "", fish?.fishAlbumRotation ?? default);
        // A rocket may still be on from an earlier showing; switched off, it waits for its turn in
        // Celebrate.
        foreach (var rocket in rockets)
            rocket.SetActive(false);
        // The page goes active before the song and the routine start, because both belong to it.
        Object.SetActive(true);
        triumph.Show(Texts.GetRoadAdd(Title), "icon/trophy_gold", "sun", isGreat: true);
        song.Volume = SettingData.Instance.soundVolume;
        song.Play();
        StartRoutine(Celebrate());
    }

    IEnumerator Celebrate()
    {
        yield return Wait.Seconds(FirstRocket);
        // The loop has no end of its own. With six rockets a round takes 6 * 0.55 = 3.3 seconds:
        // the first goes off at 0.9, the second at 1.45, and the first again at 4.2.
        for (var i = 0; ; i = (i + 1) % rockets.Length)
        {
            // From the second round on the rocket is still active, so it is switched off first;
            // switching it on alone would change nothing.
            rockets[i].SetActive(false);
            rockets[i].SetActive(true);
            yield return Wait.Seconds(NextRocket);
        }
    }
}
