/*
 * Declares the archetypes, with their attacks and timings, from which TreeAssets builds the trees
 * of monsters, bosses, pets and heroes. The entries carry no group; TreeAssets sets it on a copy
 * just before it builds the tree. The factories at the end hold the attacks and settings that
 * several entries share. A Melee without a Distance stops at 0.55 to 0.95 of its shortest range,
 * leaving out Aid and attacks at close quarters, so a new short attack also draws it nearer: a
 * shortest range of 2 gives 1.1 to 1.9.
 */
namespace Vitrail.Battle.AI.Authoring;

/// <summary>How each character group fights. Attacks are listed by priority, so those with long cooldowns come first.</summary>
public static class TreeCatalog
{
    /// <summary>Beyond a range of 6.4, a foe would attack from outside the picture.</summary>
    public static readonly Dictionary<int, Archetype> Monsters = new()
    {
        [1100] = new Melee(new Combo(Range: 1.9f, Cooldown: 2.2f)) { Pause = new(0.4f, 1.2f) }, // Soot Footman
        [1102] = new Melee(new ShieldCast("Skill1", 3.2f, 6) { FirstAfter = 2 }, new Combo(2.2f, 2.6f)) { TurnDelay = new(1, 1.4f) }, // Pane Guard
        [1111] = new Melee(new Cast("Swap1_2", 5, 7), new Cast("Swap1_3", 2.6f, 8), new Cast("Swap1_1", 2.4f, 5), new Combo(1.5f, 4)) { Pause = new(0.5f, 1.2f) }, // Turncoat
        [4006] = new Melee(new Cast("Skill1", 4, 3) { MinRange = 2.2f }, new Cast("Skill1_2", 2.2f, 3)) { Pause = new(0.4f, 1.2f) }, // Ember Hopper
        [4007] = new Flyer(new Cast("Skill1", 5.5f, 4) { MinRange = 2 }) { Altitude = new(1.8f, 2.4f), Radius = 4.5f, HoverSeconds = new(1.2f, 2) }, // Kiln Bat
        [5003] = new Melee(new Combo(1.9f, 3)) { TurnDelay = new(0.5f, 0.9f) }, // Brood Shell
        [5004] = new Melee(new Cast("Skill2", 1.4f, 10) { FirstAfter = 3 }, new Cast("Skill1", 3, 3.5f)) { Pause = new(0.5f, 1.3f), Distance = new(1, 2.6f) }, // Glass Leech
        [5005] = new Support(new Aid("Skill2", 6, 7) { FirstAfter = 2.5f, MaxHealth = 0.85f }, new Cast("Skill1", 6.4f, 4.5f)), // Candle Sister
        [5006] = new Melee(new Cast("Skill2", 6.4f, 9) { MinRange = 2.5f, FirstAfter = 4 }, new Cast("Skill1", 6.4f, 4) { MinRange = 2.5f }, new Cast("Skill1_2", 2.5f, 5)) { Distance = new(5, 6.2f) }, // Organ Mortar
        [6008] = new Melee(new Cast("Skill3", 6, 6) { MinRange = 2 }, new Combo(1.9f, 2)) { Pause = new(0.4f, 1.1f) }, // Echo
        [6011] = new Melee(new Cast("Skill1", 6.4f, 6) { MinRange = 2.5f }, new Combo(2.1f, 3)) { TurnDelay = new(0.6f, 0.9f) }, // Lead Boar
        [7004] = new Support(new Aid("Skill2", 8, 6) { For = 1100 }, new Combo(2, 3)), // White Drummer leads the footmen
        [9000] = new Ranged(new Cast("Skill1", 3.2f, 5), new Combo(6.4f, 3.5f)) { Distance = new(4, 6.2f) }, // Rust Priest

        [4005] = Hazard(new Cast("Skill1", 7, 4.5f)), // Steam Vent
        [4008] = Hazard(new Cast("Skill1", 2.2f, 4.5f)), // Slag Pool
        [4009] = Hazard(new Cast("Skill1", 5, 4.5f)), // Brazier
        [5007] = Hazard(new Cast("Skill2", 8, 5)), // Storm Pole
        [5008] = Hazard(new Cast("Skill1", 5, 5.5f)), // Old Font
        [6009] = Hazard(new Cast("Skill1", 2.5f, 3.5f)), // Bramble
        [100] = Hazard(), // Runes work through their passive skill.
    };

