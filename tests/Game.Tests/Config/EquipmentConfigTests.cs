/*
 * Covers the equipment tables: generated stats, enhancing, evolving, slot rules, skill prices,
 * visuals, sets and bonus stats. Each test loads one table from a short JSON text and asks it the
 * questions the game would, often with rows that repeat a key or leave fields out. Duplicates are
 * treated differently from table to table: some keep the first row, some also report it in
 * Problems, and some make the load throw. Checks on Problems hold only at their place in the test,
 * as later lookups may add messages.
 */
namespace Vitrail.Game.Tests;

public class EquipmentConfigTests : ConfigTest
{
    [Fact]
    public void The_first_row_of_a_look_counts_and_empty_slots_close_up()
    {
        var config = Load<EquipmentGenerationConfigChar3>(
            """
            {
              "equipments": {
                "a": { "type": "Ring", "visualId": 7, "rare": 40, "skillIdSlot2": 5, "skillTypeSlot2": 2, "signatureStyle": "None" },
                "b": { "type": "Ring", "visualId": 7, "rare": 90, "signatureStyle": "None" }
              },
              "healingSkills": { "x": { "skillId": 5, "level": 2, "playStyle": 1, "cooldownReduce": 3 } },
              "buffSkills": { "Buff3_2": { "damageScaleBonus": 0.2 } }
            }
            """
        );

        var ring = config.GetEquipmentStatInfo(EquipmentType.Ring, 7);
        // Both rows describe ring 7 and the first counts, so the Rare main stat is 40 and not 90.
        // The row gives no weapon style, and 1 is used.
        Assert.Equal((40, 1), (ring.GetMainStat(Rarity.Rare), ring.WeaponStyle));
        // Only the second slot is filled in the row. Empty slots are left out of SlotInfos, so
        // this skill moves up to index 0 and an index there is not the slot number.
        Assert.Equal((5, 2), (ring.SlotInfos.Single().SkillId, ring.SlotInfos[0].SkillTypeVisual));
        // Both rows carry the style None, yet asking for None gives nothing, so pieces without a
        // signature do not form a group of their own.
        Assert.Empty(config.GetEquipmentSignatureStatInfo(SignatureStyle.None));
        Assert.Equal(
            "Not found config for Wing 7",
            Assert.ThrowsAny<Exception>(() => config.GetEquipmentStatInfo(EquipmentType.Wing, 7)).Message
        );
        // A literal 0 converts to Rarity without a cast. The row has no main stat for that value,
        // and the getter throws instead of answering 0.
        Assert.Equal("Not found main stat for 0", Assert.ThrowsAny<Exception>(() => ring.GetMainStat(0)).Message);

        // The lookup hands out a value of its own: adding 10 to it must not change the table, so
        // the next call still reads 3.
        config.GetEquipmentSkillValue(SkillCategory.Healing, 5, 2, 1)!.AddCooldownReduction(10);
        Assert.Equal(3, config.GetEquipmentSkillValue(SkillCategory.Healing, 5, 2, 1)!.Stats[SkillStatType.CooldownReduce]);
        // Skill and level match, but the row is for play style 1, so style 3 finds nothing.
        Assert.Null(config.GetEquipmentSkillValue(SkillCategory.Healing, 5, 2, 3));
        // Rows of buffSkills are not reached through this general lookup. They are found with a
        // full skill id, whose category, number and level make up the key Buff3_2.
        Assert.Null(config.GetEquipmentSkillValue(SkillCategory.Buff, 3, 2, 0));
        Assert.True(config.FindFullBuffSkillInfo(new SkillId(3, SkillCategory.Buff, 3, 2), out var buff) && buff.DamageScaleBonus == 0.2);
    }

