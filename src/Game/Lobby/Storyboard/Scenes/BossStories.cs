namespace Vitrail.Lobby;

/// <summary>The stories that introduce a boss before its battle.</summary>
internal static class BossStories
{
    /// <summary>The view of those who would not fit into the usual one.</summary>
    private const float Tall = 3.9f;

    public static readonly Dictionary<string, StoryShot[]> All = new()
    {
        ["Foreman"] = [Boss("Map4/Terrain/KilnStreet", "STORY_BOSS_4_6", "Foreman", "Stamp")],
        ["TwinBellows"] = [Boss("Map4/Terrain/Glassworks", "STORY_BOSS_4_13", "TwinBellows", "Puff")],
        ["Glassblower"] = [Boss("Map4/Terrain/Glassworks", "STORY_BOSS_4_20", "Glassblower", "Globe")],
        ["MotherCarp"] = [Boss("Map5/Terrain/LowTide", "STORY_BOSS_5_7", "MotherCarp", "Slap")],
        ["PaleDaughter"] = [Boss("Map5/Terrain/LowTide", "STORY_BOSS_5_10", "PaleDaughter", "Flop")],
        ["Needle"] = [Boss("Map5/Terrain/SunkenChoir", "STORY_BOSS_5_14", "Needle", "Decree", Tall)],
        ["Leviathan"] = [Boss("Map5/Terrain/SunkenApse", "STORY_BOSS_5_20", "Leviathan", "Bellow", Tall)],
        ["Unframed"] = [Boss("Map6/Terrain/UnderTheBoughs", "STORY_BOSS_6_8", "Unframed", "Cuts", Tall)],
        ["Thornking"] = [Boss("Map6/Terrain/BlackFrame", "STORY_BOSS_6_14", "Thornking", "Roots")],
        ["Gargoyle"] = [Boss("Map6/Terrain/BlackFrame", "STORY_BOSS_6_20", "Gargoyle", "Slam")],
        ["Archivist"] = [Boss("Map7/Terrain/Petals", "STORY_BOSS_7_6", "Archivist", "Pages", Tall)],
        ["Choir"] = [Boss("Map7/Terrain/Heart", "STORY_BOSS_7_13", "Choir", "Chord", Tall)],
        ["TheHand"] =
        [
            Boss("Map7/Terrain/Heart", "STORY_BOSS_7_20_1", "HandThatStruck", "Stare", Tall),
            Boss("Map7/Terrain/Heart", "STORY_BOSS_7_20_2", "HandThatStruck", "Rise", Tall),
        ],
    };

    /// <summary>The camera comes closer while the boss shows what it can do.</summary>
    /// <param name="size">Half the visible height at the end, in units.</param>
    private static StoryShot Boss(string place, string text, string boss, string act, float size = 3.3f)
    {
        const float x = 14;
        return new(
            $"Maps/{place}",
            text,
            View(size * 1.15f),
            View(size),
            new StoryFigure($"Figures/Bosses/{boss}", x, LooksLeft: true) { Act = act }
        )
        {
            Sound = "Audio/Battle/Growl1",
        };

        // The ground stays just above the band with the text.
        static StoryView View(float size) => new(x, size * 0.69f - 0.4f, size);
    }
}
