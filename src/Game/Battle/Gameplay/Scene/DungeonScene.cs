/*
 * Registers how the normal battle and the duel scene are built; the two differ only in their
 * context view. The builders are lambdas, so a new view is made whenever one runs.
 */
namespace Vitrail.Battle;

/// <summary>The battle scenes. Everything else in them is created by <see cref="StartDungeonContextCommand"/>.</summary>
public static class DungeonScene
{
    public const string LogicName = "Logic";
    public const string FpsCounterName = "FPS";

    public static void Register()
    {
        Scenes.Register(PromiseSceneManager.DUNGEON_SCENE, () => Build(new DungeonContextView()));
        Scenes.Register(PromiseSceneManager.PVP, () => Build(new PvpContextView()));
    }

    /// <summary>
    /// The driver begins disabled because its properties are still unset at this point.
    /// </summary>
    private static SceneObject[] Build(DungeonContextView view) =>
        [
            new(LogicName, new DungeonLogicBehaviour { Enabled = false }),
            new(FpsCounterName, new FPSCounter()),
            new(nameof(DungeonContext), view),
        ];
}
