using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Celebrates a new level and says what it brings.</summary>
public sealed partial class RankUp_Panel : Component
{
    public Label Level { get; set; } = null!;
    public Label LevelNumber { get; set; } = null!;
    public IconText Energy { get; set; } = null!;
    public IconText Bucks { get; set; } = null!;

    /// <summary>What grew, and its headline; the first level has neither.</summary>
    public SceneObject Better { get; set; } = null!;
    public Label MostEnergy { get; set; } = null!;
    public Label Strength { get; set; } = null!;
    public Button Collect { get; set; } = null!;

    /// <param name="rank">The new level, counted from 0.</param>
    public void Show(int rank)
    {
        var level = (rank + 1).ToString();
        LevelNumber.Text = level;
        Level.Text = Texts.GetLocalString(32).Replace("##", level);
        Energy.Text = $"{Texts.GetRoadAdd(4)} + {Player.Instance.MaxEnergy}";
        Bucks.Text = $"{Texts.GetRoadAdd(5)} + {LevelRules.Bucks}";
        Bucks.Object.Parent!.SetActive(rank > 0);
        Better.SetActive(rank > 0);
        MostEnergy.Text = $"{Texts.GetStringByKey("maximum_value")} + {LevelRules.MoreEnergy}";
        Strength.Text = Growth(rank);
    }

    /// <summary>Tension, limit and power take turns.</summary>
    static string Growth(int rank) => (rank % 3) switch
    {
        0 => $"{Texts.GetLimit()} + {Hub.GetDistanceValue(1):D3}{Hub.m_SourceTextData.GetFt()}",
        1 => $"{Texts.GetRoadAdd(7)} + 1",
        _ => $"{Texts.GetTension()} + 1",
    };
}
