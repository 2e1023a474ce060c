/*
 * Loads shop, inventory, potion, feature and rune configs from small inline JSON texts and checks
 * what their lookup methods return. Each test hands a text to Load and then queries the typed
 * object it gets back. The texts are kept sparse on purpose of the assertions: a repeated index,
 * an absent entry or a missing field decides the expected result. Failed lookups differ by config:
 * false, null, an empty sequence or an exception.
 */
namespace Vitrail.Game.Tests;

public class GeneralConfigTests : ConfigTest
{
    /// <summary>
    /// Rows count in text order, not by id: the first purchase uses "a" although its id is 2. With
    /// a step of 50, "a" gives 1 * 50 = 50 for 50 / 0.5 = 100, and "b" gives 2 * 50 = 100 for 100 /
    /// 0.4 = 250. Maxima of 90 and 95 still yield the step of 50, and counts past the last row
    /// reuse it.
    /// </summary>
    [Theory]
    [InlineData(0, 100, 50, 100)]
    [InlineData(0, 95, 50, 100)]
    [InlineData(0, 90, 50, 100)]
    [InlineData(1, 100, 100, 250)]
    [InlineData(9, 100, 100, 250)]
    public void Stamina_is_sold_in_steps_of_the_own_maximum(int bought, int maxStamina, int amount, int price)
    {
        var shop = Load<StaminaShopConfig>(
            """
            { "staminaShop": { "a": { "id": 2, "buyStaminaValueConst": 1, "buyStaminaPriceRate": 0.5 }, "b": { "id": 1, "buyStaminaValueConst": 2, "buyStaminaPriceRate": 0.4 } } }
            """
        );

        Assert.Equal(
            (2, amount, price),
            (shop.GetMaxBuy, shop.GetBuyStaminaValueAtNum(bought, maxStamina), shop.GetBuyStaminaPriceAtNum(bought, maxStamina))
        );
    }

    [Fact]
    public void The_last_price_of_a_slot_counts_and_then_there_are_no_more()
    {
        var inventory = Load<InventoryConfig>(
            """
            { "info": { "e": { "defaultSlot": 60 }, "p": { "defaultSlot": 20 } },
              "equipmentBuySlots": { "a": { "index": 1, "cost": 5, "source": "Soul" }, "b": { "index": 1, "cost": 7, "source": "Soul" } } }
            """
        );

        // Both rows have index 1, so the later cost of 7 replaces 5.
        Assert.True(inventory.FindBuySlot(SlotInventoryType.Equipment, 1, out var slot));
        Assert.Equal(
            (7, ResourcesType.Soul, 60, 20),
            (slot.cost, slot.ResourcesType, inventory.EquipmentDefaultSlot, inventory.PetDefaultSlot)
        );
        Assert.False(inventory.FindBuySlot(SlotInventoryType.Equipment, 2, out _));
        Assert.False(inventory.FindBuySlot(SlotInventoryType.Pet, 1, out _));
    }

    [Fact]
    public void Potions_cast_the_skill_of_the_hero_who_drinks()
    {
        var potions = Load<PotionConfig>(
            """
            { "infos": { "a": { "potionType": "Health", "potionId": 2, "skillCategory": "Healing", "minorId": 3, "level": 1, "equipmentType": "Ring" } } }
            """
        );

        var (id, skill) = potions.GetAllSkills(PotionType.Health, 4).Single();
        // The hero passed in leads the skill name, followed by category with minorId, then level.
        Assert.Equal("4_Healing3_1", skill.StringValue);
        Assert.Equal(EquipmentType.Ring, potions.GetEquipmentTypeBy(id));
        Assert.Empty(potions.GetAllSkills(PotionType.Resurrect, 4));
        // An unknown potion id throws, whereas a type without potions gives an empty sequence.
        Assert.Throws<KeyNotFoundException>(() => potions.GetEquipmentTypeBy(new(PotionType.Health, 9)));
    }

    [Fact]
    public void Features_and_constants_name_battles()
    {
        var features = Load<FeatureUnlockConfig>(
            """{ "info": { "a": { "bigId": 1, "mainId": 4 } }, "features": { "Pet": { "enable": true, "dungeonRequire": "4_6_Normal" } } }"""
        );
        Assert.Equal((4, "4_6_Normal"), (features.ConfigVersion.MainId, features.GetFeatureUnlockInfo(FeatureName.Pet)?.dungeonRequire));
        Assert.Null(features.GetFeatureUnlockInfo(FeatureName.Arena));

        var constant = Load<GameConfigConstant>("""{ "constant": { "mapUnlockWhenInit": "4_1_Normal", "characterInit": 1 } }""").constant;
        Assert.Equal((new DungeonId(4, 1, Difficulty.Normal), 1), (constant.MapUnlockWhenInit, constant.CharacterInit));
    }

    [Fact]
    public void Runes_and_stars_are_found_by_what_they_are_for()
    {
        var runes = Load<RuneConfig>(
            """{ "dropRule": { "a": { "gameMode": "Undefined", "dropId": 1 }, "b": { "dropId": 2 }, "c": { "dropId": 3 } } }"""
        );
        // Rule "a" is passed over for its explicit Undefined mode; "b" and "c" leave mode and unit
        // out and both fit, so the first wins.
        Assert.Equal(2, runes.FindDropRule(RuneConfig.GameMode.Adventure, RuneConfig.Unit.Dungeon)?.dropId);

        var stars = Load<RewardStarProgressConfig>("""{ "rewards": { "4_2_Hard": {} } }""");
        Assert.NotNull(stars.GetReward(4, 2, Difficulty.Hard));
        Assert.Null(stars.GetReward(4, 2, Difficulty.Hell));
        // Only the Hell lookup leaves a message; the null result and the message come together.
        Assert.Equal(["Not found reward: 4_2_Hell"], Problems);
    }
}
