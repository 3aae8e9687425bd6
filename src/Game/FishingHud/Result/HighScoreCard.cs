using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>One angler's best fish of a species, in the record strip.</summary>
public sealed class HighScoreCard : Component
{
    const int Crowns = 5;

    public Label Name { get; set; } = null!;
    public Label Ranking { get; set; } = null!;
    public Label Weight { get; set; } = null!;
    public Sprite Crown { get; set; } = null!;
    public ProfileImageLoader Picture { get; set; } = null!;

    /// <param name="place">From 0. The strip lines the cards up by their names.</param>
    public void Show(int place, string angler, string weight)
    {
        Object.Name = $"{place + 1:D2}_HighScore";
        Ranking.Text = $"{place + 1}.";
        Name.Text = angler;
        Weight.Text = weight;
        Crown.Name = place < Crowns ? $"crown_{place}" : "";
        Object.SetActive(true);
    }
}
