/*
 * Checks how the player's gear is kept: records that arrive are merged into those already held,
 * counts go down no further than zero, and one copy answers for its id.
 */
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

public sealed class EquipmentTest : NetTest
{
    readonly Equipment goods = new();

    [Fact]
    public void What_is_there_only_becomes_more()
    {
        goods.AddRodData(new() { id = 102, index = 2, curCount = 1 });
        goods.AddRodData(new() { id = 101, index = 1 });
        goods.AddRodData(new() { id = 102, index = 2, curCount = 2 });
        // The rods come out by id although 102 went in first, and its counts add up: 1 + 2 = 3.
        Assert.Equal([(101, 0), (102, 3)], goods.Rods.Select(rod => (rod.id, rod.curCount)));

        Assert.True(goods.AddItemData(new() { id = 408, Quantity = 2 }));
        Assert.False(goods.AddItemData(new() { id = 408, Quantity = 3 }));
        Assert.Equal(1, goods.RemoveItemData(408, 4)!.Quantity);
        // One is left of five, so taking four more stops at 0 and removes the entry.
        Assert.Equal((0, 0), (goods.RemoveItemData(408, 4)!.Quantity, goods.GetItemCount()));
        Assert.Null(goods.RemoveItemData(408, 1));
    }

    [Fact]
    public void The_best_copy_of_a_line_stands_for_all()
    {
        goods.Lines.AddRange([new() { id = 201, upgradeLevel = 1 }, new() { id = 202 }, new() { id = 201, upgradeLevel = 4 }]);
        // The lookup also raises the copy of level 1 to 4 in the list.
        Assert.Equal(4, goods.GetLineDataFromID(201)!.upgradeLevel);
        Assert.Equal([4, 0, 4], goods.Lines.Select(line => line.upgradeLevel));
    }
}
