/*
 * Checks Bag in its two uses, as an unordered list and as a table addressed by index, and then the
 * set operations of Bits.
 */
namespace Vitrail.Game.Tests;

public class BagTests
{
    [Fact]
    public void Is_a_list_that_fills_its_holes_and_a_table_that_grows()
    {
        var list = new Bag<string>(4);
        foreach (var letter in "abcde")
            list.Add($"{letter}");
        Assert.Equal(7, list.Capacity);
        Assert.True(list.Remove("a"));
        Assert.False(list.Remove("a"));
        Assert.Equal("b", list.Remove(1));
        // Removal moves the last element into the hole: a b c d e becomes e b c d, and without b
        // it is e d c.
        Assert.Equal(["e", "d", "c"], list);
        Assert.Equal("c", list.RemoveLast());
        list.Clear();
        Assert.Null(list.RemoveLast());
        Assert.False(list.Contains("d"));
        Assert.Equal(7, list.Capacity);

        var table = new Bag<string?>();
        table.Set(3, "x");
        Assert.Equal((16, 4), (table.Capacity, table.Count));
        table.Set(20, "y");
        // Count is the highest index set plus one. Place 30 lies beyond it but within the
        // capacity, so it reads as null, while 40 throws.
        Assert.Equal((40, 21), (table.Capacity, table.Count));
        Assert.Null(table.Get(30));
        Assert.Throws<IndexOutOfRangeException>(() => table.Get(40));
    }

    [Fact]
    public void Sets_of_bits_have_no_limit()
    {
        var (low, high) = (Bits.Of(3), Bits.Of(500));
        var both = low | high;
        Assert.True(both.ContainsAll(high) && both.ContainsAll(default) && both.Intersects(low) && !low.Intersects(high));
        // Bit 130 was not in the set, and the space once used for bit 500 must not make the result
        // unequal.
        Assert.Equal(low, both.Without(high | Bits.Of(130)));
        Assert.True(both.Without(both).IsEmpty);
        Assert.False(Bits.Of(127) == Bits.Of(128));
    }
}
