namespace Vitrail.Tables;

/// <summary>
/// Everything that fights without being a hero. A hero as strong as the battle expects needs <c>HitsToKill</c> plain blows
/// to bring one down, and dies of <c>Hits</c> of its own.
/// </summary>
public static class MonsterCatalog
{
    private const double MaxGuardHits = 110;

    /// <summary>Health is carried from room to room in the Spire, so its guards hit less hard than the later bosses.</summary>
    private const double MinHitsOfGuard = 12;

    public static readonly MonsterSpec[] Enemies =
    [
        new(1100, "Soot Footman", HitsToKill: 8, Hits: 26, Speed: 2.8),
        new(1102, "Pane Guard", HitsToKill: 11, Hits: 17, Speed: 1.8) { Absorbed = 0.4, Weight = WeightLevel.Medium_3 },
        new(1111, "Turncoat", HitsToKill: 26, Hits: 21, Speed: 3) { Weight = WeightLevel.Medium_5 },
        new(4006, "Ember Hopper", HitsToKill: 6, Hits: 20, Speed: 3.2),
        new(4007, "Kiln Bat", HitsToKill: 4, Hits: 18, Speed: 4) { Flies = true },
        new(5003, "Brood Shell", HitsToKill: 11, Hits: 24, Speed: 1.4) { Absorbed = 0.5, Weight = WeightLevel.Medium_3 },
        new(5004, "Glass Leech", HitsToKill: 6, Hits: 11, Speed: 3) { MinLevel = 3 },
        new(5005, "Candle Sister", HitsToKill: 9, Hits: 28, Speed: 2) { Absorbed = 0.1 },
        new(5006, "Organ Mortar", HitsToKill: 13, Hits: 18, Speed: 1.8) { Weight = WeightLevel.Heavy },
        new(6008, "Echo", HitsToKill: 3, Hits: 20, Speed: 3.4),
        new(6011, "Lead Boar", HitsToKill: 15, Hits: 15, Speed: 2.8) { Absorbed = 0.4, Weight = WeightLevel.Medium_5 },
        new(7004, "White Drummer", HitsToKill: 13, Hits: 22, Speed: 1.8) { Weight = WeightLevel.Medium_3 },
        new(9000, "Rust Priest", HitsToKill: 13, Hits: 18, Speed: 2) { Weight = WeightLevel.Medium_3 },
    ];

    /// <summary>Earlier foes in the colours of a later quarter. Its spawners take them in place of the originals.</summary>
    public static readonly MonsterSpec[] Variants =
    [
        Variant(map: 5, 1100, "Brine Footman"),
        Variant(map: 5, 1102, "Reef Guard"),
        Variant(map: 5, 1111, "Tide Turncoat"),
        Variant(map: 5, 4006, "Puffer Hopper"),
        Variant(map: 5, 4007, "Belfry Bat"),
        Variant(map: 6, 1100, "Heather Footman"),
        Variant(map: 6, 1102, "Briar Guard"),
        Variant(map: 6, 1111, "Foxglove Turncoat"),
        Variant(map: 6, 4006, "Berry Hopper"),
        Variant(map: 6, 4007, "Dusk Bat"),
        Variant(map: 6, 5003, "Burr Shell"),
        Variant(map: 6, 5004, "Glass Leech") with { MinLevel = 5 },
        Variant(map: 6, 5005, "Mistletoe Sister"),
        Variant(map: 6, 5006, "Hollow Mortar"),
        Variant(map: 7, 1100, "Lapis Footman"),
        Variant(map: 7, 1102, "Onyx Guard"),
        Variant(map: 7, 1111, "Garnet Turncoat"),
        Variant(map: 7, 4006, "Emerald Hopper"),
        Variant(map: 7, 4007, "Malachite Bat"),
        Variant(map: 7, 5003, "Sapphire Shell"),
        Variant(map: 7, 5004, "Glass Leech") with { MinLevel = 7 },
        Variant(map: 7, 5005, "Jade Sister"),
        Variant(map: 7, 5006, "Amethyst Mortar"),
        Variant(map: 7, 6008, "Ruby Echo"),
        Variant(map: 7, 6011, "Obsidian Boar"),
    ];

    public static readonly MonsterSpec[] Hazards =
    [
        new(4005, "Steam Vent", HitsToKill: 15, Hits: 16),
        new(4008, "Slag Pool", HitsToKill: 15, Hits: 14),
        new(4009, "Brazier", HitsToKill: 8, Hits: 18),
        new(5007, "Storm Pole", HitsToKill: 12, Hits: 14),
        new(5008, "Old Font", HitsToKill: 10, Hits: 30),
        new(6009, "Bramble", HitsToKill: 8, Hits: 16),
        new(6010, "Leaded Door", HitsToKill: 14, Hits: 0),
    ];

