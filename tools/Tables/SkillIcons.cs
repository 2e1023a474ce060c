/*
 * Produces a named picture for each skill icon of heroes and companions, and for each companion
 * family's emblem. The tables at the top assign a motif and a colour by position, so the place of
 * a word in a string decides which skill it belongs to. Each of the private generators walks one
 * of these tables, works out the picture's name through the game's own helpers and hands motif and
 * colour to Draw. Draw asks Outlines for the panes of the motif and, when there are none,
 * recolours a common icon of that name instead. Around and Turned build the symmetrical motifs
 * from a single pane.
 */
using System.Text.Json.Nodes;

namespace Vitrail.Tables;

/// <summary>
/// The icons of the skills of equipment and companions, other than healing. A motif tells what the skill does: one of the shapes
/// drawn here, or a common icon. Weapon skills take the colour of their style.
/// </summary>
public sealed class SkillIcons : ITableGenerator
{
    /// <summary>
    /// Six hex digits without a leading sign, as Draw writes them straight into a palette. The
    /// tables below share these values, so a change here recolours hero skills and companions
    /// together.
    /// </summary>
    private const string Red = "ef6a4e", Green = "5fd08a", Blue = "58b4f0", Violet = "b088f5", Gold = "ffd45e", White = "e6e8ec";

    /// <summary>
    /// Indexed by the position of a style in Weapons, so it needs as many entries as a hero has
    /// styles there, which is three.
    /// </summary>
    private static readonly string[] StyleColors = ["ffe6a8", "6fd8f5", "e08af0"];

    /// <summary>By hero, then by style; the four skills of a style in order.</summary>
    private static readonly string[][] Weapons =
    [
        ["crescent sweep orbs sunrise", "thrust mirror rain lance", "pane spikes rising steeple"],
        ["sickles bash hook wheat", "spear pin phalanx skewer", "bell fault rolling-bell clock"],
        ["crescent orbs dash book", "burst lightning feather rain", "whirl orbs diamond crescent"],
        ["claws snare wolf paw", "javelin volley hawk cloud", "pound antlers bone avalanche"],
        ["petal-cut pinwheel tornado blossom", "rapier flash twin-flames dancer", "wide-arc sunwheel vault firework"],
    ];

    /// <summary>In the order of the skills' minor ids.</summary>
    private static readonly Dictionary<SkillCategory, (string Motif, string Color)[]> Others = new()
    {
        [SkillCategory.PassiveStat] = [("sword", Red), ("potion", Green), ("shield", Blue), ("diamond", Gold), ("flame", White)],
        [SkillCategory.PassiveEvent] = [("flame", Red), ("heart", Green), ("shield", Gold), ("dash", Gold), ("burst", Violet)],
        [SkillCategory.PassiveRecovery] = [("whirl", Green), ("dash", Green), ("spikes", Red)],
        [SkillCategory.Resurrect] = [("wing", Gold), ("burst", Gold)],
        [SkillCategory.Passive] = [("orbs", Blue), ("feather", Violet), ("diamond", Blue), ("lightning", Red), ("heart", Red)],
    };

    /// <summary>The third hero's armour lends other skills than everyone else's.</summary>
    private static readonly Dictionary<(SkillCategory, int), (string Motif, string Color)> ThirdHero = new()
    {
        [(SkillCategory.PassiveStat, 3)] = ("clock", Blue),
        [(SkillCategory.PassiveStat, 5)] = ("orbs", Violet),
        [(SkillCategory.PassiveEvent, 2)] = ("book", Violet),
        [(SkillCategory.PassiveEvent, 3)] = ("clock", Gold),
        [(SkillCategory.PassiveEvent, 4)] = ("shield", White),
        [(SkillCategory.PassiveEvent, 5)] = ("heart", Green),
    };

