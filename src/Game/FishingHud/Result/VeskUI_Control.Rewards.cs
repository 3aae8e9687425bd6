using Ostrelle.Protocol;

namespace Ostrelle.Game;

// What a landed fish earns. The server pays; these numbers go to it with the report, and onto the screen.
public sealed partial class VeskUI_Control
{
    const int FirstSpecial = 800;
    const float PoundsInKilogram = 2.204623f;

    /// <summary>A fish is landed: its experience and record go to the server, and its species' ranking is asked for.</summary>
    public void CheckNextExp_Fish()
    {
        var (fight, fish) = (GameData.Instance, GameData.Instance.fishdata);
        var bonus = (GetPlayer.GetEquippedLureData()?.expGetPlus ?? 0) + GetReelPlus(5);
        fight.ExpPoint = GetFishExp(fight.mapIndex, fish.level, fish.id, bonus);
        var best = GetPlayer.GetBestFishSize(fish.index);
        var isRecord = IsBestSizeFish(fish.id, fight.FishSize, best);
        var (ring, bucks) = !isRecord ? (0, 0) : best == 0 ? (0, FishRules.FirstCatchBucks) : (FishRules.RecordShells, 0);

        BattleResult_grp!.Exp_Bar_Slider.Show(GetPlayer.CurExp / GetPlayer.NextExp, GetPlayer.Rank + 1);
        facebook_json.Game_GetFishRankInfo(fish.id, fight.FishSize, true, null);
        facebook_json.Game_Fish_Catch(0, ring, bucks, fish.id, fight.FishSize, fight.ExpPoint, 0, 0, 0, fish.level, fish.baseSize < fight.FishSize ? 1 : 0);
        BattleResult_grp.Exp_Value.Text = $"+ {GlobalData.Amount(fight.ExpPoint)}";
        // the report has closed the fight's log, which counts the time
        BattleResult_grp.Time_Value.Text = $"{fight.battleTime}{m_UI_SystemFont.GetBattle_Pause(5)}";
    }

    /// <param name="bonus">Of lure and reel, 0.25 for a quarter more.</param>
    public static int GetFishExp(int map, int grade, int fishID, float bonus) => FishRules.Experience(map, grade, fishID, bonus);

    /// <summary>The gold fish of the event keep no records.</summary>
    public static bool IsBestSizeFish(int fishID, float size, float best) => fishID < FirstSpecial && best < size;

    /// <summary>In coins.</summary>
    public int GetFishPrice(int fishID, float priceRatio, float fish_size) => FishRules.Price(fishID, priceRatio * GlobalData.Instance().TStoreRatio, fish_size);

    /// <summary>Kilograms in the unit that the player has chosen.</summary>
    public static float GetWeightValue(float size) => SettingData.Instance.unitWeight == 2 ? size * PoundsInKilogram : size;

    public static string GetWeightText(float size) => GetWeightValue(size).ToString("F2", GlobalData.Numbers);
}
