namespace Vitrail.Tables;

/// <summary>
/// The skills of the heroes. Powers multiply the hero's attack for one whole cast; the hits of a cast share it out in
/// the skill's own file. An instant skill is cast without leaving the current state. A throw that a second press calls
/// back must stay castable meanwhile, so its cooldown starts at a later frame.
/// </summary>
public sealed class HeroSkillTables : ITableGenerator
{
    /// <summary>By hero and weapon style, four each.</summary>
    public static readonly WeaponSkill[][][] WeaponSkills =
    [
        [
            [new("Crescent Cut", 2.2, 6), new("Low Sweep", 2, 7), new("Sun Ring", 2.6, 14), new("Dawnbreak", 6, 20, Aether: 60)],
            [new("Straight Thrust", 2.4, 6), new("Mirror Parry", 2.8, 9), new("Rain of Points", 3.4, 12), new("Window Lance", 6.4, 20, Aether: 60)],
            [new("Standing Pane", 3, 10), new("Earth Cleave", 3.4, 9), new("Rising Blade", 2.8, 8), new("Cathedral Fall", 7.5, 24, Aether: 70)],
        ],
        [
            [new("Reaping Turn", 2, 6), new("Shield Bash", 1.8, 7), new("Hooked Pull", 1.6, 9), new("Harvest", 5.4, 20, Aether: 60)],
            [new("Long Reach", 2.2, 6), new("Pinning Spear", 2.4, 9), new("Phalanx", 2.6, 13), new("Skewer", 6, 20, Aether: 60)],
            [new("Toll", 3.2, 9), new("Aftershock", 3.2, 11), new("Rolling Bell", 3.6, 13), new("Last Hour", 7.8, 26, Aether: 70)],
        ],
        [
            [new("Sickle Moon", 2.4, 6), new("Eclipse", 2.8, 11), new("Gliding Dash", 2, 6), new("Reader's Mark", 5, 16, Aether: 40, Instant: true)],
            [new("Spark", 2, 4), new("Chain of Pages", 3.2, 10), new("Raven", 3.6, 18, Instant: true), new("Thunderhead", 7, 22, Aether: 70)],
            [new("Flung Scythe", 3.2, 8), new("Eight Spheres", 4.4, 14), new("Two Doors", 3.4, 13), new("New Moon", 7.6, 24, Aether: 70)],
        ],
        [
            [new("Quick Chop", 2.2, 5), new("Snare", 1.6, 10), new("Wolf Step", 2.4, 7), new("Pack Hunt", 5.8, 20, Aether: 60)],
            [new("Cast Javelin", 2.6, 5), new("Volley", 3.4, 11), new("Homing Hawk", 3.2, 14, CooldownFrame: 60), new("Pierce the Sky", 6.8, 22, Aether: 60)],
            [new("Ground Pound", 3.2, 9), new("Stampede", 3.4, 12), new("Bone Crush", 3.8, 12), new("Avalanche", 7.6, 24, Aether: 70)],
        ],
        [
            [new("Petal Cut", 2, 5), new("Whirl", 2.6, 8), new("Gust", 1.8, 9), new("Thousand Petals", 5.8, 18, Aether: 60)],
            [new("Lunge", 2.4, 5), new("Blinding Lantern", 1.8, 11), new("Twin Flames", 3.2, 10), new("Grand Waltz", 6.4, 20, Aether: 60)],
            [new("Wide Arc", 2.8, 7), new("Sunwheel", 3.6, 12), new("Vault", 2.6, 7), new("Festival", 7, 22, Aether: 70)],
        ],
    ];

    /// <summary>The blows of a combo by weapon style: quick and many, straight and even, slow and heavy.</summary>
    private static readonly double[][] Combos = [[0.8, 0.8, 0.9, 0.9, 1.3], [0.9, 0.9, 1, 1.5], [1.5, 1.6, 2.3]];

    /// <summary>Buffs of the tower and the chapels: the amounts of their three levels, by number.</summary>
    public static readonly Dictionary<BuffType, double[]> Buffs = new()
    {
        [BuffType.ScaleDamage] = [0.1, 0.2, 0.3],
        [BuffType.Lifesteal] = [0.01, 0.02, 0.03],
        [BuffType.CdReduction] = [0.1, 0.18, 0.25],
        [BuffType.SkillScale] = [0.15, 0.3, 0.45],
        [BuffType.CritChance] = [0.08, 0.14, 0.2],
        [BuffType.HealOvertime] = [0.01, 0.015, 0.02],
        [BuffType.HPScale] = [0.1, 0.2, 0.3],
        [BuffType.Block] = [0.08, 0.14, 0.2],
        [BuffType.LowHPDamage] = [0.2, 0.35, 0.5],
        [BuffType.FatalImmune] = [1, 2, 3],
        [BuffType.StartDMGBuff] = [0.3, 0.45, 0.6],
        [BuffType.StartDEFBuff] = [0.3, 0.45, 0.6],
        [BuffType.Flamecloak] = [0.3, 0.5, 0.7],
        [BuffType.HighHPDamage] = [0.15, 0.25, 0.35],
        [BuffType.SummonSword] = [0.4, 0.6, 0.8],
    };

