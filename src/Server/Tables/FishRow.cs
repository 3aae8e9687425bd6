namespace Ostrelle.Server;

/// <summary>What the server needs to know of a species.</summary>
public sealed record FishRow(int Id, int Grade, float BaseSize, float PriceRatio, int Map1, int Map2)
{
    /// <summary>How much heavier than the base size a fish of each grade can be.</summary>
    static readonly float[] MostByGrade = [1.061f, 1.111f, 1.181f, 1.251f, 1.311f, 1.391f, 1.501f];

    /// <summary>Rare and boss fish.</summary>
    public bool IsRare => IsRareId(Id);

    public static bool IsRareId(int id) => id is >= 500 and < 800;

    public bool LivesOn(int map) => map > 0 && (map == Map1 || map == Map2);

    /// <summary>With a hundredth of a kilogram to spare, since weights travel with two decimals.</summary>
    public float HeaviestOf(int grade) => BaseSize * MostByGrade[Math.Clamp(grade, 0, 6)] + 0.01f;

    public int PriceOf(float weight) => (int)MathF.Round(PriceRatio * weight);
}
