using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// Moves the pointer from spot to spot while the rod waits, and deals out the bonuses: two spots make a grade bite more often.
/// It sits on the marker's first child.
/// </summary>
public sealed class VFX_CastingSpotMgr : Component
{
    const float StepTime = 1;
    const int BonusSpots = 2;

    // the player's level from which one more grade can be favoured; the first two always can
    static readonly int[] MoreGradesFrom = [11, 22, 31, 45, 57];

    int[] bonusPoint = [];
    int pivot;
    bool bRotationSpot;
    float time;

    /// <summary>In the order in which the pointer visits them.</summary>
    public VFX_CastingSpot[] targetArray = [];

    /// <summary>Every spot carries a bonus.</summary>
    public bool IsAllPoint { get; set; }

    public override void Start() => resetBonusPoint();

    public override void Update()
    {
        if (!bRotationSpot || (time += GameTime.Delta) <= StepTime)
            return;
        time %= StepTime;
        pivot = (pivot + 1) % targetArray.Length;
        for (var i = 0; i < targetArray.Length; i++)
            targetArray[i].SetSpotPos(i == pivot);
    }

    public void resetBonusPoint()
    {
        bonusPoint = ExtRandom.Shuffle([.. Enumerable.Range(0, targetArray.Length)]);
        pivot = ExtRandom.Range(0, targetArray.Length);
        var grades = ExtRandom.Shuffle([.. Enumerable.Range(0, GradesAt(Player.Instance.Rank))]);
        for (var i = 0; i < BonusSpots; i++)
            targetArray[bonusPoint[i]].SetInfo(grades[i]);
        toggleSpotPoint();
        foreach (var spot in targetArray)
            spot.SetSpotPos(false);
        bRotationSpot = true;
    }

    public void toggleSpotPoint()
    {
        for (var i = 0; i < targetArray.Length; i++)
        {
            var spot = targetArray[bonusPoint[i]];
            spot.IsBonus = IsAllPoint || i < BonusSpots;
            spot.BonusOnOff();
            spot.SetActive(true);
        }
    }

    public void setRotation(bool flag)
    {
        bRotationSpot = flag;
        foreach (var spot in targetArray)
            spot.SetActive(false);
    }

    /// <summary>The grade that the spot under the pointer favours, -1 for none.</summary>
    public int getSelectSpotKind() => targetArray[pivot] is { IsBonus: true } spot ? spot.BonusKind : -1;

    public static int GradesAt(int level) => 2 + MoreGradesFrom.Count(from => level >= from);
}