    /// <summary>
    /// TreeAssets also looks up each guard's group here, so a guard without an entry makes the
    /// generation throw. Growing returns two casts, hence the spread: "Skill2" of 40010 becomes
    /// "40010_Skill2_1" in phase 1 and "40010_Skill2_2" in phase 2, with the same range, cooldown
    /// and first delay. ThrowOff doesn't count for the stopping distance, but PushBack does: its
    /// range of 2 would bring 40011 to between 1.1 and 1.9, which its own Distance of 1.9 to 3.3
    /// prevents. A `with` after Late or ThrowOff changes that one cast only.
    /// </summary>
    public static readonly Dictionary<int, Archetype> Bosses = new()
    {
        // The Foreman
        [40010] = new Melee([
            ThrowOff() with { Cooldown = 1.6f }, Late("Skill4", 7.5f, 13), .. Growing(new("Skill2", 8, 11) { FirstAfter = 7 }), new Cast("Skill3", 4.5f, 15) { FirstAfter = 12 },
            new Cast("Skill1", 9, 12) { FirstAfter = 16 }, new Combo(3.8f, 3.5f),
        ]) { Pause = new(0.6f, 1.3f), TurnDelay = new(0.5f, 0.8f) }.AsBoss(),
        // Twin Bellows
        [40011] = new Melee([
            ThrowOff(), PushBack(2, 7), new Cast("Skill1", 5, 16) { FirstAfter = 12 }, .. Growing(new("Skill2", 7, 8) { FirstAfter = 4 }), .. Growing(new("Skill3", 11, 7) { MinRange = 2.4f }),
            new Combo(3.5f, 3.5f),
        ]) { Pause = new(0.5f, 1.1f), Distance = new(1.9f, 3.3f) }.AsBoss(),
        // The Glassblower
        [40012] = new Melee([
            ThrowOff() with { Cooldown = 3.5f }, PushBack(1.6f, 6), Late("Skill4", 9, 9), new Cast("Skill3", 6.5f, 15) { FirstAfter = 12 }, new Cast("Skill1", 11, 5) { MinRange = 3.5f },
            .. Growing(new("Skill2", 7, 9) { FirstAfter = 5 }), new Cast("Skill5", 3, 8) { FirstAfter = 8 }, new Combo(3.5f, 3.5f),
        ]) { Pause = new(0.4f, 0.9f), TurnDelay = new(0.3f, 0.6f), Distance = new(5, 6.5f) }.AsBoss(),
        // Mother Carp
        [50010] = new Melee([
            ThrowOff(), new Cast("Skill4", 6.5f, 15) { FirstAfter = 13 }, new Cast("Skill1", 9, 11) { FirstAfter = 8 }, .. Growing(new("Skill3", 7, 9) { MinRange = 1.8f, FirstAfter = 5 }),
            .. Growing(new("Skill2", 8, 16) { MinRange = 2, FirstAfter = 3 }), new Combo(3.6f, 3.2f),
        ]) { Pause = new(0.5f, 1.1f), TurnDelay = new(0.4f, 0.7f) }.AsBoss(),
        // The Needle
        [50020] = new Flyer([
            ThrowOff(), new Cast("Skill2", 7.5f, 15) { MinRange = 1.8f, FirstAfter = 12 }, .. Growing(new("Skill1", 12, 12) { FirstAfter = 6 }), Late("Skill4", 6, 9), new Cast("Skill3", 8, 7) { MinRange = 1.8f }, new Combo(3.8f, 3.5f),
        ]) { Altitude = new(0.2f, 0.6f), Radius = 4, HoverSeconds = new(2.5f, 3.5f), Pause = new(0.6f, 1.2f) }.AsBoss(),
        // The Leviathan
        [50000] = (Rooted([
            ThrowOff() with { Range = 1, Cooldown = 1.8f }, new Cast("Skill3", 4, 12) { FirstAfter = 9 }, new Cast("Skill7", 40, 19) { FirstAfter = 20 }, .. Growing(new("Skill4", 40, 12) { MinRange = 1.8f, FirstAfter = 8 }),
            new Cast("Skill1", 4.8f, 5), .. Growing(new("Skill2", 10, 6) { FirstAfter = 4 }),
        ]) with { Pause = new(0.3f, 0.8f) }).AsBoss(),
        // The Unframed
        [60010] = new Melee([
            ThrowOff(), Late("Skill4", 4, 17), .. Growing(new("Skill6", 9, 13) { MinRange = 1.8f, FirstAfter = 11 }), new Cast("Swap1_1", 8, 11) { FirstAfter = 3 }, new ShieldCast("Skill2", 4, 15) { MinRange = 1.5f, FirstAfter = 15 },
            new Cast("Swap1_3", 3.2f, 14) { FirstAfter = 20 }, new Cast("Swap1_2", 3.2f, 12) { MinRange = 1.3f, FirstAfter = 7 }, new Combo(3.6f, 3.5f),
        ]) { Pause = new(0.5f, 1.1f), TurnDelay = new(0.3f, 0.6f) }.AsBoss(),
        // Thornking
        [60020] = new Melee([
            ThrowOff(), new Cast("Skill2", 4, 16) { FirstAfter = 13 }, Late("Skill4", 11, 9) with { MinRange = 2 }, .. Growing(new("Skill1", 8.5f, 8) { FirstAfter = 4 }),
            new Cast("Skill3", 9.5f, 10) { MinRange = 1.8f, FirstAfter = 8 }, new Combo(3.9f, 3.5f),
        ]) { Pause = new(0.5f, 1.1f), TurnDelay = new(0.5f, 0.8f) }.AsBoss(),
        // The Gargoyle
        [60021] = new Melee([
            ThrowOff(), Late("Skill2", 8, 14), new Cast("Skill3", 9.5f, 12) { MinRange = 1.8f, FirstAfter = 5 }, new Cast("Skill1", 3.8f, 13) { FirstAfter = 10 },
            new Cast("Skill4", 11, 10) { MinRange = 2, FirstAfter = 14 }, new Combo(3.7f, 3.5f),
        ]) { Pause = new(0.5f, 1.1f), TurnDelay = new(0.5f, 0.8f) }.AsBoss(),
        // The Archivist
        [70010] = new Melee([
            ThrowOff() with { Cooldown = 5 }, PushBack(2.4f, 9), Late("Skill4", 5.5f, 11) with { MinRange = 1.8f }, .. Growing(new("Skill5", 9, 16) { MinRange = 1.8f, FirstAfter = 14 }), new Cast("Skill2", 7.5f, 9) { MinRange = 2.5f, FirstAfter = 3 },
            new Cast("Skill3", 8, 9) { MinRange = 2, FirstAfter = 7 }, new Cast("Skill1", 7, 7) { MinRange = 2 }, new Cast("Skill6", 3, 6) { FirstAfter = 6 }, new Combo(3.5f, 3.5f),
        ]) { Pause = new(0.4f, 0.9f), TurnDelay = new(0.4f, 0.7f), Distance = new(4.5f, 6) }.AsBoss(),
        // The Choir
        [70020] = new Melee(
            ThrowOff() with { Cooldown = 4.5f }, PushBack(1.7f, 8), Late("Skill5", 7.5f, 12) with { MinRange = 1.8f }, new Cast("Skill4", 4.5f, 16) { FirstAfter = 14 }, new Cast("Skill3", 8, 9) { MinRange = 1.8f, FirstAfter = 7 },
            new Cast("Skill2", 7.5f, 7) { MinRange = 1.8f, FirstAfter = 4 }, new Cast("Skill1", 7.5f, 6), new Combo(3.2f, 4)
        ) { Pause = new(0.4f, 1), TurnDelay = new(0.4f, 0.7f), Distance = new(3.5f, 5) }.AsBoss(),
        // The Hand that Struck
        [70030] = new Melee([
            ThrowOff(), Late("Skill4", 12, 20), .. Growing(new("Skill3", 14, 13) { FirstAfter = 9 }), new Cast("Skill1", 9, 10) { FirstAfter = 5 },
            new Cast("Skill2", 8, 7), new Combo(3.5f, 3),
        ]) { Pause = new(0.4f, 0.9f), TurnDelay = new(0.3f, 0.6f) }.AsBoss(),
        // The Cracked Saint
        [9101] = new Melee(Late("Skill2", 3, 9), new Cast("Skill1", 8, 7) { FirstAfter = 5 }, new Combo(3.5f, 3)) { Pause = new(0.7f, 1.3f), TurnDelay = new(0.5f, 0.8f) }.WithSecondPhase(),
    };

