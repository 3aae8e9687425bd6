/*
 * Moves the fish during a fight, towards or away from the angler and from side to side. Struggle
 * calls CheckDistance once per frame; it refreshes the fish's speed, then changes Fight.Distance
 * through WoundIn or TakeLine, and lets Swim shift the lure. The swim lives across frames in
 * fishDir and the fFishMove fields, and a fFishMoveTime of 0 asks for a new move.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// Winding brings the fish in, letting go gives it line. All the while it swims from side to side.
public sealed partial class cSystemBattle
{
    const float LowTension = 0.4f, FishLine = 0.02f;

    /// <summary>Seconds from the bite until the fish runs with all its strength. Its leap comes first, and nobody's hand is on the reel at once.</summary>
    const float GathersFor = 4;

    float sinceBite;

    /// <summary>
    /// 1 swims towards larger x, 2 towards smaller, and 0 rests.
    /// </summary>
    int fishDir;
    float fFishMoveTime, fFishMoveDuration, fFishMoveStart, fFishMoveDistance;

    static float GetCCStr(GameData gameData) => Ratio(Player.Power, gameData.fishdata.ccStr, 0.16f);

    /// <summary>
    /// The reverse of GetCCStr: a player stronger than the fish gives less line. Items get a plain
    /// 1.
    /// </summary>
    static float GetCCStrRelease(GameData gameData) => gameData.fishdata.id < FishRules.FirstItem ? Ratio(gameData.fishdata.ccStr, Player.Power, 0.5f) : 1;

    void CheckDistance(float turns, int reelState)
    {
        SetFishStatus();
        sinceBite += GameTime.Delta;
        var part = DistancePart();
        // A reel that is held but not turned still gives line, and so does the automatic release,
        // whatever the hand does.
        if (reelState != 0 && turns > 0 && !vipChance)
            Fight.Distance -= part * WoundIn(turns);
        else
            TakeLine(part);
        Swim();
        if (Fight.Distance <= 0)
            Fight.Distance = Fight.Tension = 0;
        Hub.SetLineFeet((int)Fight.Distance);
    }

    /// <summary>
    /// The first match wins, so power mode overrides the freeze. Otherwise each grade below the
    /// highest takes off 0.05: three below gives 0.85. It scales both directions, so 0 holds the
    /// distance still.
    /// </summary>
    float DistancePart() => Lessons?.IsMaskDistance() == true ? 0
        : powerMode ? 1
        : bFreezeBattle ? 0
        : 1 - 0.05f * (GameData.Grades - 1 - Fight.fishdata.level);

    /// <summary>A tired fish comes faster, a slack line brings in half, and the last stretch goes three times as fast.</summary>
    static float WoundIn(float turns)
    {
        var fish = Fight.fishdata;
        // The stamina term runs from 1 for a fresh fish to 2 for a spent one; at half stamina it
        // is 1.5.
        var metres = Map.gearRatio * turns * GetCCStr(Fight) * (2 - fish.hp / fish.fullHp) * (Hub.GetReelPlus(4) + (Lure.lureData?.reelPerfPlus ?? 0) + 1);
        if (!Screen.reelPanel._isFlickVignette && Hub.TensionGague_grp.Tension_gauge.FillAmount < LowTension)
            metres /= 2;
        return Fight.Distance < Map.lineSnapDistance / 10 ? metres * 3 : metres;
    }

    void TakeLine(float part)
    {
        var metres = Fight.fishdata.speed * FishLine * GetCCStrRelease(Fight) * Gathered();
        if (guardEnable)
            metres *= 2;
        // This time runs down only in frames that would give line, not while the player winds.
        if (Player.PowerUpDistanceKeepTime > 0)
        {
            Player.PowerUpDistanceKeepTime -= GameTime.Delta;
            metres = 0;
        }
        if (!reelChance)
            Fight.Distance += part * metres;
        // Update loses the fish only beyond the snap distance, so stopping exactly at it keeps a
        // tutorial fight alive.
        if (TutorialMgr.IsPlayingTutorial)
            Fight.Distance = MathF.Min(Fight.Distance, Map.lineSnapDistance);
    }

    /// <summary>
    /// Squared for a soft start: two seconds after the bite it gives 0.5 * 0.5 = 0.25, and from
    /// four seconds on 1.
    /// </summary>
    float Gathered()
    {
        var part = MathF.Min(sinceBite / GathersFor, 1);
        return part * part;
    }

    void Swim()
    {
        var lure = Lure.lureCon;
        var x = lure.Object.Position.X;
        var mayMove = Fish_Preview.Instance!.IsPossMoveFish();
        if (fFishMoveTime != 0 && fishDir != 0)
        {
            fFishMoveTime = lure.LureCollision ? 0 : MathF.Max(fFishMoveTime - GameTime.Delta, 0);
            // The curve gives the place on the path from the elapsed share; subtracting x turns it
            // into the step from where the lure is now.
            if (!lure.LureCollision)
                lure.SetLurePosition(fishDir, fFishMoveStart + fFishMoveDistance * FishStateManager.fishMoveCurve(1 - fFishMoveTime / fFishMoveDuration) - x);
        }
        else if (fFishMoveTime != 0)
        {
            lure.SetLurePosition(0, 0);
            if (mayMove)
                fFishMoveTime = 0;
        }
        // Not part of the branches above, so a move that has just run out or hit something is
        // followed by the next one in the same frame.
        if (fFishMoveTime != 0)
            return;
        // While the fish may not move, the time of 1 isn't counted down; it only marks the rest
        // until moving is allowed.
        if (mayMove)
            StartMove(lure, x);
        else
            (fishDir, fFishMoveTime) = (0, 1);
    }

    /// <summary>4 to 8 units to one side, turning round where the water ends.</summary>
    void StartMove(lureControl lure, float x)
    {
        fishDir = lure.LureCollision ? fishDir == 1 ? 2 : 1 : (int)MathF.Round(ExtRandom.Range(0f, 1f) * 100) % 2 + 1;
        lure.LureCollision = false;
        var length = 4 + 4 * ExtRandom.Range(0f, 1f);
        var secondsPerUnit = 2 + 1.5f * ExtRandom.Range(0f, 1f);
        if (GlobalData.Instance().BattleCameraView == 2)
            secondsPerUnit *= 2;
        fFishMoveStart = x;
        fFishMoveDistance = fishDir == 2 ? -length : length;
        // 4 to 8 units at 2 to 3.5 seconds each: 6 units at 3 seconds take 18, or 36 in camera
        // view 2.
        fFishMoveTime = fFishMoveDuration = secondsPerUnit * length;
    }

    /// <summary>
    /// The divisor is tested first, so 0 over 0 gives 1 and not the fallback.
    /// </summary>
    static float Ratio(float a, float b, float otherwise) => b == 0 ? 1 : a == 0 ? otherwise : a / b;
}
