/*
 * Holds the shots of the opening and the ending as plain data, keyed by story name.
 * StoryboardTemplates merges the table with those of the other stories, and StoryboardScene plays
 * a story's shots in the order given, 4.5 seconds each. Shots often start from the view on which
 * the previous one ended, so that the camera seems to glide on across the cut. Peace gives the
 * four healed quarters of the ending one camera move and one effect.
 */
namespace Vitrail.Lobby;

/// <summary>How the adventure begins and ends.</summary>
internal static class CityStories
{
    private const string Window = "Maps/Map0/Terrain/WestWindow";
    private const string MendedWindow = "Maps/Map0/Terrain/MendedWindow";
    private const string KilnStreet = "Maps/Map4/Terrain/KilnStreet";
    private const string Colours = "Effect/Story/ColoursReturn";
    private const string Footman = "Figures/Foes/SootFootman";

    /// <summary>
    /// Each view is the camera's centre and half its visible height: this one spans from 1.45 - 2.9
    /// = -1.45 to 1.45 + 2.9 = 4.35, before the scene scales it to the interface.
    /// </summary>
    private static readonly StoryView WindowFar = new(0, 1.45f, 2.9f);
    private static readonly StoryView HeroesNear = new(0, 1, 2.4f);
    /// <summary>
    /// Also decides where the breaking and mending effects appear, since an effect is placed at the
    /// centre of a shot's first view, here (0, 2.1).
    /// </summary>
    private static readonly StoryView WindowNear = new(0, 2.1f, 2.2f);

    /// <summary>
    /// The order matters beyond position: the scene adds a figure's index to its sort order, so
    /// Durud gets 0 and Davoziv, in the middle, gets 4. Both group shots use this same array.
    /// </summary>
    private static readonly StoryFigure[] Heroes =
    [
        new("Figures/Heroes/Durud", -3.4f, LooksLeft: true),
        new("Figures/Heroes/Dazave", 3.4f),
        new("Figures/Heroes/Zoriv", -1.6f, LooksLeft: true),
        new("Figures/Heroes/Morvak", 1.6f),
        new("Figures/Heroes/Davoziv", 0),
    ];

    /// <summary>
    /// Must stay below the views and Heroes, because static fields are initialised from top to
    /// bottom; above them, Heroes would still be null and the views all zero. The opening has 4
    /// shots and lasts 18 seconds, the ending has 8 and lasts 36.
    /// </summary>
    public static readonly Dictionary<string, StoryShot[]> All = new()
    {
        ["TheNightItBroke"] =
        [
            new(Window, "STORY_INTRO_1", WindowFar, WindowNear),
            new(Window, "STORY_INTRO_2", WindowNear, WindowNear with { Size = 1.8f })
            {
                // The glass breaks at the centre of WindowNear, while the camera closes in from
                // size 2.2 to 1.8 without moving sideways.
                Effect = "Effect/Story/WindowBreaks",
                Sound = "Audio/Battle/ShatterBoss",
            },
            new(
                KilnStreet,
                "STORY_INTRO_3",
                new(18, 1.5f, 3),
                new(20, 1.4f, 2.7f),
                new(Footman, 17),
                new("Figures/Foes/EmberHopper", 19.4f, true),
                new(Footman, 21.5f, true)
            ),
            new(Window, "STORY_INTRO_4", HeroesNear, WindowFar, Heroes),
        ],
        ["TheScar"] =
        [
            new(Window, "STORY_END_1", WindowNear, WindowFar) { Effect = "Effect/Story/WindowMends", Sound = "Audio/Battle/PaneRise" },
            Peace(
                KilnStreet,
                "STORY_END_2",
                new("Figures/Heroes/Dazave", 20) { Act = AnimationName.VICTORY },
                new("Figures/Companions/Rusk", 22.2f, true) { ComesFrom = 25, Speed = 1.5f }
            ),
            Peace(
                "Maps/Map5/Terrain/SunkenChoir",
                "STORY_END_3",
                new("Figures/Heroes/Durud", 20) { Act = AnimationName.VICTORY },
                new("Figures/Companions/Cobble", 18, true) { ComesFrom = 21, Speed = 1.5f }
            ) with
            {
                Sound = "Audio/Battle/BellToll1",
            },
            Peace(
                "Maps/Map6/Terrain/UnderTheBoughs",
                "STORY_END_4",
                new("Figures/Heroes/Morvak", 20),
                new("Figures/Companions/Quill", 21.8f, true) { ComesFrom = 24, Speed = 1.5f }
            ),
            Peace("Maps/Map7/Terrain/Petals", "STORY_END_5", new("Figures/Heroes/Zoriv", 20), new("Figures/Companions/Murr", 21.6f, true)),
            new(
                MendedWindow,
                "STORY_END_6",
                new(0, 1.1f, 1.9f),
                HeroesNear,
                new StoryFigure("Figures/Heroes/Davoziv", 0) { ComesFrom = -6 }
            ),
            new(MendedWindow, "STORY_END", HeroesNear, WindowFar with { Y = 1.9f }, Heroes) { Effect = "Effect/Story/Scar" },
            new(
                MendedWindow,
                "STORY_END_7",
                new(4.6f, 1.5f, 2.8f),
                new(4.6f, 1.6f, 2.4f),
                new StoryFigure("Figures/Hazards/LeadedDoor", 4.6f)
            )
            {
                Effect = "Effect/Story/Knocking",
                Sound = "Audio/Battle/WallHit",
            },
        ],
    };

    /// <summary>A quarter that has its colours back.</summary>
    private static StoryShot Peace(string place, string text, params StoryFigure[] figures) =>
        new(place, text, new(20, 1.3f, 2.2f), new(20.6f, 1.7f, 3), figures) { Effect = Colours };
}