    /// <summary>
    /// The keys are pet ids, not groups, and TreeAssets looks up every pet of the catalogue here,
    /// so a missing id throws. The kind repeats the number after the underscore and picks the level
    /// of Skill1. A walking pet stops by the shorter of its two ranges: for 201_1 that is 1.6, so
    /// it halts between 0.88 and 1.52, while 202_2 goes up to between 1.65 and 2.85 for its strike,
    /// although its combo reaches 6.
    /// </summary>
    public static readonly Dictionary<string, Archetype> Pets = new()
    {
        ["201_1"] = new Pet(PetAttacks(kind: 1, strikeRange: 3.5f, range: 1.6f)), // Tinling
        ["201_2"] = new Pet(PetAttacks(kind: 2, strikeRange: 3, range: 1.6f)), // Cobble
        ["202_1"] = new FlyingPet(PetAttacks(kind: 1, strikeRange: 6, range: 6)), // Thimble
        ["202_2"] = new Pet(PetAttacks(kind: 2, strikeRange: 3, range: 6)), // Quill
        ["203_1"] = new FlyingPet(PetAttacks(kind: 1, strikeRange: 3.5f, range: 5.5f)), // Wick
        ["203_2"] = new FlyingPet(PetAttacks(kind: 2, strikeRange: 5.5f, range: 5.5f)), // Murr
        ["204_1"] = new Pet(PetAttacks(kind: 1, strikeRange: 5.5f, range: 1.7f)), // Rusk
        ["204_2"] = new FlyingPet(PetAttacks(kind: 2, strikeRange: 3.2f, range: 1.7f)), // Oriel
    };

