/*
 * Draws a tank from its level alone: the size grows by a fixed step, and a throwaway FishTank set
 * to that level tells how many fish to place.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>A tank of one level, as large as it is and with as many fish as it holds.</summary>
static class TankPicture
{
    static readonly string[] Colors = ["fish/coral", "fish/sun", "fish/leaf", "fish/grape", "fish/rose", "fish/amber"];

    public static SceneObject Build(SceneObject parent, int level)
    {
        var (width, height) = (230f + 36 * level, 130f + 12 * level);
        var tank = parent.Area($"Tank_{level}", default, width, height).Object;
        tank.Sprite("Frame", "framed", default, width + 12, height + 12);
        tank.Sprite("Water", "backdrop/tank", default, width, height);
        var sizes = new FishTank();
        sizes.SetLevel(level);
        // Two rows share the fish, rounded up: 5 fish need 3 columns.
        var columns = (sizes.maxFishCount + 1) / 2;
        for (var i = 0; i < sizes.maxFishCount; i++)
        {
            // Even numbers go to the upper row, odd ones to the lower, shifted by 0.35 of a
            // column. At level 0 the outermost fish stand at about -57 and 57.
            var (row, column) = (i % 2, i / 2);
            var x = (column + 0.5f + row * 0.35f) / (columns + 0.35f) * width - width / 2;
            // Steps of 5 through 6 colours use each one before the first returns.
            tank.Sprite($"Fish_{i}", Colors[i * 5 % Colors.Length], (x, (row == 0 ? 0.2f : -0.14f) * height + column % 3 * 7), 34, 24);
        }
        return tank;
    }
}
