/*
 * Measures what the first pictures of several groups of models cost and prints the average for
 * each group. One picture of a model from none of the groups is taken before any clock starts, so
 * that general start-up costs fall on no group.
 */
using System.Diagnostics;
using Ostrelle.Engine;

namespace Ostrelle.Driver;

/// <summary>What it costs to see a model for the first time: building its mesh, painting its skin, one picture.</summary>
static class ModelBench
{
    public static void Run()
    {
        ModelShot.Take(new(Models.Get("FS_001")), 1000, 600);
        foreach (var (what, names, width) in ((string, string[], int)[])
        [
            ("a new fish, large", ["FS_012", "FS_045", "FS_053", "FS_504", "FS_703"], 1000),
            ("a new fish in a list", ["FS_014", "FS_029", "FS_066", "FS_505", "FS_705"], 160),
            ("a new rod", ["ROD_101", "ROD_111", "ROD_125"], 400),
            ("a new lure", ["0_Spoon", "4_Jig", "5_Shad"], 160),
            ("the hand", ["HAND"], 400),
        ])
        {
            // One clock covers the whole group and is divided by its size: 500 ms for five fish
            // reads as 100 ms.
            var clock = Stopwatch.StartNew();
            foreach (var name in names)
                ModelShot.Take(new(Models.Get(name)), width, width * 3 / 5).Dispose();
            Bench.Say(what, $"{clock.Elapsed.TotalMilliseconds / names.Length:0} ms");
        }
    }
}
