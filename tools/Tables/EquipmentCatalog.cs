namespace Vitrail.Tables;

/// <summary>
/// Everything that heroes wear. The looks of a slot share their hundreds, weapons from 101 on; of armour and jewellery
/// the first is plain and the others belong to the five sets.
/// </summary>
public static class EquipmentCatalog
{
    public static readonly EquipmentType[] Slots = Enum.GetValues<EquipmentType>();
    public static readonly Rarity[] Rarities = Enum.GetValues<Rarity>();

    /// <summary>In the order of their numbers, from 1 on.</summary>
    public static readonly string[] Sets = ["Sunforged", "Tidewoven", "Leadbark", "Nightglass", "Whitefire"];
    public static readonly string[] Wings = ["Moth", "Raven", "Pane", "Ember", "Rose"];

    /// <summary>Named weapons, one for each style, with a variant for each hero.</summary>
    public static readonly string[] NamedWeapons = ["Afterglow", "Evensong", "Firstlight"];

    private static readonly EquipmentType[] SlotsOfSets = [EquipmentType.Helmet, EquipmentType.ChestArmor, EquipmentType.Pant, EquipmentType.Amulet, EquipmentType.Ring];

    /// <summary>No hero starts with an amulet, so there is no plain one.</summary>
    private static readonly EquipmentType[] PlainSlots = [EquipmentType.Helmet, EquipmentType.ChestArmor, EquipmentType.Pant, EquipmentType.Ring];

    /// <summary>The knight's weapon in the prologue; the first tutorial refers to it by id.</summary>
    public const int WeaponOfFirstNight = 120;

    /// <summary>Lent in the trial battles of heroes and costumes, whose code refers to them by id.</summary>
    private static readonly (int Id, int Style)[] TrialWeapons = [(107, 1), (110, 1), (111, 2), (112, 3), (113, 1)];
    private const int TrialPants = 410;

    public static readonly EquipmentVisual[] Looks =
    [
        .. from style in Enumerable.Range(1, 3) select new EquipmentVisual(EquipmentType.Weapon, 100 + style) { Style = style },
        .. from style in Enumerable.Range(1, 3) select new EquipmentVisual(EquipmentType.Weapon, 103 + style) { Style = style, Named = style },
        new(EquipmentType.Weapon, WeaponOfFirstNight) { Style = 1, Named = 1, IsLent = true },
        .. from slot in PlainSlots select new EquipmentVisual(slot, Plain(slot)),
        .. from slot in SlotsOfSets from set in Enumerable.Range(1, Sets.Length) select new EquipmentVisual(slot, OfSet(slot, set)) { Set = set },
        .. from weapon in TrialWeapons select new EquipmentVisual(EquipmentType.Weapon, weapon.Id) { Style = weapon.Style, Named = weapon.Style, IsLent = true },
        new(EquipmentType.Pant, TrialPants) { Set = 1, IsLent = true },
        .. from wing in Enumerable.Range(1, Wings.Length) select new EquipmentVisual(EquipmentType.Wing, 700 + wing) { Wing = wing },
    ];

    public static int Plain(EquipmentType slot) => 100 * ((int)slot + 1) + 1;

    public static int OfSet(EquipmentType slot, int set) => Plain(slot) + set;

    public static IEnumerable<EquipmentVisual> Of(EquipmentType slot) => Looks.Where(look => look.Slot == slot);
}

/// <summary>One look of one slot; 0 means none.</summary>
public sealed record EquipmentVisual(EquipmentType Slot, int Id)
{
    private readonly int style;

    public int Set { get; init; }
    public int Wing { get; init; }
    public int Named { get; init; }
    public int Style { init => style = value; }

    /// <summary>It cannot be found or kept.</summary>
    public bool IsLent { get; init; }
    public bool IsPlain => Set + Wing + Named + style == 0;

    /// <summary>The two heroes whose basic weapon of the first style is 102 have the first two the other way round, and Durud the last two named ones.</summary>
    public int StyleOf(Hero hero) => (Id, hero.Name) switch
    {
        (101, "Durud" or "Zoriv") => 2,
        (102, "Durud" or "Zoriv") => 1,
        (105, "Durud") => 3,
        (106, "Durud") => 2,
        _ => style,
    };
}
