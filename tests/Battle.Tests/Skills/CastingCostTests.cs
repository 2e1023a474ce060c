/*
 * Checks how CastingCosts combines a skill's configured resources, the hero's stats and the
 * equipment bonuses into one casting requirement. A single hero is spawned, and its stats, loadout
 * and configuration are filled in before the CastingCosts object is built from them. Each skill
 * asked for afterwards covers a rule of its own, down to an unknown skill that must give an empty
 * requirement and an error.
 */
namespace Vitrail.Game.Tests.Battle.Skills;

public sealed class CastingCostTests : BattleRun
{
    [Fact]
    public void A_skill_costs_the_configured_amount_minus_equipment_reductions()
    {
        var ready = Spawn(Spawner(), "1_1", group: EntityGroup.GROUP_A);
        Steps(5);
        var hero = ready.Value;
        var (stats, loadout, config) = (
            hero.GetComponent<StatsComponent>()!,
            hero.GetComponent<EquippedSkillsComponent>()!,
            ConfigManager.GetConfig<HeroAndMonsterConfig>()
        );
        stats.CharacterStats.FindStats(StatsType.CDReductionScale)!.SetBaseFloatValue(0.3f);
        hero.GetComponent<CacheTemplateArgsComponent>()!.TemplateArgs.SetEntry(TemplateArgsName.Potion, (new SkillId("1_Healing7_1"), 2));
        Configure(
            "Skill7",
            new()
            {
                cooldown = 10,
                chargeCount = 1,
                chargeReloadTime = -1,
                aetherRequired = 5,
            }
        );
        Configure(
            "Skill8",
            new()
            {
                cooldown = 10,
                chargeCount = -1,
                aetherRequired = -1,
            }
        );
        Configure(
            "Healing7",
            new()
            {
                cooldown = -1,
                chargeCount = 0,
                chargeReloadTime = -1,
                aetherRequired = -1,
            }
        );
        Configure(
            "Swap7",
            new()
            {
                cooldown = 2,
                chargeCount = -1,
                aetherRequired = -1,
            }
        );
        Configure(
            "AirSwap7",
            new()
            {
                cooldown = 9,
                chargeCount = -1,
                aetherRequired = -1,
            }
        );
        var glove = new HeroConfig.SkillStats
        {
            groupId = 1,
            name = "Skill7",
            level = 1,
        };
        glove.Prepare();
        // The glove's name ties these bonuses to Skill7. The aether reduction of 6 exceeds the
        // cost of 5, and the charge bonus of 1.9 has a fraction, so both edge cases show in one
        // result.
        loadout.SkillsStatsFromEquipments.Add((glove, new(7, 1, -1, 0, chargeCountBonus: 1.9, aetherReduce: 6, cooldownReduce: 2, 0, "")));
        var costs = new CastingCosts(hero.GetComponent<SkillComponent>()!.Character!, stats, loadout, config);

        var saved = costs.RequirementOf(new("1_Skill7_1"));
        // The flat reduction comes off before the scale: (10 - 2) * (1 - 0.3) = 5.6. The other
        // order would give 5.
        Assert.Equal(5.6f, saved.GetTimeCooldownResource()!.Duration, 0.001f);
        // The fraction of the charge bonus is dropped, so 1 and 1.9 make 2. A reload time of -1
        // means no reload progress, reported as -1, and an aether cost pushed below zero leaves no
        // aether resource.
        Assert.Equal((2, -1f, null), (saved.GetCurrentCharge(), saved.GetCurrentChargeRemainingPercentage(), saved.GetAetherResource()));
        // Skill8 has no equipment entry and keeps its full 10, even with the 0.3 reduction scale
        // on the hero.
        Assert.Equal(10, costs.RequirementOf(new("1_Skill8_1")).GetTimeCooldownResource()!.Duration);
        // The count comes from the Potion template argument, since the configured charge count is
        // 0.
        Assert.Equal(2, costs.RequirementOf(new("1_Healing7_1")).GetCurrentCharge());
        // Both swaps must hold the same cooldown object, so paying for one also blocks the other,
        // whatever their configured 2 and 9 say.
        Assert.Same(
            costs.RequirementOf(new("1_Swap7_1")).GetTimeCooldownResource(),
            costs.RequirementOf(new("1_AirSwap7_1")).GetTimeCooldownResource()
        );
        Assert.Empty(costs.RequirementOf(new("1_NormalAttack1_1")).Resources);

        Errors.Clear();
        Assert.Empty(costs.RequirementOf(new("1_Skill99_1")).Resources);
        Assert.Equal(["Missing SkillResources config for skill of id: 1_Skill99_1"], Errors);

        void Configure(string skill, SkillStatsConfig.SkillResources asked) => config.HeroConfig.resources[$"1_{skill}_1"] = asked;
    }
}
