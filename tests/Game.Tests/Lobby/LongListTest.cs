/*
 * Drags a list of recycled rows from one end to the other and back, and checks that each index
 * comes wholly into view on both passes. The rows kept must not exceed six lines' worth, however
 * many there are to show.
 */
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

public sealed class LongListTest : IDisposable
{
    readonly SceneObject root = new("Root");

    public LongListTest() => GameLoop.Reset();

    public void Dispose() => GameLoop.Reset();

    [Theory]
    [InlineData(0, 1, false)]
    [InlineData(3, 1, false)]
    [InlineData(57, 1, false)]
    [InlineData(58, 3, false)]
    [InlineData(41, 2, true)]
    public void Every_row_is_seen_on_the_way_to_the_end_and_back(int count, int lineCount, bool horizontal)
    {
        var list = root.Scroll<UIDraggablePanel2>("List", default, 300, 300, horizontal);
        (list.CellWidth, list.CellHeight, list.LineCount) = (100, 70, lineCount);
        list.Template = root.Area("Row", default, 100, 70).Object;
        list.Template.SetActive(false);
        list.Init(count, (item, index) => Assert.InRange(index, 0, count - 1));

        for (var pass = 0; pass < 2; pass++)
        {
            var seen = new HashSet<int>();
            // Short steps keep a row from being jumped over: 57 rows of 70 reach 3690 beyond the
            // view of 300, so a step moves about 9.
            for (var step = 0; step <= 400; step++)
            {
                var share = pass == 0 ? step / 400f : 1 - step / 400f;
                list.SetDragAmount(share, share);
                seen.UnionWith(list.Items.Where(item => item.Target.ActiveSelf && IsWhollyShown(list, item.Target)).Select(item => item.Index));
            }
            Assert.Equal(Enumerable.Range(0, count), seen.Order());
        }
        Assert.True(list.Items.Count <= 6 * lineCount);
    }

    static bool IsWhollyShown(ScrollView list, SceneObject row)
    {
        // The margins are half a cell of 100 by 70, less one, so a row cut by a hair still counts.
        var (left, bottom, right, top) = list.ClipOnScreen();
        var place = row.Position;
        return place.X > left + 49 && place.X < right - 49 && place.Y > bottom + 34 && place.Y < top - 34;
    }
}
