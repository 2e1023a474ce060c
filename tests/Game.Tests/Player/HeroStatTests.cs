/*
 * Checks the attack, power and single stats that StatUtils computes for a hero against numbers
 * worked out by hand. The constructor replaces six tables with tiny ones, undresses the hero that
 * RewardRun supplies and keeps its bare attack, on which the expectations about equipment build.
 * Tests then put pieces on through Wear and SubStat and read the sum again after each change. The
 * last test takes another way: it puts a single stat into an empty sum and follows it into a
 * fighter's battle stats.
 */
namespace Vitrail.Game.Tests;

/// <summary>How strong heroes are, with small tables of equipment whose sums can be done by hand.</summary>
public sealed class HeroStatTests : RewardRun
{
    /// <summary>
    /// Both costumes in the table below need a name entry, so they share this one. In a raw string
    /// that starts with two dollar signs, only double braces insert a value, and the single braces
    /// of the JSON stay as they are.
    /// </summary>
    private const string Wings = """{ "character11": "null" }""";

    /// <summary>
    /// Attack of the hero with nothing worn and no pet. Expected values add flat amounts to it
    /// first and multiply by the scales afterwards.
    /// </summary>
    private readonly float attack;

    public HeroStatTests()
    {
        // Weapon 1 is the only one with a signature, worth 10% attack, and has different values as
        // common and rare. Weapon 2 is worth ten times as much when rare, so a mix-up of the two
        // can't go unnoticed.
        Tables.OverrideConfig(
            """
            {
              "equipments": {
                "1": { "type": "Weapon", "visualId": 1, "signatureStyle": "Signature1", "common": 50, "rare": 100 },
                "2": { "type": "Weapon", "visualId": 2, "signatureStyle": "None", "rare": 1000 },
                "3": { "type": "Helmet", "visualId": 3, "signatureStyle": "None", "rare": 30 },
                "4": { "type": "ChestArmor", "visualId": 4, "signatureStyle": "None", "rare": 40 }
              },
              "signatureStats": { "1": { "signatureStyle": "Signature1", "statType": "AtkScale", "statValue": 0.1 } }
            }
            """,
            nameof(EquipmentGenerationConfig)
        );
        Tables.OverrideConfig(
            """{ "config": { "1": { "rarity": "Rare", "levelEnhance": 1, "statScale": 1.5 } } }""",
            nameof(EquipmentEnhanceConfig)
        );
        Tables.OverrideConfig(
            """{ "resources": { "1": { "rarity": "Rare", "evolve": 1, "statScale": 1.2 } } }""",
            nameof(EquipmentEvolveConfig)
        );
        // A percentage is written in whole percents here: baseValue 1 means 1%, while the
        // signature and costume tables write the same share as 0.01.
        Tables.OverrideConfig(
            """
            {
              "upgradeInfos": {
                "1": { "stat": "AtkScale", "isPercent": true, "baseValue": 1, "upValue": 0.5, "maxEnhance": "3;3;3;3;3" },
                "2": { "stat": "AeonAtkUp", "isPercent": false, "baseValue": 10, "upValue": 5, "maxEnhance": "3;3;3;3;3" },
                "3": { "stat": "AeonAtkScale", "isPercent": true, "baseValue": 50, "upValue": 5, "maxEnhance": "3;3;3;3;3" }
              }
            }
            """,
            nameof(SubStatsConfig)
        );
        // Costumes 1 and 2 form set 7. Together they are worth 0.01 + 0.02 + 0.05 = 0.08, of which
        // the 0.05 needs both.
        Tables.OverrideConfig(
            $$"""
            {
              "allVisual": {
                "1": { "id": 1, "costumeType": { "character11": "Body" }, "localizeName": {{Wings}} },
                "2": { "id": 2, "costumeType": { "character11": "Head" }, "localizeName": {{Wings}} }
              },
              "costumeInfos": { "1": { "id": 1, "statType": "AtkScale", "statValue": 0.01 }, "2": { "id": 2, "statType": "AtkScale", "statValue": 0.02 } },
              "setInfos": { "7": { "id": 7, "statType": "AtkScale", "statValue": 0.05 } },
              "packInfos": { "1": { "character1": true, "packIds": "1;2", "setId": 7, "tab": "Set" } }
            }
            """,
            nameof(CostumeConfig)
        );
        // The second bonus of the set is 9, that is 900%. If it were counted for two pieces, the
        // expected attack would be missed by far.
        Tables.OverrideConfig(
            """
            {
              "define": { "1": { "id": 1, "helmet": 3, "armor": 4 } },
              "davozivStats": { "1": { "id": 1, "type1": "AtkScale", "value1": "0.2", "type2": "AtkScale", "value2": "9" } }
            }
            """,
            nameof(SetEquipmentConfig)
        );
        // Each slot is emptied before attack is read; anything left on would be counted in the
        // bare value and again be missing once a test replaces it.
        foreach (var slot in Enum.GetValues<EquipmentType>())
            Hero.pvePresetData.UnequipEquipment(slot);
        Hero.pvePresetData.UnEquipPet();
        attack = StatUtils.GetTotalStat(Hero, Tables).Attack.GetFinalValue();
    }