    /// <summary>A family's emblem, and for each of its kinds the motifs of strike, trait and gift.</summary>
    private static readonly Dictionary<PetCategory, (string Motif, string Color, string[] Skills)> Families = new()
    {
        [PetCategory.All] = ("bag", Gold, []),
        [PetCategory.Warrior] = ("shield", Blue, ["dash sword rising", "spikes shield pane"]),
        [PetCategory.Archer] = ("bow", Green, ["rain diamond thrust", "burst spikes whirl"]),
        [PetCategory.Mage] = ("flame", Violet, ["flame lantern heart", "book orbs burst"]),
        [PetCategory.Beast] = ("paw", Gold, ["crescent shield dash", "sunrise skull burst"]),
    };

    /// <summary>
    /// Each hero brings 32 icons: three styles of four weapon skills, and the twenty entries of
    /// Others. A new hero needs a row in Weapons first, because the group number less one is the
    /// index there and a missing row throws. The last picture belongs to no skill table and is
    /// added by hand.
    /// </summary>
    public IEnumerable<(string Name, object Table)> Generate() => HeroTables.All.SelectMany(hero => WeaponIcons(hero.Group).Concat(OtherIcons(hero.Group))).Concat(PetIcons()).Concat(FamilyIcons())
        .Append(($"Pictures/SkillIcon/{PetUtils.VisitIconName}", Draw("clock", Gold)));

    /// <summary>
    /// The companion's Sub, counted from 1, picks the string of its kind, and the number of the
    /// skill category, counted from 0, picks the word in it. A Warrior with Sub 2 and category 1
    /// reads "spikes shield pane" and gets a blue shield. The family has to be in Families with a
    /// string for that Sub, which PetCategory.All does not have. The name is asked for with
    /// Rarity.Common only, so rarity makes no further pictures.
    /// </summary>
    private static IEnumerable<(string, object)> PetIcons() =>
        from pet in MonsterCatalog.Pets
        let family = Families[(PetCategory)pet.Group]
        from category in Enum.GetValues<PetSkillCategory>()
        let skill = new PetSkillBaseInfo(new(pet.Group, SkillCategory.Skill, 1, pet.Sub), Rarity.Common, category)
        select ($"Pictures/SkillIcon/{PetUtils.GetSkillIconName(skill)}", Draw(family.Skills[pet.Sub - 1].Split(' ')[(int)category], family.Color));

    /// <summary>
    /// Runs over the whole of Families, so PetCategory.All gets its bag here although it has no
    /// skills. These go to the icon atlas and not to the folder of the skill icons.
    /// </summary>
    private static IEnumerable<(string, object)> FamilyIcons() =>
        Families.Select(family => ($"Pictures/{AtlasNames.ICON_ATLAS}/{PetUtils.GetFamilyIconName(family.Key)}", Draw(family.Value.Motif, family.Value.Color)));

    /// <summary>
    /// Positions count from 0 in the table, but the ids of skills and styles count from 1. For hero
    /// 2, the second style is "spear pin phalanx skewer", so its third word becomes skill 3 of
    /// style 2: a phalanx in StyleColors[1]. Words are split at single spaces, so a doubled space
    /// would give an empty motif and move the later skills on by one.
    /// </summary>
    private static IEnumerable<(string, object)> WeaponIcons(int groupId) =>
        from style in Weapons[groupId - 1].Index()
        from skill in style.Item.Split(' ').Index()
        select Icon(new(groupId, SkillCategory.Skill, skill.Index + 1, 1), style.Index + 1, (skill.Item, StyleColors[style.Index]));

    /// <summary>
    /// The third hero takes the entry of ThirdHero where there is one and the common look
    /// otherwise: PassiveStat 3 turns from a shield into a clock, while PassiveStat 1 stays a
    /// sword. ThirdHero only replaces looks. The loop runs over Others, so an entry whose category
    /// or minor id is missing there would not be read. These skills belong to no weapon style,
    /// hence the style 0 in the call.
    /// </summary>
    private static IEnumerable<(string, object)> OtherIcons(int groupId) =>
        from category in Others
        from skill in category.Value.Index()
        let look = groupId == 3 ? ThirdHero.GetValueOrDefault((category.Key, skill.Index + 1), skill.Item) : skill.Item
        select Icon(new(groupId, category.Key, skill.Index + 1, 1), 0, look);

