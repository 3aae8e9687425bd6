using Ostrelle.Engine;

namespace Ostrelle.Game;

// The fish tires, and with it its pull and speed. How wild it is changes all the time.
public sealed partial class cSystemBattle
{
    const float Spent = 0.3f;
    const int Wild = 70;

    // by grade: how much tiring weakens it, and how much winding tires it
    static readonly float[] WeightOfLoss = [1, 0.9f, 0.8f, 0.7f, 0.6f, 0.55f, 0.5f];
    static readonly float[] ShareOfDamage = [2f / 3, 3f / 5, 3f / 5, 4f / 7, 5f / 9, 7f / 13, 7f / 13];

    /// <summary>The device has shaken for this wild spell.</summary>
    bool vibrate;

    void SetFishStatus()
    {
        var (fish, bitten) = (Fight.fishdata, Hooked.fishData!);
        var strength = MathF.Max(1 - (bitten.hp - fish.hp) * WeightOfLoss[fish.level] / bitten.hp, Spent);
        var wildness = FishStateManager.Instance.StateValue;
        var (pull, speed) = powerMode ? (0, 0) : (Rise(0.001), Rise(0.0005));
        fish.str = Fight.statusSTR * pull * strength * bitten.str;
        fish.recover = speed * Fight.statusREG;
        fish.speed = Fight.statusHP * speed * strength * bitten.speed;
        Shake(wildness);

        float Rise(double factor) => (float)(factor * wildness * wildness - factor * wildness + 1);
    }

    void Shake(float wildness)
    {
        if (wildness <= Wild)
            vibrate = false;
        else if (!vibrate && SettingData.Instance.vibration == 1 && Sounds?.IsPlaySnd() != true)
        {
            Platform.Vibrate();
            vibrate = true;
        }
    }

    void CheckFishHP(float turns, int reelState)
    {
        if (bFreezeBattle)
            return;
        var fish = Fight.fishdata;
        if (reelState == 2)
        {
            var damage = GetCCStr(Fight) * Player.Power * turns;
            if (ExtRandom.Chance(1, 1000))
                damage -= fish.recover;
            fish.hp -= damage * ShareOfDamage[fish.level];
        }
        fish.hp = Math.Clamp(fish.hp, 0, fish.fullHp);
    }
}
