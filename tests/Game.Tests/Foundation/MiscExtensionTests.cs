/*
 * Checks the helpers on dungeon ids, equipment rates, hero looks and numbers. The id cases matter
 * most: ordering goes through ToIntValue, and mode, last node and chapter are all worked out from
 * the parts of the id.
 */
namespace Vitrail.Game.Tests;

public sealed class MiscExtensionTests
{
    [Fact]
    public void Battles_follow_each_other_by_difficulty_map_and_node()
    {
        DungeonId[] way = [new("4_1_Normal"), new("4_20_Normal"), new("5_1_Normal"), new("4_1_Hard")];
        // Sorting starts from the reversed list, so the order must come from the values:
        // difficulty outweighs map, and map outweighs node.
        Assert.Equal(way, way.Reverse().OrderBy(id => id.ToIntValue()));
        Assert.Equal(1_000_502, way[0].ToIntValue());
        // IsSmallerThan and IsBiggerThan both accept equality; only IsTrulyBiggerThan is strict.
        Assert.Equal((true, true, false), (way[0].IsSmallerThan(way[0]), way[0].IsBiggerThan(way[0]), way[0].IsTrulyBiggerThan(way[0])));
        Assert.Equal((false, true), (((DungeonId?)null).IsEqual(way[0]), way[0].IsEqual(new(4, 1, Difficulty.Normal))));
    }

    /// <summary>
    /// Nodes up to 10 are in chapter 1 and the later ones here in chapter 2, even node 101. The
    /// node alone does not make an id the last: 7_20 is, 99_20 is not.
    /// </summary>
    [Theory]
    [InlineData("7_20_Normal", DungeonMode.Adventure, true, true, 2)]
    [InlineData("6_10_Hell", DungeonMode.Adventure, true, false, 1)]
    [InlineData("42_11_Hell", DungeonMode.Adventure, false, false, 2)]
    [InlineData("100_9_Normal", DungeonMode.BossMode, false, true, 1)]
    [InlineData("99_20_Normal", DungeonMode.PvpMode, false, false, 2)]
    [InlineData("1000_101_Normal", DungeonMode.BloodTowerMode, false, false, 2)]
    public void Ids_determine_the_kind_of_battle(string text, DungeonMode mode, bool isAdventure, bool isLast, int chapter)
    {
        var id = new DungeonId(text);
        Assert.Equal(
            (mode, isAdventure, isLast, chapter),
            (id.GetDungeonMode(), id.IsAdventureMode(), id.IsLastNodeOfDifficulty(), id.GetChapter())
        );
        Assert.Equal($"node_{text}", id.GetMatchValue());
    }

    [Fact]
    public void Rates_are_summed_by_kind()
    {
        EquipmentTypeRate[] rates = [new(EquipmentType.Helmet, 10), new(EquipmentType.Ring, 5), new(EquipmentType.Helmet, 15)];
        Assert.Equal(new() { [EquipmentType.Helmet] = 25, [EquipmentType.Ring] = 5 }, rates.ToDict());
        // The slice leaves out the first helmet, so no kind occurs twice in it.
        Assert.Equal((30, true, false), (rates.TotalRate(), rates.HasDuplicate(), rates[1..].HasDuplicate()));
    }

    [Fact]
    public void A_model_wears_what_the_hero_has_put_on()
    {
        var hero = new MainCharacterData();
        Assert.False(hero.GetReplaceEquipmentInfo(EquipmentType.Weapon).enable);
        // The piece goes into the inventory first, and what AddEquipment returns is then put on.
        hero.pvePresetData.EquipEquipment(hero.inventoryData.AddEquipment(new(EquipmentType.Weapon, Rarity.Rare, 7)));
        var look = hero.GetReplaceEquipmentInfo(EquipmentType.Weapon);
        Assert.Equal((true, Rarity.Rare, 7), (look.enable, look.Rarity, look.VisualId));
    }

    /// <summary>
    /// Cutting goes towards zero: -2.789 gives -2.78, where rounding down would give -2.79.
    /// </summary>
    [Theory]
    [InlineData(2.789, 2.78)]
    [InlineData(-2.789, -2.78)]
    public void Decimals_are_cut(double value, double cut) => Assert.Equal(cut, value.Truncate(2));
}
