namespace Ostrelle.Game;

// Lengths as the player wants to read them.
public sealed partial class VeskUI_Control
{
    const float FeetInMetre = 3.28084f;

    /// <summary>Whole metres or feet.</summary>
    public int GetDistanceValue(float dis) => (int)MathF.Floor(SettingData.Instance.unitDistance == 2 ? dis * FeetInMetre : dis);
}
