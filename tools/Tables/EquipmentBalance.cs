namespace Vitrail.Tables;

/// <summary>
/// How strong pieces are, how they grow and what that costs. A piece with all its upgrades keeps up with the adventure
/// until a certain battle; strength and prices follow from that.
/// </summary>
public static class EquipmentBalance
{
    /// <summary>What each evolution adds to the main stat of a piece.</summary>
    private const double Evolved = 0.1;

    /// <summary>All levels of a piece cost this many times the <see cref="PriceOfPoint"/> for each point that they add.</summary>
    private const double PriceOfAllLevels = 5 / 3.0;

    /// <summary>
    /// The scale of the first level's price. Plain pieces are sold by it too; as it is the same for all rarities, their price follows their main stat.
    /// </summary>
    private const double FirstPriceScale = 0.04;

    /// <summary>Blood for selling a fragment and an essence.</summary>
    public const int FragmentPrice = 80, EssencePrice = 40;

    public const int LevelsBetweenEvolutions = 10;

    /// <summary>
    /// All essence is Common, the only kind that the screens count. Rarer pieces need a multiple of it, and the battles
    /// that drop them yield the same multiple. It stays small because a battle announces each essence on its own.
    /// </summary>
    public static int EssenceFor(Rarity piece, int quantity) => quantity * (((int)piece + 1) / 2);

    public static int MaxLevel(Rarity rarity) => 5 + 5 * (int)rarity;

    public static int Evolutions(Rarity rarity) => MaxLevel(rarity) / LevelsBetweenEvolutions;

    /// <summary>The battle until which a piece keeps up. Bosses, chests and merges put a player one or two rarities ahead of what monsters drop.</summary>
    public static int LastBattle(Rarity rarity) => rarity switch
    {
        Rarity.Common => 40,
        Rarity.Uncommon => 55,
        Rarity.Magic => 80,
        Rarity.Rare => 160,
        Rarity.Legendary => 250,
        _ => 360,
    };

    /// <summary>What the slot adds to the stat that it is for, beside the other slots for the same stat.</summary>
    public static (StatType Stat, double Share) MainStat(EquipmentType slot) => slot switch
    {
        EquipmentType.Weapon => (StatType.Atk, 0.7),
        EquipmentType.Wing => (StatType.Atk, 0.3),
        EquipmentType.ChestArmor => (StatType.Def, 0.4),
        EquipmentType.Helmet or EquipmentType.Pant => (StatType.Def, 0.3),
        _ => (StatType.Hp, 0.5),
    };

    /// <summary>The main stat of a new piece.</summary>
    public static int MainStat(Hero hero, EquipmentVisual look, Rarity rarity)
    {
        var (stat, share) = MainStat(look.Slot);
        var ofHero = stat switch { StatType.Atk => hero.Attack, StatType.Def => hero.Defence, _ => hero.Health };
        var ofLook = look.IsPlain ? 0.9 : look.Slot != EquipmentType.Amulet && look.Slot != EquipmentType.Ring && look.Set == 3 ? 1.1 : 1;
        return (int)Math.Round(Strength(rarity) * share * PointsOf(stat) * ofHero * ofLook);
    }

    public static double EnhanceScale(Rarity rarity, int level) => Math.Round(1 + Enhanced(rarity) * level / MaxLevel(rarity), 3);

    public static double EvolveScale(int evolutions) => Math.Round(1 + Evolved * evolutions, 3);

    /// <summary>
    /// Blood for each point of main stat: what it costs to enhance, and what a sale brings. Both follow what the point adds to a hero's power.
    /// Defence is dearer by that measure, so that prices in hundreds still tell a common piece from an uncommon one. A sale brings so much
    /// less that no bonus on it makes enhancing pay.
    /// </summary>
    public static (int Price, int Sale) PriceOfPoint(EquipmentType slot) => MainStat(slot).Stat switch
    {
        StatType.Atk => (1100, 600),
        StatType.Def => (550, 400),
        _ => (160, 95),
    };

    /// <summary>Later levels are dearer.</summary>
    public static double PriceScale(Rarity rarity, int level)
    {
        var scales = Enumerable.Range(1, MaxLevel(rarity)).Select(each => EnhanceScale(rarity, each)).ToArray();
        var rest = PriceOfAllLevels * Enhanced(rarity) - FirstPriceScale * scales.Sum();
        return Math.Round(FirstPriceScale + (level - 1) * rest / scales.Index().Sum(each => each.Index * each.Item), 4);
    }

    /// <summary>The level that a hero is expected to have when a piece reaches a level.</summary>
    public static int HeroLevelAt(Rarity rarity, int level)
    {
        var before = rarity == Rarity.Common ? 1 : LastBattle(rarity - 1);
        return (int)ProgressionCurve.HeroLevel(Math.Min(ProgressionCurve.LastBattle, before + (LastBattle(rarity) - before) * (double)level / MaxLevel(rarity)));
    }

    /// <summary>
    /// What all enhance levels add to the main stat. The rarities from Rare on last longer, so they start near the end of the one
    /// before and grow more: a lucky card does not skip a difficulty, and the arena finds an opponent for any power.
    /// </summary>
    private static double Enhanced(Rarity rarity) => rarity < Rarity.Rare ? 0.7 : 1.7;

    /// <summary>Attack that new pieces of a rarity add together.</summary>
    private static double Strength(Rarity rarity) =>
        ProgressionCurve.EquipmentAttack(LastBattle(rarity)) / (EnhanceScale(rarity, MaxLevel(rarity)) + EvolveScale(Evolutions(rarity)) - 1);

    /// <summary>Points that count as much as one of attack.</summary>
    private static double PointsOf(StatType stat) => stat == StatType.Hp ? ProgressionCurve.Health(1) / ProgressionCurve.Attack(1) : 1;
}