    /// <summary>
    /// The key serves both as the group and as the number from which ShowAITag makes the tag. The
    /// skill range holds for all four slots and decides what bridges the gap to the target: with
    /// 3.5, only the dash can begin between 3.5 and 5 units, whereas with 7 the skills begin from
    /// further away than the dash does.
    /// </summary>
    public static readonly Dictionary<int, Archetype> Heroes = new()
    {
        [1] = Opponent(skillRange: 3.5f), // Davoziv
        [2] = Opponent(skillRange: 3.5f) with { Pause = new(0.2f, 0.6f) }, // Durud
        [3] = Opponent(skillRange: 7) with { Pause = new(0.2f, 0.6f) }, // Zoriv
        [4] = Opponent(skillRange: 5), // Morvak
        [5] = Opponent(skillRange: 3.5f) with { Pause = new(0.2f, 0.6f) }, // Dazave
    };

    /// <summary>A boss's attack of the second phase.</summary>
    private static Cast Late(string skill, float range, float cooldown) => new(skill, range, cooldown) { Phase = AIPhase.Phase2 };

    /// <summary>For a hero who stands inside the boss, or keeps dashing through it.</summary>
    private static Cast ThrowOff() => new("Skill8", 0.7f, 2.5f) { AtCloseQuarters = true, FirstAfter = 3 };

    /// <summary>The same for a hero who stays right before a boss whose other attacks are meant for distance.</summary>
    private static Cast PushBack(float range, float cooldown) => new("Skill8", range, cooldown) { FirstAfter = 6 };

    /// <summary>An attack that level 2 of the same skill replaces in the second phase.</summary>
    private static Cast[] Growing(Cast first) => [first with { Phase = AIPhase.Phase1 }, first with { Name = $"{first.Name}_2", Phase = AIPhase.Phase2 }];

    /// <summary>
    /// Without turning, Moves is empty and the attacks drop their check for a target in front, so
    /// one behind is hit as well. The heights make each attack's box 20 units tall, from 10 below
    /// the creature's feet to 10 above. The result is a Turret, so that callers can still change it
    /// using `with`.
    /// </summary>
    private static Turret Rooted(params Attack[] attacks) => new(attacks) { Turns = false, Heights = new(-10, 10) };

    /// <summary>
    /// RestsAlone puts a condition before the attacks: an ally has to be within 20 units. The list
    /// of attacks may be empty, as for group 100, because a Turret never works out a stopping
    /// distance. A Melee without a Distance would throw there, since it takes the minimum of its
    /// ranges.
    /// </summary>
    private static Turret Hazard(params Attack[] attacks) => Rooted(attacks) with { RestsAlone = true };

    /// <summary>
    /// The strike comes first, so that the combo, ready again after 0.9 to 1.17 seconds, doesn't
    /// take its place. The kind is written into the name as the level, so kind 2 gives "Skill1_2"
    /// and no "_1" is added to it.
    /// </summary>
    private static Attack[] PetAttacks(int kind, float strikeRange, float range) => [new Cast($"Skill1_{kind}", strikeRange, Tables.PetTables.StrikeCooldown), new Combo(range, Cooldown: 0.9f)];

    /// <summary>The skills' own cooldowns and costs apply as well.</summary>
    private static Duellist Opponent(float skillRange)
    {
        // One record serves as an attack of its own and as the dash's follow-up, which works
        // because Perform makes new nodes at each call. After a dash only Perform is used, not
        // Conditions, but every tap checks the reach itself, with 0.8 added: 2.9, 3.8 and 3.4
        // units for the three styles.
        var combo = new WeaponCombo(2.1f, 3, 2.6f, Cooldown: 0.3f);
        // Slots run from 4 down to 1 for priority, while their first use comes in the opposite
        // order: slot 1 after 2 seconds, slot 4 after 8. From then on, the highest slot that is
        // ready and castable goes first. The dash covers targets from 2.6 to 5 units away and
        // stands before the combo, so it wins where the two overlap, as between 2.6 and 3 for the
        // style that reaches 3. The combo comes last because its cooldown of 0.3 seconds would
        // otherwise leave little room for the rest.
        return new([.. new[] { 4, 3, 2, 1 }.Select(slot => new WeaponSlot(slot, skillRange, 9) { FirstAfter = 2 * slot }), new DashIn(Range: 5, Cooldown: 4, combo) { MinRange = 2.6f }, combo]);
    }
}