    /// <summary>
    /// The name comes from the helper in EquipmentUtils, so it follows whatever the id and the
    /// style give there and is not spelled out a second time here.
    /// </summary>
    private static (string, object) Icon(SkillId id, int style, (string Motif, string Color) look) =>
        ($"Pictures/SkillIcon/{EquipmentUtils.GetSkillIcon(id, style)}", Draw(look.Motif, look.Color));

    /// <summary>
    /// Returns one of two kinds of object: a new description with palette and panes for a motif
    /// drawn here, or the JSON tree of a common icon with one colour replaced. Callers pass it on
    /// as a table without looking inside, so both have to be understood by whatever draws the
    /// pictures.
    /// </summary>
    public static object Draw(string motif, string color)
    {
        // Panes take the plain and the lighter colour in turn, beginning with the plain one, so
        // inserting a pane swaps the tones of those after it. In a motif from Around the core
        // comes last: after eight petals it has index 8 and is plain, after five it has index 5
        // and is lighter. With an odd number of petals the first and the last are neighbours of
        // the same tone.
        if (Outlines(motif) is { } outlines)
            return new { palette = new { main = color }, panes = outlines.Select((points, i) => new { points, color = i % 2 == 0 ? "main" : "main+0.35", light = 0.55, lead = 2.4 }).ToArray() };

        // Any name that Outlines does not know ends up here, a misspelled motif included, and is
        // then looked for among the common icons.
        var picture = EquipmentIcons.Recoloured(motif);
        // The exclamation mark only quiets the compiler: a picture without a palette still fails
        // on this line.
        var palette = picture["palette"]!.AsObject();
        // Only one colour changes: the accent if the picture has one, or else the first entry of
        // its palette. The first entry depends on the order in which the palette was written, and
        // an empty palette throws.
        palette[palette.ContainsKey(Picture.AccentName) ? Picture.AccentName : palette.First().Key] = color;
        // The palette is a node of this same tree, so the new colour is already in it.
        return picture;
    }