    /// <summary>In the order in which they are met; the first nine also appear in the boss mode.</summary>
    public static readonly MonsterSpec[] Bosses =
    [
        new(40010, "The Foreman", HitsToKill: 170, Hits: 11, Speed: 2),
        new(40011, "Twin Bellows", HitsToKill: 180, Hits: 13.2, Speed: 1.6),
        new(40012, "The Glassblower", HitsToKill: 200, Hits: 18.6, Speed: 2.2),
        new(50010, "Mother Carp", HitsToKill: 200, Hits: 12.9, Speed: 2),
        new(50020, "The Needle", HitsToKill: 180, Hits: 12.8, Speed: 3) { Flies = true },
        new(50000, "The Leviathan", HitsToKill: 185, Hits: 13.9, Speed: 0),
        new(60010, "The Unframed", HitsToKill: 180, Hits: 14, Speed: 3.4),
        new(60020, "Thornking", HitsToKill: 200, Hits: 12.6, Speed: 1.8),
        new(60021, "The Gargoyle", HitsToKill: 200, Hits: 11.7, Speed: 1.6),
        new(70010, "The Archivist", HitsToKill: 200, Hits: 13.4, Speed: 2.4),
        new(70020, "The Choir", HitsToKill: 195, Hits: 16, Speed: 1.8),
        new(70030, "The Hand that Struck", HitsToKill: 240, Hits: 20, Speed: 2.6),
    ];

    /// <summary>Mother Carp's kin, who ends the first chapter of the Drowned Cloisters. She is a boss, but appears without an intro.</summary>
    public static readonly MonsterSpec PaleDaughter = new(50010, "The Pale Daughter", HitsToKill: 170, Hits: 9.7, Speed: 2) { Sub = 3 };

    /// <summary>Ends the first battle. It has no intro and dies like any foe, because the dash is taught as it appears.</summary>
    public static readonly MonsterSpec CrackedSaint = new(9101, "The Cracked Saint", HitsToKill: 40, Hits: 14, Speed: 2);

    /// <summary>
    /// The bosses as guards of the Spire, where they fight among other foes and so need no finishing move. The Leviathan
    /// doesn't climb stairs.
    /// </summary>
    public static readonly MonsterSpec[] Guards = [.. Bosses.Where(boss => boss.Speed > 0).Select(boss => boss with { Sub = 2, HitsToKill = Math.Min(boss.HitsToKill, MaxGuardHits), Hits = Math.Max(boss.Hits, MinHitsOfGuard) })];

    /// <summary>Nothing moves them, and their health has several bars.</summary>
    public static readonly MonsterSpec[] Giants = [.. Bosses, PaleDaughter, CrackedSaint, .. Guards];

    /// <summary>Drops and objects: runes of might, haste and mending, drops of light, the tower's chest.</summary>
    public static readonly MonsterSpec[] Things =
    [
        new(100, "Rune of Might", HitsToKill: 1, Hits: 0) { Falls = true },
        new(100, "Rune of Haste", HitsToKill: 1, Hits: 0) { Sub = 2, Falls = true },
        new(100, "Rune of Mending", HitsToKill: 1, Hits: 0) { Sub = 3, Falls = true },
        new(101, "Drop of Light", HitsToKill: 1, Hits: 0),
        new(7001, "Spire Chest", HitsToKill: 12, Hits: 0),
    ];

    /// <summary>They fight with their master's strength, so their own doesn't count.</summary>
    public static readonly MonsterSpec[] Pets =
    [
        new(201, "Tinling", HitsToKill: 1, Hits: 0, Speed: 6),
        new(201, "Cobble", HitsToKill: 1, Hits: 0, Speed: 6) { Sub = 2 },
        new(202, "Thimble", HitsToKill: 1, Hits: 0, Speed: 6) { Flies = true },
        new(202, "Quill", HitsToKill: 1, Hits: 0, Speed: 6) { Sub = 2 },
        new(203, "Wick", HitsToKill: 1, Hits: 0, Speed: 6) { Flies = true },
        new(203, "Murr", HitsToKill: 1, Hits: 0, Speed: 6) { Sub = 2, Flies = true },
        new(204, "Rusk", HitsToKill: 1, Hits: 0, Speed: 6.6),
        new(204, "Oriel", HitsToKill: 1, Hits: 0, Speed: 6.6) { Sub = 2, Flies = true },
    ];

    public static readonly MonsterSpec[] All = [.. Enemies, .. Variants, .. Hazards, .. Giants, .. Things, .. Pets];

    /// <summary>The creature as it appears on a map: its variant there, or else itself.</summary>
    public static MonsterSpec OnMap(MonsterSpec creature, int map) =>
        Array.Find(Variants, variant => variant.Group == creature.Group && variant.Sub == VariantSub(map)) ?? creature;

    private static int VariantSub(int map) => map - 3;

    private static MonsterSpec Variant(int map, int group, string name) => Enemies.Single(foe => foe.Group == group) with { Sub = VariantSub(map), Name = name };
}

/// <summary>One kind of creature. Its skills are in the <see cref="MoveList"/> of its group.</summary>
public sealed record MonsterSpec(int Group, string Name, double HitsToKill, double Hits, double Speed = 0)
{
    public int Sub { get; init; } = 1;

    /// <summary>The part of each blow that its defence absorbs, unless a skill weakens that. It has less health in return.</summary>
    public double Absorbed { get; init; } = 0.2;

    /// <summary>From Medium_3 on, light hits do not stagger it; from Medium_5 on it cannot be launched; from Heavy on only a blast moves it.</summary>
    public WeightLevel Weight { get; init; } = WeightLevel.Light;
    /// <summary>Lower levels of the adventure get this one's stats. Summoned creatures need it, because they always have level 1.</summary>
    public int MinLevel { get; init; } = 1;

    public bool Flies { get; init; }

    /// <summary>For something without speed that can appear in the air; otherwise it stays exactly where it is put.</summary>
    public bool Falls { get; init; }

    public string Id => $"{Group}_{Sub}";
}