    public IEnumerable<(string Name, object Table)> Generate() => HeroTables.All.Select(hero => Skills(hero).Table);

    private static SkillTable Skills(Hero hero)
    {
        var table = new SkillTable(hero.Group);
        AddMoves(table, hero);
        for (var style = 1; style <= 3; style++) AddWeapon(table, WeaponSkills[hero.Group - 1][style - 1], style);
        AddEquipmentSkills(table, hero);
        foreach (var (type, amounts) in Buffs)
            for (var level = 1; level <= amounts.Length; level++) table.Add(SkillCategory.Buff, (int)type + 1, level, amounts[level - 1]);
        foreach (var boss in MonsterCatalog.Bosses) table.Add(SkillCategory.FinishMove, boss.Group);
        table.Add(SkillCategory.GuardBreak, 1);
        return table;
    }

    private static void AddMoves(SkillTable table, Hero hero)
    {
        // All but Davoziv move in a way of their own with each weapon style; the level is the style.
        var ways = hero.Group == 1 ? 1 : 3;
        for (var way = 1; way <= ways; way++)
        {
            table.Add(SkillCategory.Move, 1, way);
            table.Add(SkillCategory.Dash, 1, way);
            table.Add(SkillCategory.AirDash, 1, way);
        }
        table.Add(SkillCategory.MoveBackward, 1);
        table.Add(SkillCategory.Jump, 1);
        table.Add(SkillCategory.Jump, 2);
        table.Add(SkillCategory.SuperJump, 1);
        table.Add(SkillCategory.Fall, 1);
        table.Add(SkillCategory.Spawn, 1);
        table.Add(SkillCategory.Victory, 1);
        table.Add(SkillCategory.Die, 1, level: 0);
        table.Add(SkillCategory.Die, 1, level: 1);
        table.Add(SkillCategory.PetSummon, 1);
    }

    private static void AddWeapon(SkillTable table, WeaponSkill[] skills, int style)
    {
        foreach (var (i, power) in Combos[style - 1].Index()) table.Add(SkillCategory.NormalAttack, i + 1, style, power, style, aetherGained: 2);
        table.Add(SkillCategory.DashAttack, 1, style, 1.2, style, aetherGained: 2);
        for (var blow = 1; blow <= 3; blow++) table.Add(SkillCategory.AirAttack, blow, style, 0.8 + 0.2 * blow, style, aetherGained: 2);
        table.Add(SkillCategory.ChargeAttack, 1, style, 2.5, style, aetherGained: 4);
        foreach (var (i, skill) in skills.Index())
            table.Add(SkillCategory.Skill, i + 1, style, skill.Power, style, skill.Aether == null ? 4 : 0, skill.Instant, new(skill.Cooldown, Aether: skill.Aether, CooldownFrame: skill.CooldownFrame));

        // The cooldown of a weapon switch runs six times slower than others.
        table.Add(SkillCategory.Swap, 1, style, 1.5, style, cost: new(Cooldown: 0.5f));
        table.Add(SkillCategory.AirSwap, 1, style, 1.5, style, cost: new(Cooldown: 0.5f));
        table.Add(SkillCategory.FinishMove, 1, style, style: style);
    }

    /// <summary>Taken only by heroes who wear a piece that carries the skill, or carry the potion.</summary>
    private static void AddEquipmentSkills(SkillTable table, Hero hero)
    {
        foreach (var skill in EquipmentSkills.Of(hero)) table.Add(skill.Category, skill.Number, power: skill.Power, cost: skill.Cost);

        // 0 is the one that a video gives; numbers from 11 on belong to potions, of which the hero has as many as he took along.
        table.Add(SkillCategory.Resurrect, 0);
        table.Add(SkillCategory.Resurrect, 11, power: 0.7);
        foreach (var (i, power) in new[] { 0.25, 0.4, 0.6 }.Index())
            table.Add(SkillCategory.Healing, 11 + i, power: power, cost: new(Cooldown: 5, Charges: 0));
    }
}

/// <summary>A skill that comes with a weapon. The cooldown is in seconds, aether out of 100.</summary>
public sealed record WeaponSkill(string Name, double Power, float Cooldown, int? Aether = null, bool Instant = false, int CooldownFrame = 0);