    [Fact]
    public void All_that_a_hero_wears_and_owns_makes_it_stronger()
    {
        // The rare weapon gives 100. Enhancement adds 50% and evolution 20% of that, side by side
        // and not multiplied: 100 * (1 + 0.5 + 0.2) = 170, where a product would give 180.
        var sword = Wear(EquipmentType.Weapon, 1);
        (sword.enhanceLevel, sword.evolveCount) = (1, 1);
        // The first enhancement brings the base value and each later one upValue: 1 + 2 * 0.5 =
        // 2%. With the signature's 10% that makes the factor 1.12.
        SubStat(sword, 0, StatType.AtkScale, 3);
        // Worth 10 + 5 = 15, but only once a pet is equipped; the first expectation below is
        // without it.
        SubStat(sword, 1, StatType.AeonAtkUp, 2);
        // A sub stat that was never enhanced adds nothing, not even its base value of 1%.
        SubStat(sword, 2, StatType.AtkScale, 0);
        // Gives 50% attack, and also waits for the pet.
        SubStat(sword, 3, StatType.AeonAtkScale, 1);
        Expect((attack + 170) * 1.12f);

        var pet = Hero.inventoryData.AddPet(new(201, Rarity.Common, 1));
        Hero.pvePresetData.EquipPet(pet);
        var companion = PetUtils.GetMainAttack(pet, Tables) + 15;
        // The pet must have some attack of its own, or the next expectation would hold even if the
        // sum left that part out.
        Assert.True(companion > 15);
        // The pet's attack and the 15 are added before scaling, and the 50% joins the other
        // scales: 1.12 + 0.5 = 1.62.
        Expect((attack + 170 + companion) * 1.62f);

        // Costumes are only added to the inventory and not put on: owning them is enough for the
        // bonus.
        Hero.inventoryData.AddCostume(new(CostumeType.Body, 1));
        Expect((attack + 170 + companion) * 1.63f);
        Hero.inventoryData.AddCostume(new(CostumeType.Head, 2));
        // The second costume brings its own 0.02 and completes the set for 0.05: 1.63 + 0.07 =
        // 1.7.
        Expect((attack + 170 + companion) * 1.7f);

        // A helmet alone leaves attack as it was: its 30 goes to another stat, and the set lacks
        // its chest armor.
        Wear(EquipmentType.Helmet, 3);
        Expect((attack + 170 + companion) * 1.7f);
        Wear(EquipmentType.ChestArmor, 4);
        // With both pieces the first set bonus of 0.2 applies: 1.7 + 0.2 = 1.9.
        Expect((attack + 170 + companion) * 1.9f);

        // Sums up the whole hero anew at each call, so every step above also checks that the
        // earlier bonuses are still there.
        void Expect(float expected) => Assert.Equal(expected, StatUtils.GetTotalStat(Hero, Tables).Attack.GetFinalValue(), 0.01f);
    }

    [Fact]
    public void A_piece_can_be_tried_without_wearing_it()
    {
        Wear(EquipmentType.Weapon, 1);
        // Two pieces for the same slot: the first one counts. The second would give 50 and the
        // signature's 10%.
        List<EquipmentCollectData> tried =
        [
            new(new(EquipmentType.Weapon, Rarity.Rare, 2), -1),
            new(new(EquipmentType.Weapon, Rarity.Common, 1), -1),
        ];
        // The tried weapon takes the place of the worn one together with its signature, so no
        // factor of 1.1 is left.
        Assert.Equal(attack + 1000, StatUtils.GetTotalStat(Hero, Tables, tried).Attack.GetFinalValue(), 0.01f);
        // Without the list the worn weapon counts again: trying must not change the preset.
        Assert.Equal((attack + 100) * 1.1f, StatUtils.GetTotalStat(Hero, Tables).Attack.GetFinalValue(), 0.01f);
    }

    [Fact]
    public void Power_is_counted_from_the_three_main_stats_and_levels_end_with_the_table()
    {
        // Far beyond the last row of the table, so the stats have to come from the row of the
        // maximum level.
        Hero.level = 5000.5f;
        var row = Tables
            .GetConfig<HeroAndMonsterConfig>()
            .FindLevelBasedStats(DungeonMode.Adventure, Difficulty.Normal, HeroId, UserDataUtils.GetMaxLevel(HeroId, Tables));
        Hero.UpdatePower(Tables);
        // The hero wears nothing, so the row alone decides. UpdatePower stores its result in the
        // hero, which is what is read here.
        Assert.Equal(Math.Round((row.hp + 7 * row.atk + 2 * row.def) / 10.0), Hero.power);
    }