    /// <summary>The panes of a motif in a square of 64 units; null for a common icon.</summary>
    private static int[][]? Outlines(string motif) =>
        motif switch
        {
            "crescent" => [[-22, 28, 6, 27, 24, 12, 28, -8, 16, -26, -8, -30, 8, -16, 11, 2, 0, 18], [-28, 10, -10, 6, -3, -6, -12, -20, -13, -6]],
            "sweep" => [[-30, 6, -16, -6, 6, -8, 22, 2, 28, 20, 30, -4, 16, -22, -8, -24, -24, -12], [-18, 16, -4, 4, 10, 8, 16, 24, 6, 16, -6, 13]],
            "whirl" => Around(3, [-14, 26, 8, 29, 26, 14, 29, -6, 16, 10, 2, 16], [0, 9, 9, 0, 0, -9, -9, 0]),
            "burst" => Around(8, [0, 31, 6, 16, 0, 8, -6, 16], [0, 13, 11, 7, 11, -7, 0, -13, -11, -7, -11, 7]),
            "orbs" => Around(5, [0, 31, 9, 26, 9, 16, 0, 11, -9, 16, -9, 26], [0, 8, 8, 0, 0, -8, -8, 0]),
            "thrust" => [[-29, -23, -23, -29, 10, 2, 2, 10], [29, 29, 20, 0, 8, -4, -4, 8, 0, 20], [-24, 0, -8, 14, -12, 3], [0, -24, 14, -8, 3, -12]],
            "rain" => [[-20, 26, -11, 14, -20, -14, -29, 14], [0, 18, 10, 4, 0, -30, -10, 4], [20, 30, 29, 18, 20, -10, 11, 18]],
            "spikes" => [[-26, -20, -27, 10, -8, -20], [-12, -20, 0, 30, 12, -20], [8, -20, 27, 14, 26, -20], [-30, -18, 30, -18, 26, -28, -26, -28]],
            "dash" => [[-29, 20, -15, 20, 2, 0, -15, -20, -29, -20, -13, 0], [-7, 26, 9, 26, 30, 0, 9, -26, -7, -26, 13, 0]],
            "sunrise" => [.. Enumerable.Range(-2, 5).Select(i => Turned([0, 31, 6, 15, -6, 15], i * Math.Tau / 10)), [-15, -6, -12, 7, 0, 13, 12, 7, 15, -6], [-30, -6, 30, -6, 22, -18, -22, -18]],
            "mirror" => [[0, 31, 17, 21, 22, 0, 17, -21, 0, -31, -17, -21, -22, 0, -17, 21], [0, 23, 11, 15, 14, 0, 11, -15, 0, -23, -11, -15, -14, 0, -11, 15], [-12, -3, 7, 16, 11, 8, -10, -13]],
            "lance" => [[-15, 27, -4, 18, -1, 0, -4, -18, -15, -27, -26, -18, -30, 0, -26, 18], [-18, 0, -8, 7, 12, 5, 10, 14, 31, 0, 10, -14, 12, -5, -8, -7]],
            "pane" => [[-19, -29, -19, 2, 0, 2, 0, -29], [0, -29, 0, 2, 19, 2, 19, -29], [0, 2, 0, 31, 14, 19, 19, 2], [-19, 2, -14, 19, 0, 31, 0, 2]],
            "rising" => [[-26, -24, -25, 8, -17, 18, -17, -8], [0, 31, 9, 17, 7, -12, -7, -12, -9, 17], [26, -24, 25, 8, 17, 18, 17, -8], [-15, -12, 15, -12, 4, -19, 4, -30, -4, -30, -4, -19]],
            "steeple" => [[-29, -28, -29, -8, -21, 10, -13, -8, -13, -28], [-12, -28, -12, 2, 0, 31, 12, 2, 12, -28], [13, -28, 13, -8, 21, 10, 29, -8, 29, -28], [5, -24, 5, -8, 0, -1, -5, -8, -5, -24]],
            "sickles" => Around(2, [-24, 12, -12, 27, 8, 30, 24, 19, 30, 0, 18, 13, 4, 18, -10, 17], [0, 11, 11, 0, 0, -11, -11, 0]),
            "bash" => [[-8, 27, 10, 29, 25, 17, 29, 0, 24, -18, 9, -29, -8, -25, -14, 0], [8, 15, 19, 0, 8, -15, -3, 0], [-31, 15, -15, 19, -17, 9], [-31, -15, -17, -9, -15, -19]],
            "hook" => [[-31, -22, -22, -31, -11, -24, -11, -11, -24, -11], [-16, -8, -8, -16, 8, 0, 0, 8], [-2, 6, 6, -2, 19, 3, 28, 16, 22, 28, 6, 31, -12, 22, 6, 22, 17, 18, 12, 10]],
            "wheat" => [[-3, -31, -3, 10, 3, 10, 3, -31], [0, 31, 8, 18, 0, 6, -8, 18], [2, -2, 8, 12, 22, 17, 17, 2], [-2, -2, -17, 2, -22, 17, -8, 12], [2, -19, 8, -5, 24, 0, 18, -15], [-2, -19, -18, -15, -24, 0, -8, -5]],
            "spear" => [[-31, -4, 6, -4, 6, 4, -31, 4], [4, 0, 10, 13, 32, 0, 10, -13], [-28, 11, 0, 19, 0, 11], [-28, -11, 0, -11, 0, -19]],
            "pin" => [[-4, 31, 4, 31, 4, 4, -4, 4], [0, 9, 13, 0, 0, -24, -13, 0], [-30, -14, -8, -18, 0, -28, 8, -18, 30, -14, 22, -30, -22, -30]],
            "phalanx" => [[-31, 14, -20, 20, -9, 14, -10, -8, -20, -21, -30, -8], [9, 14, 20, 20, 31, 14, 30, -8, 20, -21, 10, -8], [-16, 19, 0, 27, 16, 19, 14, -12, 0, -30, -14, -12], [0, 12, 7, 0, 0, -12, -7, 0]],
            "skewer" => [[-20, 22, -11, 0, -20, -22, -29, 0], [-2, 22, 7, 0, -2, -22, -11, 0], [-32, -4, 12, -4, 12, 4, -32, 4], [10, 0, 15, 12, 32, 0, 15, -12]],
            "bell" => Bell,
            "rolling-bell" => [.. Bell.Select(pane => Turned(pane, -1)), [-31, -28, -8, -24, -8, -31]],
            "fault" => [[-31, -26, -28, -8, -15, -2, -10, -26], [-9, -26, -3, 22, 19, 17, 12, -26], [14, -26, 21, 0, 31, -6, 29, -26], [-19, 9, -23, 20, -13, 26, -9, 15]],
            "claws" => [[-29, -12, -18, 12, 4, 30, -10, 6], [-22, -27, -4, 6, 24, 28, 6, -3], [-2, -30, 11, -6, 30, 10, 19, -13]],
            "snare" => [[-4, -20, -24, -12, -30, 8, -22, 28, -10, 20, -20, 14, -7, 7, -18, 1, -5, -6], [4, -20, 5, -6, 18, 1, 7, 7, 20, 14, 10, 20, 22, 28, 30, 8, 24, -12], [-20, -19, 20, -19, 24, -29, -24, -29]],
            "wolf" => [[-18, 8, -17, 31, -2, 14], [-30, -22, -22, 10, 4, 16, 14, 6, 31, 0, 27, -10, 8, -12, -4, -28], [0, 7, 9, 3, 1, -1]],
            "javelin" => [[-24, -28, -28, -24, 12, 16, 16, 12], [31, 31, 22, 7, 11, 11, 7, 22], [-31, -16, -13, -4, -13, -13, -4, -13, -16, -31, -21, -21]],
            "volley" => [.. new[] { -18, 0, 18 }.Select(y => Turned([-24, y + 3, 6, y + 3, 4, y + 9, 26, y, 4, y - 9, 6, y - 3, -24, y - 3], -0.45))],
            "hawk" => [[-3, 8, -18, 24, -32, 20, -25, 2, -5, -8], [3, 8, 5, -8, 25, 2, 32, 20, 18, 24], [-11, -30, 0, -8, 11, -30, 0, -25], [0, 22, 7, 12, 6, -8, 0, -16, -6, -8, -7, 12]],
            "cloud" => [[-30, 8, -25, 21, -12, 22, -2, 31, 14, 27, 26, 20, 30, 8], [-18, 4, -11, -8, -18, -26, -25, -8], [0, 4, 7, -10, 0, -32, -7, -10], [18, 4, 25, -8, 18, -26, 11, -8]],
            "pound" => [[-4, 31, 4, 31, 4, 6, -4, 6], [-17, 8, 17, 8, 21, -3, 17, -15, -17, -15, -21, -3], [-32, -8, -18, -20, 18, -20, 32, -8, 24, -29, -24, -29]],
            "antlers" => [[-3, -6, -22, 2, -31, 22, -20, 12, -19, 31, -12, 10, -5, 20], [3, -6, 5, 20, 12, 10, 19, 31, 20, 12, 31, 22, 22, 2], [-12, -2, 12, -2, 9, -18, 0, -31, -9, -18]],
            "bone" => [[-18, -30, -22, -22, -30, -18, -26, -8, -17, -9, -7, 2, -5, -5, 2, -7, -9, -17, -8, -26], [18, 30, 22, 22, 30, 18, 26, 8, 17, 9, 9, 0, 6, 6, 0, 9, 9, 17, 8, 26]],
            "avalanche" => [[-31, -28, -31, 26, -18, 18, 22, -28], [-6, 22, 4, 30, 15, 24, 14, 11, 1, 9], [8, -4, 16, 7, 29, 3, 31, -11, 19, -17]],
            "petal-cut" => [[-30, -24, -4, -12, 16, 6, 29, 29, 8, 14, -10, -2], [-6, 6, 2, 11, 5, 19, 4, 26, 1, 25, -1, 27, -6, 24, -8, 15], [-6, 6, -7, 15, -12, 22, -18, 24, -19, 21, -22, 21, -21, 15, -15, 8], [-6, 6, -14, 10, -23, 9, -28, 4, -26, 3, -27, 0, -21, -3, -13, -1], [6, -14, 13, -22, 22, -24, 29, -22, 24, -17, 17, -13]],
            "pinwheel" => Around(4, [4, -4, 16, -14, 29, -6, 30, 10, 22, 0, 12, -1], [7, 0, 4, 6, -4, 6, -7, 0, -4, -6, 4, -6]),
            "tornado" => [[-11, -21, -8, -30, 0, -30, 3, -20, -1, -19, -7, -19], [-12, -7, -5, -16, 9, -16, 16, -6, 8, -5, -4, -5], [-24, 8, -13, -1, 9, -1, 20, 9, 7, 10, -11, 10], [-28, 24, -14, 15, 16, 15, 30, 25, 13, 26, -11, 26]],
            "blossom" => Around(5, [0, 0, 13, -4, 25, -1, 30, 7, 27, 9, 29, 13, 20, 15, 8, 10], [9, 3, 0, 9, -9, 3, -5, -7, 5, -7]),
            "rapier" => [[-7, -13, 17, 11, 30, 30, 11, 17, -13, -7], [-5, -23, -3, -14, -7, -7, -14, -3, -23, -5, -12, -12], [-23, -28, -10, -14, -14, -10, -28, -23], [-16, 2, -8, 5, 5, 23, -13, 10], [2, -16, 10, -13, 23, 5, 5, -8]],
            "flash" => [[19, -5, 32, 0, 19, 5], [17, 10, 23, 23, 10, 17], [-10, 17, -23, 23, -17, 10], [-19, 5, -32, 0, -19, -5], [-17, -10, -23, -23, -10, -17], [10, -17, 23, -23, 17, -10], [-9, 14, 9, 14, 16, 2, 10, -15, -10, -15, -16, 2], [0, 10, 6, -3, 0, -10, -6, -3], [-4, 26, 4, 26, 11, 14, -11, 14], [-9, -15, 9, -15, 0, -28]],
            "twin-flames" => [[-16, 32, -9, 16, 1, 3, 0, -10, -11, -17, -23, -13, -28, -1, -23, 12, -19, 6], [-14, 7, -7, -4, -12, -12, -18, -5], [20, 21, 22, 4, 28, -12, 23, -24, 11, -28, 0, -21, -1, -8, 7, 3, 9, -3], [14, -4, 18, -16, 12, -23, 7, -15]],
            "dancer" => [[-2, 0, 3, 0, 12, -12, 21, -26, 8, -30, -8, -30, -20, -24, -11, -11], [0, 0, 8, -30, -8, -30], [-2, 0, -5, 13, 4, 14, 3, 0], [3, 13, 12, 18, 16, 29, 16, 16, 4, 9], [-4, 12, -21, 9, -15, -1, -4, 8], [5, 19, 3, 23, -2, 23, -4, 19, -2, 15, 3, 15]],
            "wide-arc" => Around(2, [-31, -12, -14, -21, 10, -16, 26, -2, 32, 14, 17, 2, 2, -7, -14, -12], [0, 7, 7, 0, 0, -7, -7, 0]),
            "sunwheel" => Around(6, [15, -7, 24, -4, 31, 9, 21, 5, 15, 7], [17, 0, 12, 12, 0, 17, -12, 12, -17, 0, -12, -12, 0, -17, 12, -12]),
            "vault" => [[-31, -28, -29, 2, -17, 22, -10, 13, -21, -3], [-17, 22, 0, 29, 17, 21, 10, 13, 0, 17, -10, 13], [10, 13, 17, 21, 26, 4, 15, 1], [8, 0, 32, 5, 24, -22], [-12, -29, -10, -10, -2, -3, 6, -10, 8, -29]],
            "firework" => [.. Around(8, [7, 0, 19, -5, 29, 0, 19, 5], [5, 0, 0, 5, -5, 0, 0, -5]).Select(pane => Turned(pane, 0.4)), [-31, -31, -26, -18, -18, -18, -18, -26]],
            "halt" => [[29, 20, 15, 20, -2, 0, 15, -20, 29, -20, 13, 0], [7, 26, -9, 26, -30, 0, -9, -26, 7, -26, -13, 0]],
            "drop" => [[0, 31, 13, 8, 20, -9, 13, -24, 0, -30, -13, -24, -20, -9, -13, 8], [-4, 8, -12, -10, -8, -20, -3, -12]],
            "broken-sword" => [[4, 8, 12, -3, 30, 22, 30, 30, 22, 30], [-19, -12, -12, -19, 6, -1, -4, 0, -2, 8], [-27, 0, -21, 3, 3, -21, 0, -27], [-22, -15, -15, -22, -25, -31, -31, -25]],
            "broken-shield" => [[-6, 29, -25, 22, -25, -3, -16, -19, -5, -28, -10, -12, 1, -3, -9, 12], [3, 30, 25, 22, 25, -3, 16, -19, 3, -29, -2, -13, 9, -2, -1, 11]],
            _ => null,
        };

