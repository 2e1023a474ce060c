/*
 * Builds the gallery scene and shows its pages one at a time. Gallery.Build makes a view with an
 * empty holder named page and a shelf of buttons above it; GalleryView on the same view fills the
 * holder. Only the shown page exists: turning destroys it and builds the next one afresh, so
 * whatever was changed on a page is lost. The order of Pages is the order of turning and gives the
 * page numbers.
 */
namespace Vitrail.Shell;

/// <summary>A page of the gallery: something that the game is made of, to look at and to try.</summary>
public interface IGalleryPage
{
    /// <summary>
    /// Shown on the shelf after the page number.
    /// </summary>
    string Name { get; }

    /// <summary>Dormant; it stands around the middle of the screen.</summary>
    SceneObject Build();
}

/// <summary>The scene for people who make the game: every piece in every state, page by page.</summary>
public static class Gallery
{
    public const string SceneName = "Gallery";

    /// <summary>
    /// Adding a page here is enough: the wrap-around and the counter both use the length of this
    /// list.
    /// </summary>
    public static IReadOnlyList<IGalleryPage> Pages { get; } =
    [
        new InventoryPage(),
        new ControlsPage(),
        new TextsPage(),
        new ListsPage(),
        new IconsPage(),
        new SubStatsPage(),
        new PopupPage(),
        new PopupsPage(),
        new BattlePage(),
        new MotionPage(),
        new TouchPage(),
        new StoragePage(),
        new HeroesPage(),
    ];

    public static IEnumerable<SceneObject> Build()
    {
        var layer = Layers.Index(GameLayers.Interface[0]);
        var view = InterfaceView.Create("Gallery", layer, order: 1);
        view.With(new GalleryView());
        // The names of the holder, the buttons and the label must match the Child fields of
        // GalleryView. The shelf has its own panel with a high depth, to stay above the page.
        view.With(
            Kit.Group("page").Fill(),
            new SceneObject("pages", new Panel { Depth = 1000, TakesFocus = false }).With(
                Kit.Row("shelf", 300, 32).Dock(Pivot.Bottom, 0, 2).With(
                    Kit.IconButton("btn_previous", "arrow-left", Tone.Dark, 28).At(-132, 0).Keys(Key.PageUp, Key.PadLeftShoulder),
                    Kit.Text("lb_page", "", TextLook.Small, 220),
                    Kit.IconButton("btn_next", "arrow-right", Tone.Dark, 28).At(132, 0).Keys(Key.PageDown, Key.PadRightShoulder))));
        view.SetLayerOfAll(layer);
        return [view];
    }
}

/// <summary>Turns the pages.</summary>
public sealed class GalleryView : Component
{
    [Child] private readonly Button btn_previous = null!;
    [Child] private readonly Button btn_next = null!;
    [Child] private readonly Label lb_page = null!;
    [Child] private readonly SceneObject page = null!;

    private int shown;

    protected override void OnCreated()
    {
        btn_previous.Clicked += () => Show(shown - 1);
        btn_next.Clicked += () => Show(shown + 1);
        Show(0);
    }

    private void Show(int index)
    {
        // Wraps at both ends: with thirteen pages, -1 becomes 12 and 13 becomes 0.
        shown = (index + Gallery.Pages.Count) % Gallery.Pages.Count;
        foreach (var old in page.Children.ToArray()) old.DestroyNow();
        var built = Gallery.Pages[shown].Build();
        // Pages are built without knowing the gallery's layer, so the whole tree takes it before
        // it joins the view.
        built.SetLayerOfAll(Owner.Layer);
        built.Parent = page;
        lb_page.Text = $"{shown + 1} / {Gallery.Pages.Count}  {Gallery.Pages[shown].Name}";
    }
}
