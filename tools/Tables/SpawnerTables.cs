/*
 * Holds the line-up of each battle as compact text and turns it into named spawner tables.
 * Generate passes each SpawnerLine to a SpawnerBuilder, which splits the text into stages, waves
 * and creatures and works out positions, triggers and levels from the line's numbers. PlaceOf and
 * NodesOf read the same lines for callers that need a node's place or a map's sequence; both leave
 * out lines with a suffix, and PlaceOf throws when no line matches. The order of the lines
 * therefore matters, as does the first line, which is also written under a second name.
 */
namespace Vitrail.Tables;

/// <summary>
/// Who appears in each battle. In a line, "|" separates stages, "," the waves of a stage and "+" the creatures of a wave.
/// A creature is the last word of its name in <see cref="MonsterCatalog"/>, after a count unless there is only one.
/// A map that has a variant of the creature gets the variant.
/// Hazards go into the first wave of their stage, a door before the others; a boss gets the last wave to itself.
/// A mortar's volley outlives it, so one that fell last before a gate would hold the hero up.
/// </summary>
public sealed class SpawnerTables : ITableGenerator
{
    /// <summary>
    /// Stages are 16 units long and start at HeroX. "KilnStreet" of node 4-1 has three, at 0, 16
    /// and 32, with gates at the last two; its RunUp of -4 puts the hero at 4, so the first Footman
    /// at 9.5 is already within the 7 units that release it. In an opening wave, "2 Footman +
    /// Hopper" stands at 9.5, 10.8 and 12.1 from the stage's start. A creature's word must match
    /// the last word of exactly one known name. Two lines for the same node need different
    /// suffixes, or their tables get the same name. Keep node 4-1 first and each map's nodes in
    /// order.
    /// </summary>
    private static readonly SpawnerLine[] Lines =
    [
        new(4, 1, "KilnStreet", HeroX: 0, "Footman, 2 Footman, Hopper | 2 Footman + Hopper, 3 Hopper, 4 Footman | 3 Hopper, 3 Footman + Hopper, 2 Footman + 3 Hopper, 3 Footman + 2 Hopper") { RunUp = -4 },
        new(4, 2, "PottersRow", HeroX: 0, "2 Footman + Hopper, 4 Hopper, Guard | Guard + 2 Footman, 2 Guard, 4 Hopper | 3 Footman + 2 Hopper, 2 Guard + Footman, 2 Footman + 3 Hopper"),
        new(4, 3, "QuenchCanal", HeroX: 0, "3 Hopper, 3 Footman, 2 Guard | Vent + 2 Footman, 4 Hopper, Guard + 2 Footman | Vent + 3 Hopper, 2 Guard + 2 Footman, 2 Footman + 3 Hopper"),
        new(4, 4, "CinderYard", HeroX: 0, "Bat, 2 Guard, 3 Bat | 3 Footman + Bat, 4 Hopper, 2 Guard + Hopper | 4 Bat, 2 Footman + 3 Hopper, 2 Guard + Hopper, 3 Hopper + 2 Bat"),
        new(4, 5, "ChimneyTops", HeroX: 0, "Brazier + 3 Hopper, 4 Bat, 2 Guard | Vent + 4 Hopper, 3 Footman + Bat, 2 Guard + Hopper | Brazier + 3 Footman, 4 Footman + Hopper, 3 Hopper + 2 Bat"),
        new(4, 6, "KilnStreet", HeroX: 16, "3 Hopper, Guard + 2 Hopper | Vent + 3 Footman, 2 Bat + 2 Footman | Foreman"),
        new(4, 6, "KilnStreet", HeroX: 16, "3 Hopper, Guard + 2 Hopper | Vent + 3 Footman, 2 Bat + 2 Footman | Glassblower") { Suffix = "Hard" },
        new(4, 7, "QuenchCanal", HeroX: 16, "3 Bat + 2 Hopper, 2 Guard + Footman, 4 Hopper | Pool + 3 Hopper, 2 Guard + 2 Hopper, 3 Footman + Bat | Pool + 3 Footman, 4 Bat, 3 Guard"),
        new(4, 8, "PottersRow", HeroX: 16, "3 Guard, 4 Footman, 2 Guard + 2 Bat | Turncoat, 5 Bat, 2 Guard + 2 Footman | 3 Guard, Turncoat, 4 Footman + 2 Bat"),
        new(4, 9, "CinderYard", HeroX: 16, "Brazier + 2 Guard, 4 Bat + Hopper, 4 Hopper | Brazier + 3 Hopper, 2 Guard + 2 Hopper, 4 Footman | 2 Brazier + 3 Footman, 3 Hopper + 2 Bat, 2 Guard + 2 Footman"),
        new(4, 10, "ChimneyTops", HeroX: 16, "Vent + 3 Bat, 2 Guard + Footman, 4 Footman | Brazier + 2 Guard, 5 Bat, 2 Guard + 2 Bat | Vent + Brazier + 3 Footman, Guard + 3 Footman, 3 Guard"),
        new(4, 11, "Glassworks", HeroX: 0, "Pool + 2 Guard, 4 Hopper, 3 Footman + 2 Hopper | Pool + 3 Hopper, Turncoat + 2 Footman, 2 Guard + Hopper | Pool + 3 Footman, 4 Hopper + Bat, 3 Guard"),
        new(4, 12, "CoolingHall", HeroX: 0, "Vent + 2 Guard, 3 Hopper + 2 Bat, 4 Footman | Brazier + 4 Hopper, 2 Guard + 2 Bat, 5 Bat | Pool + Vent + 3 Hopper, 3 Footman + Bat, 2 Guard + 2 Hopper"),
        new(4, 13, "MoltenRun", HeroX: 16, "Brazier + Guard, 3 Hopper | 3 Bat, 2 Footman | Bellows"),
        new(4, 14, "SandPits", HeroX: 0, "3 Footman + Hopper, 4 Hopper, 2 Guard + Footman | Turncoat + 2 Hopper, 4 Bat, 4 Footman | 4 Hopper, Turncoat + 2 Hopper, 2 Guard + 2 Hopper"),
        new(4, 15, "ColdKilns", HeroX: 0, "Pool + 3 Hopper, 4 Bat, 3 Hopper + 2 Bat, 2 Guard + Bat | Vent + 4 Hopper, 5 Bat, 3 Footman + 2 Hopper, 3 Guard + 2 Bat | Pool + 4 Bat, 3 Hopper + 3 Bat, Turncoat + 2 Bat, 2 Guard + 3 Hopper"),
        new(4, 16, "CoolingHall", HeroX: 16, "Brazier + 2 Guard, 4 Footman | 3 Guard, Turncoat + Guard, 2 Guard + 2 Footman | 2 Brazier + 3 Guard, Turncoat + 2 Guard"),
        new(4, 17, "MoltenRun", HeroX: 0, "Vent + 4 Footman, 6 Hopper, 3 Footman + 4 Hopper | 2 Vent + Turncoat, 4 Footman + 4 Hopper, 3 Footman + 5 Bat | Vent + 5 Hopper, 6 Bat + 2 Hopper, 8 Footman"),
        new(4, 18, "ColdKilns", HeroX: 16, "Pool + Turncoat, 3 Bat + 2 Hopper, 2 Guard + Hopper | Brazier + 3 Hopper, Turncoat + 2 Bat, 2 Guard + 2 Hopper | Pool + 2 Hopper + Guard, 2 Turncoat"),
        new(4, 19, "SandPits", HeroX: 16, "Vent + Brazier + 4 Bat, 2 Guard + 2 Hopper, 4 Footman + Hopper | Pool + 2 Guard, Turncoat + 2 Hopper, 3 Bat + 2 Footman | Brazier + Vent + Turncoat, Turncoat + Guard + 2 Hopper"),
        new(4, 20, "Glassworks", HeroX: 16, "Pool + 2 Guard, 2 Hopper | Turncoat | Glassblower"),
        new(4, 20, "Glassworks", HeroX: 16, "Pool + 2 Guard, 2 Hopper | Turncoat | Foreman") { Suffix = "Hard" },

        new(5, 1, "LowTide", HeroX: 0, "3 Hopper, 2 Guard + Hopper, 4 Footman | Shell, 4 Hopper, Shell + 2 Footman | 3 Bat + Hopper, 2 Shell, 2 Guard + 3 Footman"),
        new(5, 2, "BellFlats", HeroX: 0, "Shell + 2 Hopper, 4 Bat + Hopper, 4 Footman | 2 Guard, 2 Shell + Bat, 3 Hopper + 2 Bat | Shell + Guard, 4 Footman + Bat, 2 Shell + 2 Hopper"),
        new(5, 3, "Breakwater", HeroX: 0, "Mortar, Mortar + 2 Hopper, 4 Hopper | Guard + Mortar, 3 Bat + 2 Hopper, 4 Footman | Shell + 2 Footman, 2 Mortar + Guard, 3 Guard + Hopper"),
        new(5, 4, "GreenGarth", HeroX: 0, "2 Guard + Mortar, 2 Shell, 4 Bat | Turncoat, 3 Hopper + Mortar, 4 Hopper | Guard + Shell + Mortar, 5 Hopper, 2 Guard + 3 Bat"),
        new(5, 5, "LanternQuay", HeroX: 0, "Sister, 3 Footman + Sister, 4 Bat | 2 Guard + Sister, 5 Bat, Shell + 2 Footman | 2 Footman + Mortar, Turncoat + Sister, 3 Guard"),
        new(5, 6, "BellFlats", HeroX: 16, "Shell + Hopper + Sister, 3 Bat + Mortar, 4 Footman | Guard + 2 Mortar, 2 Shell + Sister | 4 Hopper + Bat, Guard + Shell + Mortar + Sister"),
        new(5, 7, "LowTide", HeroX: 16, "2 Hopper + Mortar, Shell + 2 Bat | Guard + Sister | Carp"),
        new(5, 8, "Breakwater", HeroX: 16, "Pole + 3 Hopper, 4 Footman, 2 Guard | Pole + Shell + Bat, 4 Bat + Hopper, 3 Footman + Hopper | Pole + 2 Guard + Sister, 5 Bat, 2 Shell + Hopper"),
        new(5, 9, "GreenGarth", HeroX: 16, "2 Guard + Mortar, 2 Shell + Bat, 5 Bat | Pole + Turncoat, 4 Footman + Sister | Pole + Guard + 2 Mortar, 3 Guard, Shell + 3 Bat"),
        new(5, 10, "LanternQuay", HeroX: 16, "Pole + 3 Bat, Shell + 2 Hopper | Guard + Mortar, 3 Footman + Sister | Daughter"),
        new(5, 11, "SunkenChoir", HeroX: 0, "Font + 3 Hopper, 4 Footman, Shell + 2 Bat | Font + 2 Guard, 4 Hopper + Sister, 5 Bat | Font + Shell + Mortar, 4 Footman, 3 Guard + Bat"),
        new(5, 12, "SeaWindows", HeroX: 0, "Pole + 3 Bat, 2 Shell, 3 Guard | Font + 2 Bat + Mortar, Turncoat + Guard | 2 Guard + 2 Sister, 4 Footman + Mortar"),
        new(5, 13, "OrganLoft", HeroX: 0, "Pole + 2 Bat, 3 Hopper + Bat, 5 Hopper | Pole + 3 Hopper, 4 Bat, 2 Hopper + Mortar, 4 Hopper | 2 Pole + 2 Bat, 3 Hopper + 2 Bat, 3 Hopper + Mortar, 5 Bat + Sister"),
        new(5, 14, "MoonBelfry", HeroX: 16, "Pole + 2 Footman + Mortar, 3 Bat | Guard + Shell + Sister | Needle"),
        new(5, 15, "FrozenLagoon", HeroX: 0, "2 Shell, 3 Shell, 4 Hopper | Font + Shell + 2 Hopper, 2 Shell + Sister | 2 Guard + Shell, 4 Hopper + 2 Bat, 2 Shell + Mortar"),
        new(5, 16, "OrganLoft", HeroX: 16, "Guard + 2 Mortar, 5 Hopper, 5 Bat | Pole + 2 Guard + 2 Mortar, 3 Footman + 2 Bat | Font + 3 Hopper, 3 Footman + Sister, 2 Bat + 3 Mortar"),
        new(5, 17, "SeaWindows", HeroX: 16, "Font + Turncoat + Sister, 3 Guard | 2 Guard + 2 Sister, 6 Bat, Shell + 3 Bat | Pole + 4 Footman + Sister, 2 Turncoat"),
        new(5, 18, "MoonBelfry", HeroX: 0, "Pole + 4 Footman, 5 Hopper + Sister, 6 Bat | 2 Font + 3 Hopper, 5 Footman + Mortar, 2 Shell | Pole + 3 Bat + Guard, 3 Hopper + 4 Bat, 7 Footman + Sister"),
        new(5, 19, "FrozenLagoon", HeroX: 16, "Font + Guard + Shell + Mortar, 3 Hopper + 4 Bat | Pole + Turncoat + Sister, 2 Shell + 2 Bat | Font + Pole + 2 Guard + Mortar, Turncoat + Shell + Mortar + Sister"),

        // The place ends where a chapel does and the last stage lies there, because the Leviathan's skills name world positions.
        new(5, 20, "SunkenApse", HeroX: -30, "Font + Guard + Mortar, Shell + 2 Bat | Turncoat + Sister | Leviathan"),

        new(6, 1, "UnderTheBoughs", HeroX: 0, "2 Guard + Hopper, 3 Bat + 2 Hopper, 4 Footman | Boar, 4 Hopper, Boar + 2 Footman | 3 Bat + 2 Hopper, Shell + Guard, Boar + 3 Footman"),
        new(6, 2, "RainFord", HeroX: 0, "Boar + Hopper, 4 Bat + Hopper, 3 Footman + Sister | 2 Guard + Mortar, Boar + 3 Bat, 4 Hopper | Shell + 2 Hopper, 4 Footman, 2 Boar + Bat"),
        new(6, 3, "HighBranches", HeroX: 0, "Bramble + 3 Hopper, 4 Footman, 2 Guard | Bramble + Boar, 4 Bat, 4 Hopper | 2 Bramble + 3 Footman, Shell + Mortar, Boar + Guard + 2 Hopper"),
        new(6, 4, "MushroomHollow", HeroX: 0, "Bramble + Shell + Bat, 3 Hopper + Mortar, 3 Guard | Turncoat + Sister, 2 Boar | Bramble + 2 Guard + Bat, 5 Hopper, Boar + 3 Bat"),
        new(6, 5, "MistyRide", HeroX: 0, "2 Echo, 4 Hopper, 3 Echo + Bat | 2 Guard + 2 Hopper, 3 Echo + Guard, 4 Footman | Boar + 2 Hopper, 4 Bat, 3 Echo + 2 Footman"),
        new(6, 6, "RainFord", HeroX: 16, "Bramble + 3 Echo, 3 Footman + Sister, 2 Bat + Boar | Shell + 2 Bat, 3 Echo + Mortar, 4 Footman | Bramble + Turncoat, 3 Echo + Boar"),
        new(6, 7, "HighBranches", HeroX: 16, "3 Bat + Hopper, 3 Hopper + Mortar, 4 Bat + Hopper | Bramble + Guard + 2 Mortar, 4 Bat, 5 Hopper | Bramble + 3 Bat + Sister, 3 Hopper + Guard, 2 Mortar + 3 Bat"),
        new(6, 8, "UnderTheBoughs", HeroX: 16, "Bramble + Boar + 2 Hopper, 3 Footman | 2 Echo + Guard | Unframed"),
        new(6, 9, "MushroomHollow", HeroX: 16, "4 Bat + Hopper, 2 Shell, 4 Hopper | Door + 3 Footman, 3 Hopper + 2 Bat, Boar + Guard | Door + 2 Hopper + Mortar, 3 Echo + 2 Footman, Boar + 3 Bat"),
        new(6, 10, "MistyRide", HeroX: 16, "Door + Guard + Mortar, 2 Guard + Footman, 4 Echo | Bramble + 2 Boar, 5 Bat | Door + Turncoat + Sister, 4 Footman, 2 Echo + Shell"),
        new(6, 11, "BlackFrame", HeroX: 0, "Pole + 3 Hopper, 3 Echo + 2 Hopper, 2 Guard | Door + 2 Mortar, 5 Footman, Boar + Sister | Pole + Shell + 2 Bat, 2 Boar + 2 Footman"),
        new(6, 12, "WindowHeath", HeroX: 0, "2 Bramble + 3 Bat, 3 Footman + Sister, 4 Echo | Door + Boar + Mortar, 2 Guard + 2 Hopper | Bramble + 4 Hopper, Turncoat + 2 Echo, 4 Footman"),
        new(6, 13, "SilverWebs", HeroX: 0, "Door + Shell + Sister, 3 Bat, 2 Shell | Bramble + 2 Shell + Guard, 2 Echo + 3 Footman | Door + Shell + 2 Mortar, 4 Hopper, 2 Shell + Boar + Sister"),
        new(6, 14, "BlackFrame", HeroX: 16, "Bramble + 2 Hopper, 2 Echo + Bat | Door + Mortar + Bat, Boar | Thornking"),
        new(6, 15, "BareWood", HeroX: 0, "Boar + Footman, 2 Boar, 5 Bat | Bramble + Boar + Sister, 5 Footman, 4 Bat | Pole + 2 Guard, 3 Boar"),
        new(6, 16, "SilverWebs", HeroX: 16, "3 Echo + Hopper, 5 Echo, 4 Footman | Door + 2 Echo + Mortar, 2 Guard + 2 Hopper | Bramble + Shell + 2 Bat, 5 Hopper, Turncoat + 2 Echo"),
        new(6, 17, "WindowHeath", HeroX: 16, "Door + 2 Guard + Mortar, 5 Hopper + 2 Bat | Door + Shell + Mortar, 5 Bat, Boar + 2 Bat | Door + Turncoat + Sister, 3 Guard + Hopper"),
        new(6, 18, "BareWood", HeroX: 16, "Pole + 5 Footman, Boar + 3 Hopper, 4 Echo | 2 Bramble + 2 Shell, 2 Guard + 2 Hopper, 5 Footman + Sister | Pole + Boar + 3 Bat, 2 Turncoat"),
        new(6, 19, "DrownedRoots", HeroX: 0, "Door + Guard + Boar + Mortar, 3 Echo + 2 Hopper | Bramble + Pole + Turncoat + Sister, 2 Shell + 2 Bat | Door + 2 Guard + Mortar, 2 Boar + 2 Echo"),
        new(6, 20, "BlackFrame", HeroX: 16, "Door + Hopper + Mortar, 3 Echo | Bramble + Boar | Gargoyle"),

        new(7, 1, "Petals", HeroX: 0, "3 Echo + Hopper, 2 Guard + 2 Hopper, 4 Bat + Hopper | Drummer, Drummer + 4 Footman, Shell + Guard | 4 Hopper, Drummer + 5 Footman"),
        new(7, 2, "CloudBridges", HeroX: 0, "Boar + 2 Hopper, 2 Boar, 4 Bat | Vent + 3 Hopper + Bat, Boar + 3 Hopper, 3 Guard | Vent + 2 Boar, 3 Bat + 2 Hopper, Drummer + Boar + 3 Footman"),
        new(7, 3, "RoseGarden", HeroX: 0, "Priest, Priest + 2 Echo, 4 Echo + Bat | 2 Guard + Priest, 4 Bat, 4 Footman | Bramble + 2 Footman + Priest, 3 Echo + 2 Bat, 2 Priest + 3 Footman"),
        new(7, 4, "PrismStair", HeroX: 0, "Guard + Mortar + Hopper, Guard + Mortar, 4 Hopper | Door + Mortar + 2 Guard, Guard + Mortar, 4 Echo + Hopper | Guard + 2 Mortar, Drummer + 3 Footman"),
        new(7, 5, "GlassLibrary", HeroX: 0, "3 Echo, 4 Echo, Turncoat + Echo | Door + 2 Echo + Sister, 2 Turncoat, 4 Echo | Door + Turncoat + 2 Echo, 2 Guard + Bat, Turncoat + 3 Echo"),
        new(7, 6, "Petals", HeroX: 16, "Drummer + 3 Footman, Priest + 2 Hopper | 2 Echo + Guard | Archivist"),
        new(7, 7, "HangingCity", HeroX: 0, "3 Bat + Hopper, 4 Hopper, 2 Bat + 2 Echo | Brazier + 3 Hopper + Bat, 4 Hopper + Mortar, 4 Bat | 2 Brazier + 3 Bat, 5 Hopper, 3 Bat + 2 Hopper + Sister"),
        new(7, 8, "CloudBridges", HeroX: 16, "3 Guard, Drummer + 3 Footman, 4 Bat | Pole + 2 Guard + Sister, Drummer + Guard + 2 Footman, 4 Hopper | Pole + 3 Guard, 4 Hopper + Sister, 4 Guard + Bat"),
        new(7, 9, "RoseGarden", HeroX: 16, "2 Bramble + Boar + Hopper, 2 Shell + Priest, 4 Bat + Hopper | 2 Bramble + 2 Priest, 2 Boar, 3 Hopper + 2 Bat | 2 Bramble + Shell + Boar, Priest + 4 Echo, 2 Boar + Priest"),
        new(7, 10, "PrismStair", HeroX: 16, "Font + 3 Guard, 3 Hopper + 2 Bat, 2 Boar | Vent + 2 Priest + Guard, 2 Echo + 3 Hopper | Font + Turncoat + 2 Echo, 2 Drummer + 5 Footman"),
        new(7, 11, "Orrery", HeroX: 0, "2 Shell + Bat, 4 Hopper + Priest, 2 Shell + 2 Hopper | Pole + 2 Shell + Sister, 4 Hopper + 2 Bat | Pole + Shell + 2 Echo, 3 Shell, Drummer + 4 Footman + Mortar"),
        new(7, 12, "MaskTheatre", HeroX: 0, "Turncoat + Echo, 2 Turncoat | Vent + Turncoat + Sister, 3 Guard | Vent + Turncoat + Priest, 4 Echo + 2 Bat, 3 Turncoat"),
        new(7, 13, "Heart", HeroX: 16, "Vent + Guard + Sister, 2 Bat + 2 Hopper | Drummer + 4 Footman | Choir"),
        new(7, 14, "Kaleidoscope", HeroX: 0, "2 Guard + 2 Bat, 2 Boar | 2 Brazier + 2 Drummer + 2 Footman, 2 Turncoat | 2 Pool + 2 Priest, 2 Mortar + 2 Bat, 2 Shell + 2 Hopper"),
        new(7, 15, "StruckSky", HeroX: 0, "Pool + 2 Priest, 2 Shell + 2 Hopper, Drummer + 4 Footman | Font + Priest + 2 Guard, 2 Echo + 3 Bat, 2 Priest + 3 Hopper | Pool + Turncoat + 2 Priest, 2 Boar + Hopper"),
        new(7, 16, "Orrery", HeroX: 16, "Vent + 3 Bat + Mortar, 2 Echo + 3 Hopper, 4 Echo + Guard | Pole + 2 Mortar + 2 Guard, 4 Bat | Vent + Pole + Boar + Shell, Drummer + 4 Footman + 2 Bat"),
        new(7, 17, "MaskTheatre", HeroX: 16, "Guard + 2 Bat, Drummer + 5 Footman, 2 Echo + Boar | Brazier + 4 Hopper, Drummer + 4 Footman + Sister, Turncoat + Guard | Pool + Guard + Priest, 2 Drummer + 5 Footman, Drummer + 4 Footman"),
        new(7, 18, "Kaleidoscope", HeroX: 16, "Bramble + 4 Echo, 6 Echo, 2 Guard + Sister | Door + 3 Echo + Priest, 4 Hopper + 2 Echo | Pole + 2 Boar + Mortar, 4 Echo + Sister, Turncoat + 4 Echo"),
        new(7, 19, "StruckSky", HeroX: 16, "Vent + Brazier + 2 Guard + Priest, 3 Hopper + 2 Bat | Font + Boar + Mortar + Sister, 2 Echo + Shell | Pole + Turncoat + Priest, Drummer + 5 Footman + Guard, 2 Turncoat + Priest + 2 Bat"),
        new(7, 20, "Heart", HeroX: 16, "Drummer + 4 Footman | Turncoat + Priest | Struck"),

        // The first battle. Its tutorial teaches the attack at x = 12, and a skill four seconds after the first foe has died.
        new(0, 2, "Nave", HeroX: 8, "Footman, 4 Footman | Saint") { RunUp = 8, WavePause = 1.6 },

        // The trial bout of the hero selection.
        new(0, 3, "PracticeRoom", HeroX: 0, "2 Footman, 3 Footman + Hopper, 4 Footman + 2 Hopper"),

        // The arena has one empty stage: its opponent comes from the battle's set-up.
        new(99, 0, "CathedralYard", HeroX: 5, ""),
        new(99, 1, "CathedralYard", HeroX: 5, ""),
        new(99, 2, "CathedralYard", HeroX: 5, ""),
    ];