    /// <summary>
    /// The weapon cannot be worked out from the style alone: style 1 means 102 for Zoriv and 101
    /// for Morvak. The last two cases fix 0 as the answer when the hero or the style has no entry.
    /// </summary>
    [Theory]
    [InlineData(Character.Zoriv, PlayStyle.WeaponStyle1, 102)]
    [InlineData(Character.Durud, PlayStyle.WeaponStyle2, 101)]
    [InlineData(Character.Morvak, PlayStyle.WeaponStyle1, 101)]
    [InlineData(Character.Dazave, PlayStyle.WeaponStyle3, 103)]
    [InlineData(Character.Davoziv, (PlayStyle)3, 0)]
    [InlineData((Character)5, PlayStyle.WeaponStyle1, 0)]
    public void Heroes_begin_with_a_weapon_for_each_style(Character hero, PlayStyle style, int visualId) =>
        Assert.Equal(visualId, EquipmentGenerationConfig.FindBasicWeaponVisualIdOfStyle(hero, style));

    [Fact]
    public void Enhance_levels_are_sorted_and_the_last_one_repeats()
    {
        var config = Load<EquipmentEnhanceConfig>(
            """
            {
              "config": {
                "c": { "rarity": "Rare", "levelEnhance": 3 }, "a": { "rarity": "Rare", "levelEnhance": 1,
                  "material1": { "type": "EquipmentCatalyst", "rarity": "Rare", "quantity": 2 }, "material2": { "type": "EquipmentFragment", "rarity": "Common", "quantity": 5 },
                  "material3": { "type": "None", "rarity": "Common", "quantity": 9 }, "material4": { "type": "EquipmentEssence", "rarity": "Magic", "quantity": 0 } },
                "b": { "rarity": "Rare", "levelEnhance": 2 }
              },
              "skills": { "x": { "rarity": "Rare", "levelEnhance": 5, "activeskill": { "skill1": 4, "skill4": 1 }, "passiveSkill": { "skill2": 3 } } }
            }
            """
        );

        // The rows are stored out of order as 3, 1, 2 and sorted by level. A level beyond the last
        // row, such as 40, gets the last row again.
        Assert.Equal([1, 3, 3], new[] { 1, 3, 40 }.Select(level => config.GetEquipmentEnhanceInfo(Rarity.Rare, level).LevelEnhance));
        // Levels start at 1. Level 0 and a rarity without rows both throw the same exception, so
        // only the upper end is forgiving.
        Assert.Throws<ArgumentOutOfRangeException>(() => config.GetEquipmentEnhanceInfo(Rarity.Rare, 0));
        Assert.Throws<ArgumentOutOfRangeException>(() => config.GetEquipmentEnhanceInfo(Rarity.Magic, 1));
        // Material 3 is dropped for its type None and material 4 for its quantity 0. The remaining
        // two come back sorted, with the Common fragment ahead of the Rare catalyst, and not in
        // the order of their fields.
        Assert.Equal(
            [MaterialType.EquipmentFragment, MaterialType.EquipmentCatalyst],
            config.GetEquipmentEnhanceInfo(Rarity.Rare, 1).GetMaterials().Select(material => material.Type)
        );
        // A weapon reads the four numbers of the active skills and a ring the two of the passive
        // ones, with 0 for each number left out.
        Assert.Equal([4, 0, 0, 1], config.GetUnlockEquipment(EquipmentType.Weapon, Rarity.Rare, 5));
        Assert.Equal([0, 3], config.GetUnlockEquipment(EquipmentType.Ring, Rarity.Rare, 5));
        // Level 4 has no row and does not borrow from level 5. The answer is then four zeros, even
        // for a ring, whose found row has only two numbers.
        Assert.Equal([0, 0, 0, 0], config.GetUnlockEquipment(EquipmentType.Ring, Rarity.Rare, 4));
        // Both rows leave out the level and so share the same rarity and level, which this table
        // refuses.
        Assert.ThrowsAny<Exception>(() =>
            Load<EquipmentEnhanceConfig>("""{ "skills": { "a": { "rarity": "Rare" }, "b": { "rarity": "Rare" } } }""")
        );
    }

