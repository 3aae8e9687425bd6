using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>How all bars write the player's energy. It runs every frame and so writes without making strings.</summary>
static class EnergyText
{
    const int Most = 9999;

    public static string Cost(int energy) => energy == 0 ? "0" : $"-{energy}";

    public static void Write(Player player, Label count, Label timer)
    {
        player.energy = Math.Min(player.energy, Most);
        var (energy, max) = (player.energy, player.MaxEnergy);
        Span<char> text = stackalloc char[24];
        text.TryWrite($"{Math.Min(energy, max)}/{max}", out var length);
        count.SetText(text[..length]);
        if (energy < max)
            timer.SetText(player.strEnegyTime);
        else if (energy == max)
            timer.SetText("MAX");
        else
        {
            text.TryWrite($"+ {energy - max}", out length);
            timer.SetText(text[..length]);
        }
    }
}