    /// <summary>
    /// The first case is (1000 + 7 * 100 + 2 * 50) / 10 = 180. The next two show that halves go to
    /// the even number: 70.5 becomes 70 and 71.5 becomes 72. The last one is 26 / 10, rounded up to
    /// 3.
    /// </summary>
    [Theory]
    [InlineData(100, 50, 1000, 180)]
    [InlineData(0, 0, 705, 70)]
    [InlineData(0, 0, 715, 72)]
    [InlineData(3, 2, 1, 3)]
    public void Attack_counts_seven_times_in_power_and_defence_twice(int atk, int def, int hp, int power)
    {
        // The row is changed in place within the loaded table, where GetPower has to find the new
        // numbers.
        var row = Tables.GetConfig<HeroAndMonsterConfig>().FindLevelBasedStats(DungeonMode.Adventure, Difficulty.Normal, HeroId, 1);
        (row.atk, row.def, row.hp) = (atk, def, hp);
        Assert.Equal(power, StatUtils.GetPower(Hero, Tables));
    }

    /// <summary>What equipment adds to a stat is what is read from a sum, and what the hero has in battles.</summary>
    [Fact]
    public void Every_stat_of_equipment_finds_its_place()
    {
        // These read as 0 from the sum even after something was added to them.
        StatType[] ofNoSet =
        [
            StatType.PlayingTime,
            StatType.Invalid,
            StatType.AeonAtkScale,
            StatType.AeonAtkUp,
            StatType.EssenceScale,
            StatType.OculusScale,
            StatType.NectarScale,
            StatType.CoinScale,
        ];
        // Scales of attack, defence and health also read 0 here, as the sum holds nothing else.
        StatType[] mainScales = [StatType.AtkScale, StatType.DefScale, StatType.HpScale];
        // For these four the 0.5 isn't compared in battle; for the other stats that reach the
        // comparison it must arrive unchanged.
        StatType[] wholeInBattle = [StatType.Atk, StatType.Def, StatType.Hp, StatType.Aether];
        // One half has an exact binary form, so the values can be compared without a tolerance.
        const float added = 0.5f;
        foreach (var type in Enum.GetValues<StatType>())
        {
            var stats = new CharacterStats() + StatUtils.AddStat(new(), type, added);
            var expected = ofNoSet.Contains(type) || mainScales.Contains(type) ? 0 : added;
            Assert.True(stats.GetFinalValue(type) == expected, $"{type} reads {stats.GetFinalValue(type)}");

            var inBattle = StatUtils.ToStatsType(type);
            // Up to CoinScale, the types after AetherGainUpScale and the two bonuses must have no
            // battle stat, and the rest must have one. Types beyond CoinScale are not held to
            // this.
            if (type <= StatType.CoinScale)
                Assert.Equal(
                    type > StatType.AetherGainUpScale || type is StatType.ExpBonus or StatType.BloodShardBonus,
                    inBattle == StatsType.Invalid
                );
            if (inBattle == StatsType.Invalid || mainScales.Contains(type))
                continue;
            // Converting back works only where one type leads to a battle stat. HpScale leads to
            // Hp, which can't tell where it came from, so the three scales were skipped above.
            Assert.Equal(type, inBattle.ToStatType());
            var fighter = new StatsComponent(
                Tables.GetConfig<HeroAndMonsterConfig>().FindBasicStats(HeroId),
                stats,
                Tables,
                new("4_1_Normal")
            );
            // A fighter keeps its stats in two groups, and each type is looked up in the first and
            // then in the second.
            var stat = fighter.CharacterStats.FindStats(inBattle) ?? fighter.BuffStats.FindStats(inBattle)!;
            if (!wholeInBattle.Contains(type))
                Assert.Equal(added, stat.BakedFloatValue);
        }
        Assert.Equal(StatsType.Hp, StatUtils.ToStatsType(StatType.HpScale));
    }

    /// <summary>
    /// Adds a rare piece to the inventory and puts it on. The returned record is the one that the
    /// sums read, so a test can still change its levels afterwards.
    /// </summary>
    private EquipmentCollectData Wear(EquipmentType type, int look)
    {
        var piece = Hero.inventoryData.AddEquipment(new(type, Rarity.Rare, look));
        Hero.pvePresetData.EquipEquipment(piece);
        return piece;
    }

    /// <summary>
    /// Overwrites a slot that the piece already has, so index must be among its slots. This sets
    /// type and enhancement by hand instead of drawing them.
    /// </summary>
    private void SubStat(EquipmentCollectData piece, int index, StatType type, int enhance)
    {
        var slot = Hero.inventoryData.GetAllSubStat(piece)[index];
        (slot.statType, slot.enhance) = (type, enhance);
    }
}