    [Fact]
    public void Evolutions_are_offered_at_their_level_and_keep_their_order()
    {
        var config = Load<EquipmentEvolveConfig>(
            """
            { "resources": {
                "a": { "rarity": "Rare", "enhance": 10, "evolve": 1 }, "b": { "rarity": "Rare", "enhance": 10, "evolve": 9 }, "c": { "rarity": "Rare", "enhance": 20, "evolve": 2,
                  "material1": { "type": "EquipmentEssence", "rarity": "Rare", "quantity": 1 }, "material2": { "type": "EquipmentFragment", "rarity": "Rare", "quantity": 1 } } } }
            """
        );
        // The piece has enhance level 10 and evolve count 2, so the two lookups below lead to
        // different rows and show which field each one uses.
        var piece = new EquipmentCollectData(new(EquipmentType.Ring, Rarity.Rare, 7), 1) { enhanceLevel = 10, evolveCount = 2 };

        // Rows "a" and "b" both ask for enhance level 10, and the first one is offered.
        Assert.Equal(1, config.GetEquipmentEvolveInfoByEnhanceLevel(piece)!.Evolve);
        // Here the materials stay in the order of their fields, unlike those for enhancing, which
        // are sorted.
        Assert.Equal(
            [MaterialType.EquipmentEssence, MaterialType.EquipmentFragment],
            config.GetEquipmentEvolveInfoByEvolveLevel(piece)!.GetMaterials().Select(material => material.Type)
        );
        // The steps from 1 up to and including the given count are returned, so step 9 is left out
        // and a count of 0 gives an empty list.
        Assert.Equal([1, 2], config.ReturnEvolveMaterialInfo(Rarity.Rare, 2).Select(step => step.Evolve));
        Assert.Empty(config.ReturnEvolveMaterialInfo(Rarity.Rare, 0));
        Assert.Null(config.GetEquipmentEvolveInfoByEnhanceLevel(new(new(EquipmentType.Ring, Rarity.Magic, 7), 1) { enhanceLevel = 10 }));
    }

    [Fact]
    public void Each_slot_has_one_main_stat_and_one_kind_of_skill()
    {
        var config = Load<EquipmentUniversalConfig>(
            """
            {
              "mainStatTypes": { "a": { "equipmentType": "Ring", "mainStatType": "Hp" }, "b": { "equipmentType": "Ring", "mainStatType": "Def" } },
              "skillCategories": { "a": { "equipmentType": "Weapon", "skillCategory": "Skill" }, "b": { "equipmentType": "Pant", "skillCategory": "PassiveStat" }, "c": { "equipmentType": "Wing", "skillCategory": "Passive" } },
              "slotInfos": { "a": { "rarity": "Common", "slots": [1, 0] }, "b": { "rarity": "Rare", "slots": [2, 1] }, "c": { "rarity": "Legendary", "slots": [4, 2] } },
              "fragmentSellInfos": { "a": { "type": "Ring", "basePrice": 12.5, "magicScale": 3 } }
            }
            """
        );

        Assert.Equal(StatType.Hp, config.GetMainStatType(EquipmentType.Ring));
        // A second main stat for a slot is only reported and the first stays in use, whereas a
        // second skill category for a slot, tested at the end, breaks the load.
        Assert.Equal(["Duplicate equipment type Ring"], Problems);
        Assert.Equal(
            "Not found main stat for equipment type Wing",
            Assert.ThrowsAny<Exception>(() => config.GetMainStatType(EquipmentType.Wing)).Message
        );
        Assert.False(config.FindEquipmentTypeHasHealingSkill(out var healing) || config.FindEquipmentTypeHasResurrectSkill(out _));
        // The search failed, but the out value reads Ring, which is a real slot. Callers have to
        // check the returned flag before using it.
        Assert.Equal(EquipmentType.Ring, healing);
        // Both PassiveStat and Passive count as passive stats here; the weapon's category Skill
        // does not.
        Assert.Equal([EquipmentType.Pant, EquipmentType.Wing], config.FindEquipmentTypesHasPassiveStats());
        // Resurrect is in the list although no row mentions it, so the list is not just a copy of
        // the table.
        Assert.Equal(
            [SkillCategory.Skill, SkillCategory.PassiveStat, SkillCategory.Passive, SkillCategory.Resurrect],
            config.ListAllCategoriesUsedByEquipment()
        );
        // Neither rarity has a row of its own: Magic gets the slots of Common, not those of Rare,
        // and Ultimate gets those of Legendary.
        Assert.Equal(
            [
                [1, 0],
                [4, 2],
            ],
            new[] { Rarity.Magic, Rarity.Ultimate }.Select(config.GetSlotCount)
        );
        // 12.5 times 3 is 37.5, and the cast to int cuts it down to 37.
        Assert.Equal(
            37,
            (int)(
                config.GetFragmentSellInfo(EquipmentType.Ring)!.BasePrice
                * config.GetFragmentSellInfo(EquipmentType.Ring)!.GetScale(Rarity.Magic)
            )
        );

        var error = Assert.ThrowsAny<Exception>(() =>
            Load<EquipmentUniversalConfig>(
                """
                { "skillCategories": { "a": { "equipmentType": "Ring", "skillCategory": "Healing" }, "b": { "equipmentType": "Ring", "skillCategory": "Passive" } } }
                """
            )
        );
        Assert.Equal("Duplicate config for Ring", error.Message);
    }

