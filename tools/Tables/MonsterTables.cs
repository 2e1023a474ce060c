/*
 * Turns each MonsterSpec into one row of fixed traits and rows of strength for the modes and
 * difficulties. Generate gives Rows a function from creature and level to a battle on
 * ProgressionCurve, and Row works out attack and health there from the numbers of blows in the
 * spec. Whether a creature counts as boss, giant, foe or pet depends on the arrays of
 * MonsterCatalog that contain it, and records are compared by value.
 */
namespace Vitrail.Tables;

/// <summary>
/// The rows of all creatures. In the adventure the level of a monster is the chapter, 1 to 8; in the boss mode it is the boss level, 1 to
/// 5; in the tower it is always 1.
/// </summary>
public sealed class MonsterTables : ITableGenerator
{
    private const int BossLevels = 5;

    /// <summary>The boss mode's bosses, one per map.</summary>
    public const int BossModeMaps = 9;

    public IEnumerable<(string Name, object Table)> Generate()
    {
        // Ids must be unique across the catalog, or ToDictionary throws; this is why the Pale
        // Daughter, who shares Mother Carp's group, has a Sub of her own.
        var sheets = new Dictionary<string, object> { ["constantStat"] = MonsterCatalog.All.ToDictionary(creature => creature.Id, ConstantStats) };
        foreach (var difficulty in Enum.GetValues<Difficulty>())
        {
            // With a MinLevel of 3, the rows for levels 1 to 3 all get the strength of chapter 3,
            // though each keeps its own level number.
            sheets[$"levelBasedStat_{difficulty}"] = Rows(ProgressionCurve.ChaptersInDifficulty, (creature, level) => ProgressionCurve.ChapterStart(difficulty, Math.Max(level, creature.MinLevel)));
            sheets[$"levelBasedStat_Boss_{difficulty}"] = Rows(BossLevels, (creature, level) => BossModeBattle(difficulty, creature, level), BossModeAttackScale);
            sheets[$"levelBasedStat_BT_{difficulty}"] = Rows(1, (_, _) => BloodTowerFloors.BattleOf(difficulty), _ => BloodTowerFloors.AttackScale(difficulty));
        }
        // Pets alone, all at battle 1.
        sheets["levelBasedStat_Pvp_Normal"] = MonsterCatalog.Pets.ToDictionary(pet => $"{pet.Id}_1", pet => Row(pet, 1, 1));
        yield return ("MonsterConfig", sheets);
    }

    /// <summary>Bosses that take turns at the same five levels of the trial are equally strong.</summary>
    public static double BossModeBattle(Difficulty difficulty, MonsterSpec creature, int level)
    {
        // IndexOf gives -1 for anything but a boss, which becomes 0; bosses after the ninth count
        // as the ninth.
        var chapel = Math.Clamp(Array.IndexOf(MonsterCatalog.Bosses, creature), 0, BossModeMaps - 1);
        // Each level is three battles on and each block fifteen, so blocks join without a gap:
        // level 5 of block 0 is 32 battles into the difficulty, level 1 of block 1 is 35.
        return (int)difficulty * ProgressionCurve.BattlesInDifficulty + 20 + 3 * (NewBossModeUtils.BlockOf(chapel) * BossLevels + level - 1);
    }

    /// <summary>At full strength the Glassblower would be the only boss of the trial who often beats a careful player.</summary>
    private static double BossModeAttackScale(MonsterSpec creature) => creature.Name == "The Glassblower" ? 0.8 : 1;

    private static object ConstantStats(MonsterSpec creature)
    {
        // Guards differ from their bosses in Sub, so they aren't equal to them and get the role of
        // a mob.
        var isBoss = MonsterCatalog.Bosses.Contains(creature) || creature == MonsterCatalog.PaleDaughter;
        var isPet = MonsterCatalog.Pets.Contains(creature);
        var isGiant = MonsterCatalog.Giants.Contains(creature);
        var isFoe = isGiant || MonsterCatalog.Enemies.Contains(creature) || MonsterCatalog.Variants.Contains(creature);
        var isChest = creature.Id == NewBloodTowerTables.Chest;
        // Only foes that aren't giants keep the weight of their spec; hazards, things and pets get
        // Super.
        var weight = isGiant ? WeightLevel.Ultimate : isFoe ? creature.Weight : WeightLevel.Super;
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
            HUD = isBoss ? HUDType.TextDamage : isFoe || isChest ? HUDType.All : HUDType.None,
            role = isBoss ? EntityRole.Boss : isFoe || isChest ? EntityRole.Mob : EntityRole.Environment,
            immovable = creature is { Speed: 0, Falls: false },
            critDmgScale = 1.5,
            critChanceScale = isFoe ? 0.05 : 0,
            defaultPlayStyle = 1,
        };
    }

    private static Dictionary<string, object> Rows(int levels, Func<MonsterSpec, int, double> battleOf, Func<MonsterSpec, double>? attackScale = null) =>
        (from creature in MonsterCatalog.All from level in Enumerable.Range(1, levels) select (creature, level))
        .ToDictionary(row => $"{row.creature.Id}_{row.level}", row => Row(row.creature, row.level, battleOf(row.creature, row.level), attackScale?.Invoke(row.creature) ?? 1));

    private static object Row(MonsterSpec creature, int level, double battle, double attackScale = 1)
    {
        // The blow is raised by what defence takes away. If the expected health is 2600, 26 Hits
        // must take 100 each, and if defence leaves half, the blow is 200. Zero Hits would divide
        // by zero.
        var blow = creature.Hits == 0 ? 0 : ProgressionCurve.Health(battle) / creature.Hits / ProgressionCurve.LeftByDefence(ProgressionCurve.Defence(battle));
        // Health shrinks by the absorbed part, so the count of blows holds: with an attack of 100,
        // HitsToKill 8 and 0.2 absorbed, 640 health falls to eight blows of 80.
        return new
        {
            groupId = creature.Group,
            subId = creature.Sub,
            level,
            atk = (int)(blow * attackScale),
            hp = (int)(creature.HitsToKill * ProgressionCurve.Attack(battle) * (1 - creature.Absorbed)),
            def = ProgressionCurve.DefenceThatAbsorbs(creature.Absorbed),
            ai = Fights(creature) && !MonsterCatalog.Pets.Contains(creature) ? TreeTag(creature) : "NULL",
            healthBarCount = MonsterCatalog.Giants.Contains(creature) ? 5 : 1,
        };
    }

    /// <summary>
    /// Variants share the tree of their group, while guards have their own: MONSTER_1100 for each
    /// Footman, MONSTER_40010_2 for the Foreman as a guard.
    /// </summary>
    public static string TreeTag(MonsterSpec creature) => MonsterCatalog.Guards.Contains(creature) ? $"MONSTER_{creature.Id}" : $"MONSTER_{creature.Group}";

    private static bool Fights(MonsterSpec creature) =>
        MoveList.Of(creature.Group).Skills.Any(skill => skill.Id.Category is SkillCategory.NormalAttack or SkillCategory.Skill);
}
