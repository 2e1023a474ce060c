namespace Vitrail.Lobby;

/// <summary>The stories that the storyboard table names.</summary>
[Template(Folder + "TheNightItBroke")]
[Template(Folder + "EmberQuarter")]
[Template(Folder + "DrownedCloisters")]
[Template(Folder + "Leadwood")]
[Template(Folder + "TheRose")]
[Template(Folder + "TheScar")]
internal sealed class StoryboardTemplates : ITemplate
{
    private const string Folder = "UIPrefabs/Storyboard/";
    private const string Window = "Maps/Map0/Terrain/WestWindow";
    private const string KilnStreet = "Maps/Map4/Terrain/KilnStreet";
    private const string Footman = "Figures/Foes/SootFootman";
    private const string Hopper = "Figures/Foes/EmberHopper";

    private static readonly StoryView WindowFar = new(0, 1.45f, 2.9f);
    private static readonly StoryView HeroesNear = new(0, 1, 2.4f);
    private static readonly StoryView WindowNear = new(0, 2.1f, 2.2f);

    private static readonly StoryFigure[] Heroes =
    [
        new("Figures/Heroes/Durud", -3.4f, LooksLeft: true),
        new("Figures/Heroes/Dazave", 3.4f),
        new("Figures/Heroes/Zoriv", -1.6f, LooksLeft: true),
        new("Figures/Heroes/Morvak", 1.6f),
        new("Figures/Heroes/Davoziv", 0),
    ];

    private static readonly Dictionary<string, StoryShot[]> Stories = new(StringComparer.OrdinalIgnoreCase)
    {
        ["TheNightItBroke"] =
        [
            new(Window, "STORY_INTRO_1", WindowFar, WindowNear),
            new(Window, "STORY_INTRO_2", WindowNear, WindowNear with { Size = 1.8f })
            {
                Effect = "Effect/Story/WindowBreaks",
                Sound = "Audio/Battle/ShatterBoss",
            },
            new(
                KilnStreet,
                "STORY_INTRO_3",
                new(18, 1.5f, 3),
                new(20, 1.4f, 2.7f),
                new(Footman, 17),
                new(Hopper, 19.4f, true),
                new(Footman, 21.5f, true)
            ),
            new(Window, "STORY_INTRO_4", HeroesNear, WindowFar, Heroes),
        ],
        ["EmberQuarter"] = [Arrival(KilnStreet, "STORY_MAP_4")],
        ["DrownedCloisters"] = [Arrival("Maps/Map5/Terrain/LowTide", "STORY_MAP_5")],
        ["Leadwood"] = [Arrival("Maps/Map6/Terrain/UnderTheBoughs", "STORY_MAP_6")],
        ["TheRose"] = [Arrival("Maps/Map7/Terrain/Petals", "STORY_MAP_7")],
        ["TheScar"] = [new(Window, "STORY_END", HeroesNear, WindowFar, Heroes)],
    };

    public SceneObject Build(string path)
    {
        var name = path[Folder.Length..];
        var eye = new Camera
        {
            LayerMask = Layers.Mask(GameLayers.StoryPicture),
            Order = StoryboardPopupTemplate.PictureCameraOrder,
            Background = Color.Black,
        };
        var story = new SceneObject(name, new StoryboardScene(Stories[name])).With(new SceneObject("eye", eye));
        story.SetLayerOfAll(Layers.Index(GameLayers.StoryPicture));
        return story;
    }

    /// <summary>The camera draws back from the hero and shows the quarter ahead.</summary>
    private static StoryShot Arrival(string place, string text) =>
        new(place, text, new(5, 1.1f, 2.3f), new(7.5f, 1.9f, 3.8f), new StoryFigure(null, 4));
}