    [Fact]
    public void Skills_are_priced_by_look_and_level()
    {
        var config = Load<EquipmentSkillConfig>(
            """
            { "dataUpgrade": { "a": { "visualId": 105, "rarity": "Common", "soul": 10 }, "b": { "visualId": 105, "rarity": "Uncommon", "soul": 20 } } }
            """
        );

        // The skill level picks the rarity of the price row: level 2 reads Uncommon and costs 20.
        // The piece's own rarity, Rare, does not matter, and neither does its type.
        Assert.Equal(20, config.GetUpgradeConfig(new(EquipmentType.Wing, Rarity.Rare, 105), 2)!.Soul);
        // Level 4 is a valid level without a price row for this look. That gives null and no
        // message, which the next line confirms.
        Assert.Null(config.GetUpgradeConfig(new(EquipmentType.Ring, Rarity.Rare, 105), 4));
        Assert.Empty(Problems);
        // A look that is missing altogether also gives null, but is reported in Problems.
        Assert.Null(config.GetUpgradeConfig(new(EquipmentType.Ring, Rarity.Rare, 207), 1));
        Assert.Equal(["Not exist EquipmentSkillUpgradeConfig by Equipment Rare_207"], Problems);
        // Level 7 belongs to no rarity, and this throws even though the look is known.
        Assert.Equal(
            "Error find rarity with skill level : 7",
            Assert.ThrowsAny<Exception>(() => config.GetUpgradeConfig(new(EquipmentType.Ring, Rarity.Rare, 105), 7)).Message
        );

        Assert.Equal(
            [EquipmentSkillType.Universal, EquipmentSkillType.Passive],
            new[] { EquipmentType.Ring, EquipmentType.Wing }.Select(type => new EquipmentSkillInfo(1, 1, 1, type).EquipmentSkillType)
        );
        var total = new EquipmentSkillTotalValue(new() { powerScale = 2 }, new() { cooldown = 3 }, new(1, 1, 1, 0.5, 0, 0, 5, 0, ""));
        // The bonus is added to the damage, 2 + 0.5 = 2.5, but taken off the cooldown, 3 - 5 = -2.
        // The result is not held at zero.
        Assert.Equal((2.5, -2), (total.DamageScale, total.Cooldown));
    }

