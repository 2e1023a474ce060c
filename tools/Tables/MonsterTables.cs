using System.Globalization;

namespace Vitrail.Tables;

/// <summary>
/// The rows of all creatures. In the adventure the level of a monster is the chapter, 1 to 8; in the chapels it is the
/// boss level, 1 to 5; in the Spire it is always 1.
/// </summary>
public sealed class MonsterTables : ITableGenerator
{
    private const int BossLevels = 5;

    /// <summary>Bosses that the chapels have, one in each.</summary>
    public const int BossModeMaps = 9;

    private static readonly MonsterSpec[] All = [.. MonsterCatalog.Enemies, .. MonsterCatalog.Hazards, .. MonsterCatalog.Bosses, .. MonsterCatalog.Things, .. MonsterCatalog.Pets];

    /// <summary>The passive skill that all companions of a family have, whatever their rarity.</summary>
    private const int PassiveOfFamily = 4;

    private static readonly SkillCategory[] Traits =
        [SkillCategory.PassiveTraitPoison, SkillCategory.PassiveTraitShock, SkillCategory.PassiveTraitBleed, SkillCategory.PassiveTraitDark];

    public IEnumerable<(string Name, object Table)> Generate()
    {
        var sheets = new Dictionary<string, object> { ["constantStat"] = All.ToDictionary(creature => creature.Id, ConstantStats) };
        foreach (var difficulty in Enum.GetValues<Difficulty>())
        {
            sheets[$"levelBasedStat_{difficulty}"] = Rows(ProgressionCurve.ChaptersInDifficulty, (_, level) => ProgressionCurve.ChapterStart(difficulty, level));
            sheets[$"levelBasedStat_Boss_{difficulty}"] = Rows(BossLevels, (creature, level) => BossModeBattle(difficulty, creature, level));
            sheets[$"levelBasedStat_BT_{difficulty}"] = Rows(1, (_, _) => BloodTowerFloors.BattleOf(difficulty));
        }
        sheets["levelBasedStat_Pvp_Normal"] = MonsterCatalog.Pets.ToDictionary(pet => $"{pet.Id}_1", pet => Row(pet, 1, 1));
        yield return ("MonsterConfig", sheets);

        foreach (var group in All.GroupBy(creature => creature.Group)) yield return Skills(group.Key, [.. group]).Table;
    }

    /// <summary>Later bosses are harder, and each has five levels.</summary>
    public static double BossModeBattle(Difficulty difficulty, MonsterSpec creature, int level)
    {
        var chapel = Math.Clamp(Array.IndexOf(MonsterCatalog.Bosses, creature), 0, BossModeMaps - 1);
        return (int)difficulty * ProgressionCurve.BattlesInDifficulty + 20 + chapel * 5 + (level - 1) * 4;
    }

    private static object ConstantStats(MonsterSpec creature)
    {
        var isBoss = MonsterCatalog.Bosses.Contains(creature);
        var isPet = MonsterCatalog.Pets.Contains(creature);
        var isFoe = MonsterCatalog.Enemies.Contains(creature);
        var isChest = creature.Id == NewBloodTowerTables.Chest;
        var weight = isBoss ? WeightLevel.Ultimate : isFoe ? creature.Weight : WeightLevel.Super;
        return new
        {
            groupId = creature.Group,
            subId = creature.Sub,
            name = creature.Name,
            knockbackWeight = weight,
            knockdownWeight = weight,
            shackleWeight = weight,
            ragdollWeight = weight,
            moveSpeed = creature.Speed,
            minMoveSpeedScale = 0.3,
            flying = creature.Flies,
            entityGroup = isPet ? "A" : "B",
            templateName = isBoss ? TemplateName.Boss : isPet ? TemplateName.Pet : TemplateName.Monster,
            HUD = isFoe || isBoss || isChest ? HUDType.All : HUDType.None,
            role = isBoss ? EntityRole.Boss : isFoe || isChest ? EntityRole.Mob : EntityRole.Environment,
            immovable = creature.Speed == 0,
            critDmgScale = 1.5,
            critChanceScale = isFoe || isBoss ? 0.05 : 0,
            defaultPlayStyle = 1,
        };
    }

    private static Dictionary<string, object> Rows(int levels, Func<MonsterSpec, int, double> battleOf) =>
        (from creature in All from level in Enumerable.Range(1, levels) select (creature, level))
        .ToDictionary(row => $"{row.creature.Id}_{row.level}", row => Row(row.creature, row.level, battleOf(row.creature, row.level)));

    private static object Row(MonsterSpec creature, int level, double battle)
    {
        var defence = creature.Defence * ProgressionCurve.Defence(battle);
        var blow = creature.Hits == 0 ? 0 : ProgressionCurve.Health(battle) / creature.Hits / ProgressionCurve.LeftByDefence(ProgressionCurve.Defence(battle));
        return new
        {
            groupId = creature.Group,
            subId = creature.Sub,
            level,
            atk = (int)blow,
            hp = (int)(creature.HitsToKill * ProgressionCurve.Attack(battle) * ProgressionCurve.LeftByDefence(defence)),
            def = (int)defence,
            ai = creature.Skills == "" ? "NULL" : $"MONSTER_{creature.Group}",
            healthBarCount = MonsterCatalog.Bosses.Contains(creature) ? 5 : 1,
        };
    }

    private static SkillTable Skills(int group, MonsterSpec[] kinds)
    {
        var table = new SkillTable(group);
        table.Add(SkillCategory.Move, 1);
        table.Add(SkillCategory.Die, 1, level: 0);
        if (MonsterCatalog.Pets.Contains(kinds[0])) AddPet(table, kinds);
        else if (!kinds[0].Skills.Contains("Spawn")) foreach (var kind in kinds) table.Add(SkillCategory.Spawn, 1, kind.Sub);
        foreach (var skill in kinds[0].Skills.Split(' ', StringSplitOptions.RemoveEmptyEntries)) AddWritten(table, skill);
        if (!MonsterCatalog.Bosses.Contains(kinds[0])) return table;

        // How it breaks down before each hero, by the hero's group.
        foreach (var hero in HeroTables.All) table.Add(SkillCategory.GuardBreak, hero.Group);
        foreach (var trait in Traits) table.Add(trait, 1);
        return table;
    }

    /// <summary>Skill, trait and entrance of each kind have its number as their level; one that hasn't learnt its own entrance uses the plain one, 0.</summary>
    private static void AddPet(SkillTable table, MonsterSpec[] kinds)
    {
        table.Add(SkillCategory.NormalAttack, 1);
        table.Add(SkillCategory.Spawn, 1, level: 0);
        table.Add(SkillCategory.Passive, PassiveOfFamily);
        foreach (var kind in kinds)
        {
            table.Add(SkillCategory.Skill, 1, kind.Sub, PetTables.Strike.Power);
            table.Add(SkillCategory.Passive, 1, kind.Sub, PetTables.Trait.Power);
            table.Add(SkillCategory.Spawn, 1, kind.Sub, PetTables.Gift.Power);
        }
    }

    private static void AddWritten(SkillTable table, string skill)
    {
        var (id, power) = skill.Split(':') is [var name, var factor] ? (name, double.Parse(factor, CultureInfo.InvariantCulture)) : (skill, 1);
        var parts = id.Split('_');
        var digits = parts[0].AsSpan().IndexOfAnyInRange('0', '9');
        table.Add(Enum.Parse<SkillCategory>(parts[0][..digits]), int.Parse(parts[0][digits..]), parts.Length > 1 ? int.Parse(parts[1]) : 1, power);
    }
}
