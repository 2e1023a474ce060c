namespace Vitrail.Tables;

/// <summary>How companions grow beside their hero, and what their skills gain with their rarity.</summary>
public sealed class PetTables : ITableGenerator
{
    /// <summary>What a companion adds to the attack expected of its hero.</summary>
    private const double PartOfAttack = 0.12;

    /// <summary>A companion never has a higher level than its hero could reach.</summary>
    private const int MaxLevel = ProgressionCurve.MaxLevel;
    private const int LevelsBetweenEvolutions = 10;
    private const int SkillLevels = 6;

    /// <summary>Powers of the skill that strikes, of the trait that lasts for the visit and of the gift on arrival, and what each rarity adds.</summary>
    public static readonly (double Power, double Growth) Strike = (10, 1.5), Trait = (0.06, 0.01), Gift = (0.1, 0.02);

    /// <summary>With <see cref="PartOfAttack"/>, a little under half of a hero's plain blow.</summary>
    public const double NormalAttackPower = 3.5;

    /// <summary>Seconds. The behaviour tree enforces it; the pet table repeats it for the description.</summary>
    public const float StrikeCooldown = 8;

    private static int FirstAttack => (int)Math.Round(PartOfAttack * ProgressionCurve.Attack(1));

    public IEnumerable<(string Name, object Table)> Generate()
    {
        var scales = Scales();
        yield return ("PetConfig", new
        {
            pets = MonsterCatalog.Pets.ToDictionary(pet => pet.Id, pet => new
            {
                groupId = pet.Group,
                subId = pet.Sub,
                mainAttack = FirstAttack,
                localizeName = $"CHARACTER_{pet.Id}_NAME",
                ai = TreeTag(pet),
                family = (PetCategory)pet.Group,
                localizeDesc = $"CHARACTER_{pet.Id}_DESC",
                rarityUnlockActiveSKill = Rarity.Common,
                raritylUnlockTraitSkill = Rarity.Magic,
                rarityUnlockBuffSkill = Rarity.Rare,
                activeSkillId = pet.Sub,
                traitSkillId = pet.Sub,
                buffSkillId = pet.Sub,
                scaleMultiplier = 1,
                uiScaleMultiplier = 1,
                rotationY = 0,
                enableRotatePetPopup = false,
            }),
            petUpgrades = Enumerable.Range(1, MaxLevel).ToDictionary(level => $"{level}", level => new
            {
                source = level == 1 ? 0 : ProgressionCurve.Round(3 + 0.5 * level + 0.01 * level * level),
                level,
                statScale = scales[level],
            }),
            petEvolves = Enumerable.Range(1, (MaxLevel - 1) / LevelsBetweenEvolutions).ToDictionary(step => $"{step * LevelsBetweenEvolutions}", step => new
            {
                source = step,
                level = step * LevelsBetweenEvolutions,
                statScale = scales[step * LevelsBetweenEvolutions + 0.5],
            }),
            activeSkills = Gains(Strike, StrikeCooldown),
            buffSkills = Gains(Gift),
            traitSkills = Gains(Trait),
            commons = new { limitLevel = new { value = MaxLevel } },
        });
    }

    public static string TreeTag(MonsterSpec pet) => $"PET_{pet.Id}";

    /// <summary>
    /// By level; an evolution lies between two levels. Screens show whole points, so each step adds at least one. The first levels outrun the
    /// curve by that.
    /// </summary>
    private static Dictionary<double, double> Scales()
    {
        var scales = new Dictionary<double, double>();
        var attack = 0;
        foreach (var level in Enumerable.Range(1, MaxLevel).SelectMany(level => level % LevelsBetweenEvolutions == 0 ? new[] { level, level + 0.5 } : [level]))
        {
            var expected = FirstAttack * ProgressionCurve.Attack(ProgressionCurve.BattleOfLevel(level)) / ProgressionCurve.Attack(1);
            attack = Math.Max(attack + 1, (int)Math.Ceiling(expected));
            scales[level] = Math.Ceiling(10_000.0 * attack / FirstAttack) / 10_000;
        }
        return scales;
    }

    private static Dictionary<string, object> Gains((double Power, double Growth) skill, float cooldown = 0) =>
        (from family in MonsterCatalog.Pets.Select(pet => pet.Group).Distinct() from level in Enumerable.Range(1, SkillLevels) select (family, level))
        .ToDictionary(row => $"{row.family}_{row.level}", row => (object)new
        {
            groupId = row.family,
            subId = 1,
            skillId = 1,
            row.level,
            cooldownView = cooldown,
            powerScale = Math.Round(skill.Growth * (row.level - 1), 3),
            powerScaleView = Math.Round(skill.Power + skill.Growth * (row.level - 1), 3),
        });
}