    [Fact]
    public void Visuals_are_indexed_by_their_own_type_and_only_some_can_drop()
    {
        var config = Load<EquipmentVisualConfig>(
            """
            {
              "defaults": { "Weapon": { "path": "Stick", "visualFolderParent": { "character21": "Things" } } },
              "ringAvailables": {
                "a": { "equipmentType": "Amulet", "visualId": 3, "enable": true },
                "b": { "equipmentType": "Ring", "visualId": 4, "icon": { "character21": "first" } },
                "c": { "equipmentType": "Ring", "visualId": 4, "enable": true, "visualFolderParent": { "character21": "Rings" }, "templatePrefixName": { "character21": "Gold" } },
                "d": { "equipmentType": "Ring", "visualId": 5, "visualFolderParent": { "character21": "Rings" }, "templatePrefixName": { "character21": "Gold", "character11": "null" } }
              }
            }
            """
        );
        var (durud, davoziv) = (new CharacterId(2, 1), new CharacterId(1, 1));

        // The amulet stands in the list ringAvailables and is still found as an amulet, because
        // its own equipmentType decides.
        Assert.Equal([3], config.GetAllVisualIdForType(EquipmentType.Amulet));
        // Ring 4 may drop because its second row is enabled; ring 5 has no enabled row and is
        // missing.
        Assert.Equal([4], config.GetAllVisualIdForType(EquipmentType.Ring));
        // The details come from the first row of ring 4, though it is the second that allows the
        // drop. That first row has no template prefix, so only the rarity suffix remains in the
        // name below.
        Assert.Equal("first", config.GetEquipmentVisualInfo(EquipmentType.Ring, 4).GetIcon(durud));
        Assert.Equal("_legendary", config.GetEquipmentVisualInfo(EquipmentType.Ring, 4).GetTemplateName(durud, Rarity.Legendary));
        var gold = config.GetEquipmentVisualInfo(EquipmentType.Ring, 5);
        // The path is folder, slash, prefix and the rarity in lower case. Davoziv has no folder
        // and the text "null" as prefix, which gives "null_rare" without a slash.
        Assert.Equal(("Rings/Gold_rare", "null_rare"), (gold.GetVisualPath(durud, Rarity.Rare), gold.GetVisualPath(davoziv, Rarity.Rare)));
        // An unknown visual is not returned as null: the caller gets an object that is not
        // enabled, and IsFoundEquipmentVisualInfo tells the two cases apart.
        Assert.False(
            config.IsFoundEquipmentVisualInfo(EquipmentType.Wing, 4) || config.GetEquipmentVisualInfo(EquipmentType.Wing, 4).Enable
        );
        // Default visuals join folder and path without a rarity suffix. A slot without a default
        // still gives an object, with TemplateName left null.
        Assert.Equal("Things/Stick", config.GetEquipmentDefaultVisualInfo(EquipmentType.Weapon).GetVisualPath(durud));
        Assert.Null(config.GetEquipmentDefaultVisualInfo(EquipmentType.Ring).TemplateName);
    }

    [Fact]
    public void Sets_are_found_by_slot_and_leave_out_empty_bonuses()
    {
        var config = Load<SetEquipmentConfig>(
            """
            {
              "define": { "a": { "id": 4, "name": "SET", "helmet": 110, "armor": 111, "paint": 112, "ring": 113, "amulet": 114 } },
              "zorivStats": { "a": { "id": 4, "type1": "AtkScale", "value1": "0.05", "type2": "Def", "value2": "-1", "type3": "Passive", "value3": "3_Passive15_1" } }
            }
            """
        );

        // Slots count from 0 in the order helmet, armor, paint, ring, amulet, so 112 belongs to
        // slot 2. The right id in the wrong slot and a slot past the end both give -1.
        Assert.Equal([4, -1, -1], new[] { 2, 0, 5 }.Select(slot => config.FindSet(112, slot)));
        var bonuses = config.GetAllStat(Character.Zoriv, 4);
        // The value "-1" marks an empty bonus, so Def is left out. A passive skill has no number
        // to give and arrives as Aether with 0, so IsPassiveSkill has to be read before the type.
        Assert.Equal(
            [(StatType.AtkScale, 0.05f, false), (StatType.Aether, 0f, true)],
            bonuses.Select(bonus => (bonus.Type, bonus.StatValue, bonus.IsPassiveSkill))
        );
        // Set 4 is defined, but Durud has no stats for it. Listing his sets gives an empty list,
        // while asking for the stats directly throws.
        Assert.Empty(config.GetAllSetId(Character.Durud));
        Assert.Throws<KeyNotFoundException>(() => config.GetAllStat(Character.Durud, 4));
        Assert.ThrowsAny<Exception>(() => Load<SetEquipmentConfig>("""{ "define": { "a": { "id": 4 }, "b": { "id": 4 } } }"""));
    }

