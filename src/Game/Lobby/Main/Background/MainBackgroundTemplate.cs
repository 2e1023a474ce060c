/*
 * Builds the scene behind the menus for two asset paths that differ only in the place loaded. The
 * camera entity carries LobbyScenery, and the stage holds three empty containers, one for each
 * kind of model logic. MainBackgroundView finds these by name and fills them.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.MAIN_BACKGROUND_VIEW)]
[Template(AssetPaths.CHAR_SELECT_BACKGROUND_VIEW)]
internal sealed class MainBackgroundTemplate : ITemplate
{
    /// <summary>Units from the ground to the middle of the view.</summary>
    private const float EyeHeight = 1.12f;

    public SceneObject Build(string path)
    {
        // Any path other than the main background gets the hall.
        var place = path == AssetPaths.MAIN_BACKGROUND_VIEW ? "Terrace" : "HallOfWindows";
        var camera = new Camera { LayerMask = 1 << GameLayers.Default, Background = Color.Black };
        var framing = new CameraOffsetTarget
        {
            mainSceneOffset = Offset(1.2f),
            inventoryOffset = Offset(2.3f),
            characterSelectionOffset = Offset(0.45f),
            petOffset = Offset(2),
            costumeOffset = Offset(1.62f),
        };
        return new SceneObject("MainSceneBackGround", new MainBackgroundView()).With(
            new SceneObject("Eye", camera, new Camera2D(), new LobbyScenery($"Maps/Map0/Terrain/{place}")).At(0, EyeHeight),
            new SceneObject("pointer", new BackgroundPointer()),
            new SceneObject("stage", framing).With(
                new SceneObject("modelContainer"),
                new SceneObject("characterSelectionModelContainer"),
                new SceneObject("petModelContainer")
            )
        );
    }

    /// <summary>
    /// Minimum and maximum are equal, so a screen has one fixed offset; only x differs between
    /// screens.
    /// </summary>
    private static CameraOffsetTarget.Data Offset(float x) => new() { minimum = new(x, EyeHeight), maximum = new(x, EyeHeight) };
}
