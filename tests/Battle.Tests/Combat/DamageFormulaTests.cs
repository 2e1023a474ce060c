namespace Vitrail.Game.Tests;

public sealed class DamageFormulaTests : ContentRun
{
    private const int Draws = 400;

    /// <summary>Stats are "container.stat=value": C and T are the caster's and the target's own, CB and TB their buffs. The attack is 1,000.</summary>
    [Theory]
    [InlineData("T.Def=5000", 1000)]
    [InlineData("CB.AtkScale=0.5 CB.Atk=100", 3200)]
    [InlineData("CB.SkillScale=0.3 CB.Atk=100", 2760, SkillCategory.Skill)]
    [InlineData("C.CriticalChanceScale=0.5 CB.CriticalChanceScale=0.5 C.CriticalDmgScale=1.2 CB.CriticalDmgScale=0.3", 3000)]
    [InlineData("C.CriticalChanceScale=1 C.CriticalDmgScale=3", 2000, SkillCategory.Skill)]
    [InlineData("C.CriticalChanceScale=1 C.CriticalDmgScale=1 T.CriticalDmgResistScale=0.5 TB.CriticalDmgResistScale=-0.2", 2400)]
    [InlineData("C.MobDamageUp=100 C.BossDamageUp=500 C.PvEDamageUp=100 C.PvPDamageUp=500 T.MobDamageResistUp=50", 2300)]
    [InlineData(
        "C.MobDamageUp=500 C.BossDamageUp=100 C.BossDamageScale=0.2 C.PvEDamageScale=0.3",
        3300,
        SkillCategory.NormalAttack,
        EntityRole.MiniBoss
    )]
    [InlineData(
        "C.PvPDamageUp=100 C.PvEDamageUp=500 C.PvPDamageScale=0.5 C.PvEDamageScale=2",
        3300,
        SkillCategory.NormalAttack,
        EntityRole.Hero
    )]
    [InlineData("C.DamageUpScale=0.2 C.MobDamageScale=0.2 T.MobDamageResistScale=0.1", 2600)]
    [InlineData("T.Def=100000", 909)]
    [InlineData("T.Def=6000 TB.DefScale=3 TB.Def=4000 T.DamageReductionScale=0.8", 214)]
    [InlineData("T.Def=6000 TB.DefScale=3 C.Piecing=-3000 T.DamageReductionScale=0.8", 200)]
    [InlineData("T.Def=6000 TB.Def=-500 C.Piecing=3000", 1053)]
    [InlineData("T.Def=5000 TB.DefScale=-2", 2000)]
    [InlineData("T.Def=5000 C.PiercingScale=1.5", 2000)]
    [InlineData("T.PvEResistScale=0.3", 2000)]
    [InlineData("T.PvEResistScale=-0.3", 2600)]
    [InlineData("T.PvEResistScale=0.3", 2000, SkillCategory.NormalAttack, EntityRole.Hero, EntityRole.Boss)]
    [InlineData("T.PvPResistScale=0.3", 2000, SkillCategory.NormalAttack, EntityRole.Hero, EntityRole.Hero)]
    [InlineData("T.SkillResistScale=0.7 TB.SkillResistScale=-0.1", 1200, SkillCategory.Skill)]
    [InlineData("C.Atk=0.1", 1)]
    [InlineData("C.Atk=0", 0)]
    public void Damage_spreads_by_five_percent_around_the_formula(
        string stats,
        float expected,
        SkillCategory category = SkillCategory.NormalAttack,
        EntityRole targetRole = EntityRole.Mob,
        EntityRole casterRole = EntityRole.Mob
    )
    {
        Assert.NotNull(Run);
        var containers = Containers($"C.Atk=1000 {stats}");
        var mode = targetRole == EntityRole.Hero ? CombatContext.PlayMode.Pvp : CombatContext.PlayMode.Dungeon;
        var results = Enumerable.Range(0, Draws).Select(_ => Calculate()).ToList();

        var spread = expected > 1 ? 0.05f : 0;
        Assert.Equal(expected * (1 - spread), results.Min(), expected * 0.005f);
        Assert.Equal(expected * (1 + spread), results.Max(), expected * 0.005f);

        float Calculate()
        {
            var damage = DamageFormula.Calculate(
                category,
                containers["C"],
                containers["CB"],
                containers["T"],
                containers["TB"],
                out var isCrit,
                mode,
                casterRole,
                skillDamageScale: 2,
                damageFrameScale: 0.5f,
                targetColliderWeight: 2,
                targetRole
            );
            Assert.Equal(stats.Contains("CriticalChance") && category != SkillCategory.Skill, isCrit);
            return damage;
        }
    }

    private static Dictionary<string, BakedStatsContainer> Containers(string stats)
    {
        var containers = new[] { "C", "CB", "T", "TB" }.ToDictionary(name => name, _ => new BakedStatsContainer());
        foreach (var container in containers.Values)
        foreach (var type in Enum.GetValues<StatsType>())
            container.AddStats(Stats.FloatStats(type, 0));
        foreach (var entry in stats.Split(' ').Select(text => text.Split(['.', '='], 3)))
            containers[entry[0]].FindStats(Enum.Parse<StatsType>(entry[1]))!.SetBaseFloatValue(float.Parse(entry[2]));
        return containers;
    }
}
