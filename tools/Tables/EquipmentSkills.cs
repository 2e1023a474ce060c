namespace Vitrail.Tables;

/// <summary>
/// The skills of armour, jewellery and wings. Those of a slot are counted like the sets, or like the wings; their texts describe their
/// effects, and the amount in those is the power: 0.05 for 5 %.
/// </summary>
public static class EquipmentSkills
{
    /// <summary>From here on passive skills belong to whole sets.</summary>
    public const int OfSets = 10;

    /// <summary>What the skill of each set is worth to its hero.</summary>
    private static readonly double[] PowerOfSets = [0.15, 0.02, 0.2, 0.3, 0.15];

    /// <summary>By set: for most heroes, and for Zoriv, who has other skills.</summary>
    private static readonly (double Power, double Growth)[] Events = [(0.1, 0.02), (0.02, 0.005), (0.1, 0.02), (0.08, 0.01), (3 * Units.PointsOfGlow, Units.PointsOfGlow)];
    private static readonly (double Power, double Growth)[] EventsOfZoriv = [(0.1, 0.02), (0.3, 0.04), (0.1, 0.02), (0.1, 0.02), (0.03, 0.005)];

    public static IEnumerable<EquipmentSkillSpec> Of(Hero hero)
    {
        for (var number = 1; number <= EquipmentCatalog.Sets.Length; number++)
        {
            // These two kinds share the rows in which they grow.
            yield return new(SkillCategory.PassiveStat, number, 0.05) { Growth = 0.01 };
            yield return new(SkillCategory.Passive, number, 0.05) { Growth = 0.01 };
            var (power, growth) = (hero.Name == "Zoriv" ? EventsOfZoriv : Events)[number - 1];
            yield return new(SkillCategory.PassiveEvent, number, power) { Growth = growth };
        }
        yield return new(SkillCategory.Passive, OfSets + hero.OwnSet, PowerOfSets[hero.OwnSet - 1]);
        for (var number = 1; number <= 3; number++) yield return new(SkillCategory.PassiveRecovery, number, 1) { Cost = new(Cooldown: 4), Faster = 0.2 };
        yield return new(SkillCategory.Healing, 1, 0.2) { Cost = new(Cooldown: 40), Growth = 0.02 };
        yield return new(SkillCategory.Healing, 2, 0.3) { Cost = new(Cooldown: 60), Growth = 0.03 };
        yield return new(SkillCategory.Resurrect, 1, 0.4) { Cost = new(Charges: 1), Growth = 0.08 };
        yield return new(SkillCategory.Resurrect, 2, 0.6) { Cost = new(Charges: 1), Growth = 0.06 };
    }

    /// <summary>The number of the skill that a look carries; 0 for none.</summary>
    public static int NumberOn(EquipmentVisual look) => look.Slot switch
    {
        EquipmentType.Wing => look.Wing,
        EquipmentType.Pant when look.Set > 0 => (look.Set - 1) % 3 + 1,
        EquipmentType.Amulet or EquipmentType.Ring => Math.Max(0, look.Set - 1) % 2 + 1,
        _ => look.Set,
    };

    public static SkillCategory CategoryOf(EquipmentType slot) => slot switch
    {
        EquipmentType.Weapon => SkillCategory.Skill,
        EquipmentType.Helmet => SkillCategory.PassiveStat,
        EquipmentType.ChestArmor => SkillCategory.PassiveEvent,
        EquipmentType.Pant => SkillCategory.PassiveRecovery,
        EquipmentType.Amulet => SkillCategory.Resurrect,
        EquipmentType.Ring => SkillCategory.Healing,
        _ => SkillCategory.Passive,
    };
}

public sealed record EquipmentSkillSpec(SkillCategory Category, int Number, double Power)
{
    public Cost? Cost { get; init; }

    /// <summary>What each level after the first adds to the power.</summary>
    public double Growth { get; init; }

    /// <summary>Seconds that each level after the first takes off the cooldown.</summary>
    public double Faster { get; init; }
}
