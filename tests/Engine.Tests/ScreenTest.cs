namespace Vitrail.Engine.Tests;

/// <summary>A run with the real fonts and icons, and a camera to show pieces on.</summary>
public abstract class ScreenTest : TestRun
{
    private const int Layer = 8;

    private readonly SceneObject view = InterfaceView.Create("view", Layer, 1);

    protected ScreenTest()
        : base(TextTests.GameContent) => Scenes.Add(view);

    /// <summary>Shows a copy, as the game does with a template.</summary>
    protected SceneObject Show(SceneObject template)
    {
        template.SetLayerOfAll(Layer);
        var shown = Templates.Instantiate(template, view);
        Frames(1);
        return shown;
    }

    protected static SceneObject Box(string name, int width = 100, int height = 40) => Kit.Group(name, width, height);

    protected static SceneObject Find(string name) => Scenes.Find(name)!;

    protected static Rect RectOf(string name) => Find(name).Get<Widget>()!.RectIn(null);
}