    [Fact]
    public void Bonuses_have_limits_prices_and_pools()
    {
        var config = Load<SubStatsConfig>(
            """
            {
              "upgradeInfos": { "a": { "stat": "Atk", "maxEnhance": "3;5;7;10;15", "baseValue": 1.5, "upValue": 0.5 } },
              "statEquipments": { "a": { "equipmentId": 105, "rarity": "Rare", "poolStat": "Atk;Defx;Hp" }, "b": { "equipmentId": 105, "rarity": "Rare", "poolStat": "Def" } },
              "costInfos": { "a": { "equipmentType": "Ring", "costs": "1;2;3;4;5", "baseCosts": "6;7;8;9;10;11" } }
            }
            """
        );

        // The first pool for look 105 and Rare is used and the later one with Def ignored. The
        // unknown name Defx does not break the table but is reported in Problems.
        Assert.Equal([StatType.Atk, StatType.AtkScale, StatType.Hp], config.FindStatPool(105, Rarity.Rare)!.StatTypes);
        Assert.Contains("Error: Defx", Problems);
        Assert.Null(config.FindStatPool(105, Rarity.Magic));
        Assert.Null(config.FindUpgradeInfo(StatType.Def));
        // The five limits begin at Uncommon with 3 and end at Ultimate with 15. Common lies below
        // them and can have no enhancement.
        Assert.Equal(
            [0, 3, 15],
            new[] { Rarity.Common, Rarity.Uncommon, Rarity.Ultimate }.Select(config.FindUpgradeInfo(StatType.Atk)!.GetMax)
        );

        var (baseCost, cost) = (-1, -1);
        // The values are passed by ref and stay as they were when the type has no row, so the
        // caller's starting values act as the fallback.
        config.FindCost(EquipmentType.Wing, Rarity.Common, ref baseCost, ref cost);
        Assert.Equal((-1, -1), (baseCost, cost));
        config.FindCost(EquipmentType.Ring, Rarity.Common, ref baseCost, ref cost);
        // Common has a base cost, the first of six, but no entry among the five costs, so its cost
        // is set to 0.
        Assert.Equal((6, 0), (baseCost, cost));
    }

    /// <summary>
    /// The lists are read by rarity position, so a wrong length is refused while loading. The
    /// second case has both lists too short and names only the costs, which shows that they are
    /// checked before the base costs.
    /// </summary>
    [Theory]
    [InlineData(
        """{ "upgradeInfos": { "a": { "stat": "Hp", "maxEnhance": "1;2;3;4" } } }""",
        "Error config at stat: Hp\n maxValue requirement is array with total entries of 5"
    )]
    [InlineData(
        """{ "costInfos": { "a": { "equipmentType": "Ring", "costs": "1", "baseCosts": "1" } } }""",
        "Error config at stat: Ring\n cost requirement is array with total entries of 5"
    )]
    [InlineData(
        """{ "costInfos": { "a": { "equipmentType": "Ring", "costs": "1;2;3;4;5", "baseCosts": "1" } } }""",
        "Error config at stat: Ring\n base cost requirement is array with total entries of 6"
    )]
    public void Lists_of_another_length_break_the_table(string text, string message) =>
        Assert.Equal(message, Assert.ThrowsAny<Exception>(() => Load<SubStatsConfig>(text)).Message);
}
