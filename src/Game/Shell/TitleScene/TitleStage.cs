using System.Diagnostics;

namespace Vitrail.Shell;

/// <summary>The picture behind the title: five figures in front of the window that they stepped out of, and its slow light.</summary>
public sealed class TitleStage : Component
{
    private const string Window = "Maps/Map0/Terrain/WestWindow",
        Light = "Effect/Effect_UI/Prefab/Title/WindowLight";

    /// <summary>Half the visible height at the default aspect ratio, and the height of the view's centre.</summary>
    private const float HalfView = 2.75f,
        EyeHeight = 1.6f;

    /// <summary>The camera sways to each side, for parallax.</summary>
    private const float Swing = 0.22f,
        SwingSeconds = 24;

    private const float WindowHeight = 2.1f;

    /// <summary>What preparing may take of a frame before it waits for the next.</summary>
    private const int MillisecondsOfFrame = 20;

    /// <summary>Later entries are in front.</summary>
    private static readonly (Character Hero, float X, bool LooksLeft)[] Heroes =
    [
        (Character.Durud, -3.5f, true),
        (Character.Dazave, 3.62f, false),
        (Character.Zoriv, -1.6f, true),
        (Character.Morvak, 1.5f, false),
        (Character.Davoziv, 0, false),
    ];

    private Camera eye = null!;

    /// <summary>The figures of the heroes, which are ready to be shown once the title has been.</summary>
    public static IEnumerable<string> HeroPaths => Heroes.Select(place => PathOf(place.Hero));

    /// <summary>
    /// Builds the templates, a few per frame, so that the title opens immediately and the loading screen does not stutter.
    /// </summary>
    public static IEnumerator<Wait> Prepare()
    {
        string[] paths = [Window, Light, .. HeroPaths, AssetPaths.TITLE_SCENE_POPUP];
        var time = Stopwatch.StartNew();
        foreach (var path in paths)
        {
            Templates.Find(path);
            if (time.ElapsedMilliseconds < MillisecondsOfFrame)
                continue;
            yield return Wait.Frame;
            time.Restart();
        }
    }

    protected override void OnCreated()
    {
        eye = new() { LayerMask = 1 << GameLayers.Default, Background = Color.Black };
        new SceneObject("Eye", eye).SetParent(Owner);
        Look();
        Make(Window);
        var light = Make(Light);
        light.Transform.LocalPosition = new(0, WindowHeight);
        foreach (var glow in light.GetAllInChildren<Renderer>())
            glow.SortOrder = WorldOrder.Ground - 1;
        for (var i = 0; i < Heroes.Length; i++)
            Place(Heroes[i], i);
        Curtain.Rise();
    }

    protected override void OnFrame() => Look();

    /// <summary>Shows as much as the interface does, so that both keep together in every window.</summary>
    private void Look()
    {
        eye.Size = HalfView * Interface.Height / Interface.MinHeight;
        eye.Transform.LocalPosition = new(Swing * MathF.Sin((float)(Clock.RealTime * Math.Tau / SwingSeconds)), EyeHeight);
    }

    private void Place((Character Hero, float X, bool LooksLeft) place, int order)
    {
        var hero = Make(PathOf(place.Hero));
        hero.Transform.LocalPosition = new(place.X, 0);
        if (place.LooksLeft)
            hero.Transform.LocalEuler = new(0, 180, 0);
        foreach (var part in hero.GetAllInChildren<Renderer>())
            part.SortOrder += order;
    }

    private static string PathOf(Character hero) => $"Figures/Heroes/{hero}";

    private SceneObject Make(string path) => Templates.Instantiate(Templates.Find(path)!, Owner);
}