    /// <summary>
    /// Shared by two motifs, so a change to the shape shows in both: "bell" takes it as it stands,
    /// while "rolling-bell" tilts each pane clockwise by one radian, about 57 degrees, and adds a
    /// slope below. The panes are the clapper, the body and the rim, in that order, which makes the
    /// body the lighter one.
    /// </summary>
    private static int[][] Bell => [[0, -12, 7, -21, 0, -29, -7, -21], [0, 28, 13, 22, 17, -6, -17, -6, -13, 22], [-17, -5, 17, -5, 26, -18, -26, -18]];

    /// <summary>Copies of a pane turned around the middle, and a core on top of them.</summary>
    private static int[][] Around(int count, int[] pane, int[] core) => [.. Enumerable.Range(0, count).Select(i => Turned(pane, Math.Tau * i / count)), core];

    /// <summary>
    /// Turns a pane around the middle, counterclockwise for a positive angle in radians where y
    /// points up, and returns a new array. The points are a flat list of x and y in turn, so the
    /// length has to be even: a lone last number throws. Turning keeps the distance from the
    /// middle, so points within 32 units of it stay inside the square at any angle. Around turns
    /// each copy from the first pane and not from the copy before, so rounding errors do not add
    /// up.
    /// </summary>
    private static int[] Turned(int[] points, double angle)
    {
        // One sine and cosine serve all points of the pane.
        var (sin, cos) = Math.SinCos(angle);
        // Rounding comes last, once both products are summed. A quarter turn takes (29, -6) to (6,
        // 29), and an eighth takes (0, 31) to (-21.92, 21.92), which becomes (-22, 22).
        return [.. points.Chunk(2).SelectMany(at => new[] { at[0] * cos - at[1] * sin, at[0] * sin + at[1] * cos }).Select(value => (int)Math.Round(value))];
    }
}
