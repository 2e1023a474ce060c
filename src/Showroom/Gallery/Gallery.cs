/*
 * Registers one scene for the gallery and one for each page, which lead to the same Build with a
 * different first index. Build lays out an empty "page" holder and a shelf with arrows, and
 * GalleryView fills the holder: its Show destroys the old page, builds the next and updates the
 * label. The page objects in Gallery.Pages are shared by these scenes, so a page's Build has to
 * make fresh scene objects at each call.
 */
namespace Vitrail.Showroom;

/// <summary>A page of the gallery: something that the game is made of, to look at and to try.</summary>
public interface IGalleryPage
{
    string Name { get; }

    /// <summary>Dormant and centred on the screen.</summary>
    SceneObject Build();
}

/// <summary>The developers' gallery: every piece in every state, page by page.</summary>
public static class Gallery
{
    public const string SceneName = "Gallery";

    /// <summary>
    /// The order here is the order of turning and gives the page numbers. Register takes the
    /// scene's name from the class name, so MotionPage becomes "Gallery/Motion".
    /// </summary>
    public static IReadOnlyList<IGalleryPage> Pages { get; } =
    [
        new ControlsPage(),
        new TextsPage(),
        new ListsPage(),
        new IconsPage(),
        new SubStatsPage(),
        new BuffsPage(),
        new PopupsPage(),
        new MotionPage(),
        new TouchPage(),
        new StoragePage(),
        new HeroesPage(),
        new FiguresPage(),
        new CinematicPage(),
        new AccountPage(),
        new StoriesPage(),
        new RewardsPage(),
        new LettersPage(),
        new NoticesPage(),
        new DialogsPage(),
        new TemplatesPage(),
    ];

    /// <summary>The scene "Gallery", and one for each page that begins there: "Gallery/Popups".</summary>
    public static void Register()
    {
        Scenes.Register(SceneName, () => Build(0));
        foreach (var (index, page) in Pages.Index())
            Scenes.Register($"{SceneName}/{page.GetType().Name.Replace("Page", "")}", () => Build(index));
    }

    private static IEnumerable<SceneObject> Build(int first)
    {
        var layer = Layers.Index(GameLayers.Interface[0]);
        var view = InterfaceView.Create("Gallery", layer, order: 1);
        view.With(new GalleryView { Shown = first });
        view.With(
            Kit.Group("page").Fill(),
            new SceneObject("pages", new Panel { Depth = 1000, AcceptsFocus = false }).With(
                Kit.Strip(
                        "shelf",
                        Kit.IconButton("btn_previous", "arrow-left", Tone.Dark, 28).Keys(Key.PageUp, Key.PadLeftShoulder),
                        Kit.Text("lb_page", TextLook.Small).Width(220),
                        Kit.IconButton("btn_next", "arrow-right", Tone.Dark, 28).Keys(Key.PageDown, Key.PadRightShoulder)
                    )
                    .Padding(2)
                    .Dock(Pivot.Bottom)
            )
        );
        // Reaches what exists now; pages come later and get the layer in GalleryView.Show.
        view.SetLayerOfAll(layer);
        return [view];
    }
}

/// <summary>Turns the pages.</summary>
public sealed class GalleryView : Component
{
    [Child]
    private readonly Button btn_previous;

    [Child]
    private readonly Button btn_next;

    [Child]
    private readonly Label lb_page;

    [Child]
    private readonly SceneObject page;

    public int Shown { get; set; }

    protected override void OnCreated()
    {
        btn_previous.Clicked += () => Show(Shown - 1);
        btn_next.Clicked += () => Show(Shown + 1);
    }

    /// <summary>
    /// Waits for the start, by which time Build has set Shown and added the "page" holder that Show
    /// fills.
    /// </summary>
    protected override void OnStarted() => Show(Shown);

    private void Show(int index)
    {
        // With 20 pages, going back from 0 gives (-1 + 20) % 20 = 19, and going on from 19 gives
        // 0.
        Shown = (index + Gallery.Pages.Count) % Gallery.Pages.Count;
        foreach (var old in page.Children.ToArray())
            old.DestroyNow();
        var built = Gallery.Pages[Shown].Build();
        built.SetLayerOfAll(Owner.Layer);
        // Joined last, so the page comes to life with its layer already set.
        built.Parent = page;
        lb_page.Text = $"{Shown + 1} / {Gallery.Pages.Count}  {Gallery.Pages[Shown].Name}";
    }
}
