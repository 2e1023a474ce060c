/*
 * Checks the conversions between game enums, mostly by comparing whole lists, so that a new or
 * reordered value shows up as a failure. The functions under test need no running game, and so the
 * class has no base class and no shared state. Values without a counterpart are covered too;
 * depending on the conversion they give an exception, an Invalid value or false.
 */
namespace Vitrail.Game.Tests;

public sealed class EnumExtensionTests
{
    [Fact]
    public void Equipment_has_its_categories_rewards_and_materials()
    {
        var categories = new[] { EquipmentCategory.Weapon, EquipmentCategory.Armor, EquipmentCategory.Accessory, EquipmentCategory.Wing };
        var types = EnumExtension.GetAll<EquipmentType>();
        // Joining the types of the four categories must give the full list in its own order, so no
        // type is missing or listed twice. The check after it goes the other way, from type to
        // category.
        Assert.Equal(types, categories.SelectMany(category => category.SeperateToEquipmentTypes()));
        Assert.All(
            categories,
            category => Assert.All(category.SeperateToEquipmentTypes(), type => Assert.Equal(category, type.ToEquipmentCategory()))
        );
        Assert.Empty(EquipmentCategory.SetItem.SeperateToEquipmentTypes());
        // The message is compared letter for letter; an undefined enum value is written as its
        // number.
        Assert.Equal("Unfinifed 7", Assert.Throws<ArgumentException>(() => ((EquipmentType)7).ToEquipmentCategory()).Message);

        Assert.All(types, type => Assert.Equal(type.ToString(), type.ToEquipmentRewardType().ToString()));
        // The numbers of the two enums do not line up, so a plain cast would swap the last two.
        Assert.Equal([0, 2, 1], EnumExtension.GetAll<EquipmentEssenceType>().Select(type => (int)type.ToEssenceRewardType()));
        Assert.Equal(
            (EquipmentEssenceType.Hp, EquipmentCatalystType.Def),
            (StatType.Hp.ToEquipmentEssenceType(), StatType.Def.ToEquipmentCatalystType())
        );
        Assert.Throws<ArgumentException>(() => StatType.AtkScale.ToEquipmentEssenceType());
        Assert.Throws<ArgumentException>(() => EquipmentRarityFilter.All.ToRarity());
    }

    /// <summary>
    /// Names may differ between the two enums, and a battle stat without a counterpart becomes
    /// Invalid instead of throwing.
    /// </summary>
    [Theory]
    [InlineData(StatsType.Piecing, StatType.Piercing)]
    [InlineData(StatsType.PvEResistScale, StatType.BossDamageResistScale)]
    [InlineData(StatsType.AtkSpeed, StatType.Invalid)]
    [InlineData(StatsType.PvEDamageUp, StatType.Invalid)]
    [InlineData(StatsType.VfxProfile, StatType.Invalid)]
    public void Stats_of_battles_are_those_of_equipment(StatsType battle, StatType equipment) =>
        Assert.Equal(equipment, battle.ToStatType());

    [Fact]
    public void Heroes_have_their_groups()
    {
        var groups = EnumExtension
            .GetAll<Character>()
            .Select(character =>
            {
                var group = 0;
                return (character.ConvertToGroupId(ref group), group);
            });
        // The groups do not follow the order of the characters: the second has group 3 and the
        // third group 2.
        Assert.Equal([(true, 1), (true, 3), (true, 2), (true, 4), (true, 5)], groups);
        var first = 9;
        // For an unknown character the method returns false but still writes to its argument,
        // turning 9 into 1.
        Assert.False(((Character)5).ConvertToGroupId(ref first));
        Assert.Equal(1, first);
    }

    [Fact]
    public void Bits_are_combined_and_names_found()
    {
        const EntityTag both = EntityTag.MainCharacter | EntityTag.Boss;
        // Has looks for a bit within the value, whereas Is wants the whole value to be equal.
        Assert.Equal((true, false, false), (both.Has(EntityTag.Boss), both.Is(EntityTag.Boss), both.Has(EntityTag.Pet)));
        Assert.Equal((EntityTag.MainCharacter, (EntityTag)24), (both.Remove(EntityTag.Boss), EntityTag.MainCharacter.Add(EntityTag.Pet)));
        Assert.Equal([Direction.Down, Direction.Left, Direction.Right, Direction.Up], EnumExtension.GetAll<Direction>());
        // The value in front of the call only selects the enum type; the result comes from the
        // string.
        Assert.Equal(Direction.Left, Direction.Up.FromStringValueGeneric(Direction.Left.ToStringValueGeneric()));
    }
}
