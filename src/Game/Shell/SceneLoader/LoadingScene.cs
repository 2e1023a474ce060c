/*
 * Builds the loading screen's object tree, which LoadingSceneView then drives. A camera draws the
 * place and the hero, and the interface with bar, tip and problem dialog lies over it. SceneLoader
 * finds the view once the loading scene is open and makes the hidden container active.
 */
namespace Vitrail.Shell;

/// <summary>The screen between two scenes.</summary>
public static class LoadingScene
{
    /// <summary>Over all cameras of the scenes that come and go.</summary>
    private const int CameraOrder = 100;

    /// <summary>
    /// LoadingSceneView shows one of these at random, so the list must not be empty.
    /// </summary>
    private static readonly string[] Places =
    [
        "Maps/Map4/Terrain/KilnStreet",
        "Maps/Map5/Terrain/SunkenChoir",
        "Maps/Map6/Terrain/UnderTheBoughs",
        "Maps/Map7/Terrain/Petals",
    ];

    public static IEnumerable<SceneObject> Build()
    {
        var screen = Screen(new(Places, [.. TitleStage.HeroPaths]));
        screen.Survives = true;
        return [screen];
    }

    /// <summary>
    /// The object names match the view's [Child] fields, such as "lb_tip" and "btn_retry"; rename
    /// both together. The picture's camera has order 100 and the interface 101, both below the
    /// curtain's 200.
    /// </summary>
    public static SceneObject Screen(LoadingSceneView view)
    {
        var layer = Layers.Index(GameLayers.Loading);
        var screen = InterfaceView
            .Create("LoadingScreen", layer, CameraOrder + 1)
            .With(view)
            .With(
                new SceneObject(
                    "bg",
                    new Camera
                    {
                        LayerMask = Layers.Mask(GameLayers.LoadingPicture),
                        Order = CameraOrder,
                        Size = 3.9f,
                        Background = Color.Black,
                    }
                ),
                // The new scene stands behind the picture before the bar is full, and must not be pressed yet.
                Kit.Mask("cover", alpha: 0),
                Kit.Group("container")
                    .Fill()
                    .Hidden()
                    .With(
                        Kit.Bar("ProgressBar", 560, 26, Tone.Amber).Dock(Pivot.Bottom, 0, 92),
                        Kit.Glass("tip", Kit.Text("lb_tip", TextLook.Strong)).Width(860).Dock(Pivot.Bottom, 0, 28).Hidden(),
                        Problem().Hidden()
                    )
            );
        // Comes after the tree is complete, so that the parts added above get the layer too.
        screen.SetLayerOfAll(layer);
        return screen;
    }

    /// <summary>
    /// The texts start empty because ShowProblem fills in the message and both button labels.
    /// </summary>
    private static SceneObject Problem() =>
        Kit.Dialog(
            "problem",
            "",
            Kit.Text("lb_problem", TextLook.Question),
            Kit.Row(Kit.Button("btn_other", "", Tone.Violet), Kit.Button("btn_retry", ""))
        );
}