    /// <summary>The place in which a node is fought.</summary>
    public static string PlaceOf(int map, int node) => NodesOf(map).First(line => line.Node == node).Place;

    /// <summary>The nodes of a map in their order, without those that only some difficulties use.</summary>
    public static IEnumerable<SpawnerLine> NodesOf(int map) => Lines.Where(line => line.Map == map && line.Suffix == "");

    /// <summary>
    /// Tables are produced one at a time as the caller enumerates them, and the stages and waves
    /// inside a table are lazy too. A misspelt creature or a bad count therefore throws only when
    /// the waves are read, for instance while the table is being written, and not when Build
    /// returns; the message of the FormatException names the node. An empty text, as in the arena
    /// lines, still gives one stage, because splitting it at "|" yields one empty piece; that stage
    /// has no waves and the battle has no gates.
    /// </summary>
    public IEnumerable<(string Name, object Table)> Generate()
    {
        // The suffix follows the node number directly, so the second line of node 4-6 becomes
        // "Maps/Map4/Spawner/Node6Hard" beside "Node6". Each line gets a builder of its own, since
        // a builder serves a single line and takes its start, pause and level from it. In "Nave",
        // for example, HeroX 8 less RunUp 8 puts the hero at 0 while the first stage starts at 8,
        // and with a WavePause of 1.6 the four Footmen of the second wave have the wait times 1.6,
        // 1.9, 2.2 and 2.5 seconds.
        foreach (var line in Lines)
            yield return ($"Maps/Map{line.Map}/Spawner/Node{line.Node}{line.Suffix}", new SpawnerBuilder(line).Build());

        // A battle that is entered without a root context asks for this name.
        yield return ("Maps/Map4/Spawner/spawner.map4_1", new SpawnerBuilder(Lines[0]).Build());
    }
}

/// <param name="Place">Names a file in the map's folder "Terrain": the stretch with its light, weather and ground.</param>
/// <param name="HeroX">Where the hero starts, which chooses the part of the place. The last stage runs to the place's end.</param>
public sealed record SpawnerLine(int Map, int Node, string Place, double HeroX, string Stages)
{
    /// <summary>Ends the file's name, for a spawner that only some difficulties use.</summary>
    public string Suffix { get; init; } = "";

    /// <summary>The hero starts so many units before the first stage. A negative number puts him into it, nearer to its first foe.</summary>
    public double RunUp { get; init; }

    /// <summary>Seconds between two waves.</summary>
    public double WavePause { get; init; } = 0.4;
}
