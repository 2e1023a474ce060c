/*
 * Holds the stories that introduce the four quarters. Each follows one pattern: Overview shows the
 * place from above, one or more shots show who lives there, and Arrival brings in the current
 * hero. The three helpers fix the camera moves, so a story differs only in place, text, figures,
 * sound and effect; a shot that needs another view, such as the Leviathan's, is written out in
 * full. StoryboardTemplates finds the stories by their keys.
 */
namespace Vitrail.Lobby;

/// <summary>What the hero finds in each quarter.</summary>
internal static class QuarterStories
{
    /// <summary>
    /// Terrain paths without the "Maps/" prefix would not match: unlike BossStories, these tables
    /// hold the full path.
    /// </summary>
    private const string KilnStreet = "Maps/Map4/Terrain/KilnStreet",
        LowTide = "Maps/Map5/Terrain/LowTide",
        UnderTheBoughs = "Maps/Map6/Terrain/UnderTheBoughs",
        Petals = "Maps/Map7/Terrain/Petals";

    /// <summary>
    /// Whether a figure arrives depends on its distance, its speed and the 4.5 seconds of a shot.
    /// The first bat has 30 - 11 = 19 units to fly at 2.6 a second, which takes 7.3 seconds, so it
    /// is still flying at about 22.7 when the shot ends. The first footman needs only (28 - 19) /
    /// 2.8 = 3.2 seconds and then stands. A figure with an Act but no ComesFrom, such as the
    /// hopper, acts after 0.7 seconds.
    /// </summary>
    public static readonly Dictionary<string, StoryShot[]> All = new()
    {
        ["EmberQuarter"] =
        [
            Overview(
                KilnStreet,
                "STORY_MAP_4",
                new("Figures/Foes/KilnBat", 30) { ComesFrom = 11, Speed = 2.6f },
                new("Figures/Foes/KilnBat", 30) { ComesFrom = 9.6f, Speed = 2.2f }
            ) with
            {
                Sound = "Audio/Battle/Flame1",
            },
            Inhabitants(
                KilnStreet,
                "STORY_MAP_4_2",
                new("Figures/Foes/SootFootman", 19, true) { ComesFrom = 28, Speed = 2.8f },
                new("Figures/Foes/SootFootman", 21.5f, true) { ComesFrom = 30.5f, Speed = 2.8f },
                new("Figures/Foes/EmberHopper", 17) { Act = "Swell" }
            ),
            Arrival(KilnStreet, "STORY_MAP_4_3"),
        ],
        ["DrownedCloisters"] =
        [
            Overview(LowTide, "STORY_MAP_5") with
            {
                Sound = "Audio/Battle/BellToll2",
            },
            Inhabitants(
                LowTide,
                "STORY_MAP_5_2",
                new("Figures/Foes/CandleSister", 19, true) { ComesFrom = 25, Speed = 2 },
                new("Figures/Foes/CandleSister", 21.5f, true) { ComesFrom = 27.5f, Speed = 2 },
                new("Figures/Foes/PufferHopper", 17.4f) { ComesFrom = 14, Speed = 1.2f }
            ),
            new(
                "Maps/Map5/Terrain/SunkenApse",
                "STORY_MAP_5_3",
                new(13, 2.3f, 0.9f),
                new(13, 2.1f, 1.7f),
                new StoryFigure("Figures/Bosses/Leviathan", 13)
            )
            {
                Sound = "Audio/Battle/Growl2",
            },
            Arrival(LowTide, "STORY_MAP_5_4"),
        ],
        ["Leadwood"] =
        [
            Overview(UnderTheBoughs, "STORY_MAP_6") with
            {
                Effect = "Effect/Story/GlassLeaves",
            },
            Inhabitants(
                UnderTheBoughs,
                "STORY_MAP_6_2",
                new("Figures/Foes/Echo", 17.5f) { Act = "Scream" },
                new("Figures/Foes/Echo", 22.5f, true)
            ) with
            {
                Sound = "Audio/Battle/Shard1",
            },
            Inhabitants(
                UnderTheBoughs,
                "STORY_MAP_6_3",
                new StoryFigure("Figures/Foes/LeadBoar", 10, true) { ComesFrom = 26, Speed = 2.8f }
            ),
            Arrival(UnderTheBoughs, "STORY_MAP_6_4"),
        ],
        ["TheRose"] =
        [
            Overview(Petals, "STORY_MAP_7"),
            Inhabitants(
                Petals,
                "STORY_MAP_7_2",
                new("Figures/Foes/WhiteDrummer", 20, true) { Act = "Roll" },
                new("Figures/Foes/PaneGuard", 17.6f) { ComesFrom = 12, Speed = 2 }
            ) with
            {
                Sound = "Audio/Battle/Drumbeat",
            },
            Arrival(Petals, "STORY_MAP_7_3"),
        ],
    };

    /// <summary>The camera comes down from the roofs to the street.</summary>
    private static StoryShot Overview(string place, string text, params StoryFigure[] figures) =>
        new(place, text, new(14, 3.2f, 2.6f), new(19, 1.5f, 3.1f), figures);

    /// <summary>
    /// The camera stays at x 19.5 and only closes in, so figures should pass or stop near there. It
    /// sinks from 1.4 to 1.2 as its size shrinks from 2.8 to 2.4, which keeps the lower edge almost
    /// level, at -1.4 and then -1.2.
    /// </summary>
    private static StoryShot Inhabitants(string place, string text, params StoryFigure[] figures) =>
        new(place, text, new(19.5f, 1.4f, 2.8f), new(19.5f, 1.2f, 2.4f), figures);

    /// <summary>The hero comes running; the camera draws back and shows the quarter ahead.</summary>
    private static StoryShot Arrival(string place, string text) =>
        new(place, text, new(5, 1.1f, 2.3f), new(7.5f, 1.9f, 3.8f), new StoryFigure(null, 4) { ComesFrom = -4 });
}
