using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>What the server needs to know of a species.</summary>
public sealed record FishRow(int Id, int Grade, float BaseSize, float PriceRatio, int Map1, int Map2)
{
    /// <summary>Rare and boss fish.</summary>
    public bool IsRare => FishRules.IsRare(Id);

    public bool LivesOn(int map) => map > 0 && (map == Map1 || map == Map2);

    /// <summary>With a hundredth of a kilogram to spare, since weights travel with two decimals.</summary>
    public float HeaviestOf(int grade) => BaseSize * FishRules.WeightByGrade[Math.Clamp(grade, 0, 6)].Max + 0.01f;
}
