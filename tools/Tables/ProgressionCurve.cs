using System.Globalization;

namespace Vitrail.Tables;

/// <summary>
/// How strong a hero is expected to be on the way through the adventure. Monsters, prices and rewards follow from it,
/// so this is the place to make the whole game easier or harder. Battles are counted through: 80 in each difficulty.
/// </summary>
public static class ProgressionCurve
{
    public const int BattlesInChapter = 10;
    public const int ChaptersInDifficulty = 8;
    public const int BattlesInDifficulty = BattlesInChapter * ChaptersInDifficulty;
    public const int BattlesInMap = WorldMapUtils.NUM_OF_NODE_IN_MAP;
    public const int LastBattle = BattlesInDifficulty * 4;
    public const int MaxLevel = 100;

    public static readonly int[] Maps = [.. Enumerable.Range(WorldMapUtils.MAP_START, BattlesInDifficulty / BattlesInMap)];

    private const double FirstAttack = 60;

    /// <summary>Half of each blow is left by it.</summary>
    private const double HalvingDefence = DamageFormula.DAMAGE_REDUCTION_FORMULA_CONSTANT_B;

    /// <summary>How much of the way to the next chapter a chapter's own battles go; the rest is the step between them.</summary>
    private const double WithinChapter = 0.6;

    /// <summary>The fraction of a hero's strength that comes from base stats, at the first and last level; the rest is equipment.</summary>
    private const double OwnPartAtFirst = 0.6, OwnPartAtLast = 0.32;

    public static int Battle(Difficulty difficulty, int map, int node) => (int)difficulty * BattlesInDifficulty + (map - WorldMapUtils.MAP_START) * BattlesInMap + node;

    /// <summary>The other way round.</summary>
    public static DungeonId PlaceOf(int battle)
    {
        var (difficulty, inDifficulty) = Math.DivRem(battle - 1, BattlesInDifficulty);
        return new(Maps[inDifficulty / BattlesInMap], inDifficulty % BattlesInMap + 1, (Difficulty)difficulty);
    }

    /// <summary>The first battle of a chapter, 1 to 8.</summary>
    public static int ChapterStart(Difficulty difficulty, int chapter) => (int)difficulty * BattlesInDifficulty + (chapter - 1) * BattlesInChapter + 1;

    /// <summary>
    /// The hero's whole attack, equipment included. It grows by half in the first chapter and by a tenth in the last:
    /// 60, then about 410, 1200, 2700 and 5500 at the ends of the difficulties.
    /// </summary>
    public static double Attack(double battle) => FirstAttack * Math.Pow((battle + 29) / 30, 1.2) * Math.Pow(1.005, battle - 1);

    public static double Health(double battle) => 12 * Attack(battle);

    public static double Defence(double battle) => Attack(battle);

    /// <summary>What won battles bring in blood. The first one brings about 500; prices are counted in battles too.</summary>
    public static int Blood(double battle, double battles = 1) => Round(8 * battles * Attack(battle));

    /// <summary>The number that players compare.</summary>
    public static int Power(double battle) => Round((Health(battle) + 7 * Attack(battle) + 2 * Defence(battle)) / 10);

    /// <summary>How much more the monsters of a battle have than those of the chapter's first.</summary>
    public static double BeyondChapterStart(int battle) =>
        Math.Pow(Attack(battle) / Attack(battle - (battle - 1) % BattlesInChapter), WithinChapter) - 1;

    /// <summary>Levels come quickly at first.</summary>
    public static double HeroLevel(double battle) => 1 + (MaxLevel - 1) * Math.Pow((battle - 1) / (LastBattle - 1), 0.8);

    public static double BattleOfLevel(double level) => 1 + (LastBattle - 1) * Math.Pow((level - 1) / (MaxLevel - 1), 1 / 0.8);

    /// <summary>A hero's strength without equipment at a level, as a fraction of the expected total.</summary>
    public static double OwnPart(double level) => OwnPartAtFirst + (OwnPartAtLast - OwnPartAtFirst) * (level - 1) / (MaxLevel - 1);

    /// <summary>The attack that all equipment together is expected to add.</summary>
    public static double EquipmentAttack(double battle) => (1 - OwnPart(HeroLevel(battle))) * Attack(battle);

    /// <summary>The part of a blow that defence leaves.</summary>
    public static double LeftByDefence(double defence) => 1 - defence / (HalvingDefence + defence);

    /// <summary>The other way round: the defence that absorbs a part of every blow.</summary>
    public static int DefenceThatAbsorbs(double part) => (int)Math.Round(HalvingDefence * part / (1 - part));

    /// <summary>Rounds to two significant digits, so that players read round numbers.</summary>
    public static int Round(double value)
    {
        if (value < 100) return (int)Math.Round(value);
        var unit = Math.Pow(10, Math.Floor(Math.Log10(value)) - 1);
        return (int)(Math.Round(value / unit) * unit);
    }

    /// <summary>Health, defence and attack that the monsters of a battle have on top. Defence does not grow.</summary>
    public static string StatsScale(double beyond)
    {
        var part = beyond.ToString("0.###", CultureInfo.InvariantCulture);
        return $"{part};0;{part}";
    }
}
