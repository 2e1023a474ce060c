/*
 * Checks the hero that is put together in the dungeon selector, and the choice of the scene in
 * which a headless run starts. The selector data holds the chosen items, keeps the weapon slots in
 * order and is turned into a playable character by GenerateMainCharacter.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public sealed class TestHeroTests
{
    [Fact]
    public void A_hero_with_one_weapon_always_holds_it_in_the_main_slot()
    {
        var data = new DungeonSelectorCharacterData();
        var (first, second) = (Item(EquipmentType.Weapon, 1), Item(EquipmentType.Weapon, 2));

        // A ring offered as a sub weapon must be refused, leaving no trace in either place. The
        // first weapon then fills the empty main slot, and only the second becomes the sub weapon.
        data.EquipSubWeapon(Item(EquipmentType.Ring, 1));
        data.EquipSubWeapon(first);
        data.EquipSubWeapon(second);
        Assert.Equal(
            (first, second, null),
            (data.GetEquipment(EquipmentType.Weapon), data.subWeapon, data.GetEquipment(EquipmentType.Ring))
        );

        // Taking off the main weapon moves the sub weapon up, so the main slot is not left empty
        // while a weapon remains.
        data.UnEquipEquipment(EquipmentType.Weapon);
        Assert.Equal((second, null), (data.GetEquipment(EquipmentType.Weapon), data.subWeapon));
    }

    [Fact]
    public void A_run_can_start_in_a_selector_whose_hero_has_its_items_within_their_limits()
    {
        using var battle = new HeadlessBattle(options => options with { FirstScene = PromiseSceneManager.DUNGEON_SELECTOR });
        battle.StepUntil(() => Scenes.FindFirst<DungeonSelectorView>() != null);
        var configs = battle.Get<ConfigManager>();
        var weapon = Item(EquipmentType.Weapon, configs.GetConfig<EquipmentVisualConfig>().GetAllVisualIdForType(EquipmentType.Weapon)[0]);
        // Far beyond what the weapon allows; the generated hero must wear it at MaxEnhanceOf
        // instead.
        weapon.enhanceLevel = 9999;
        var data = new DungeonSelectorCharacterData { groupId = 3, level = 7 };
        data.EquipEquipment(weapon);
        data.Ascend(weapon, configs);

        // The copy goes through JSON, so a choice that does not survive being written and read
        // would be missing from the hero.
        var hero = Json.Copy(data).GenerateMainCharacter(configs);

        var worn = EquipmentUtils.GetMainWeapon(hero)!;
        Assert.Equal((3, 7f, DungeonSelectorCharacterData.MaxEnhanceOf(weapon, configs)), (hero.groupId, hero.level, worn.enhanceLevel));
        Assert.Equal(3, hero.inventoryData.GetAllSubStat(worn).Count(slot => slot.IsValid));
        Assert.Empty(battle.Errors);
    }

    [Fact]
    public void A_run_does_not_start_in_a_scene_that_does_not_exist()
    {
        // The constructor itself must throw and name the scene, so no battle exists that would
        // need disposal.
        var error = Assert.Throws<ArgumentException>(() => new HeadlessBattle(options => options with { FirstScene = "Nowhere" }));
        Assert.Contains("Nowhere", error.Message);
    }

    /// <summary>
    /// Two items of one type differ only in their look, which is how the tests tell the first
    /// weapon from the second.
    /// </summary>
    private static EquipmentCollectData Item(EquipmentType type, int look) => new(new(type, Rarity.Rare, look), 1);
}
