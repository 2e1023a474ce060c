/*
 * Builds the selection scene as one object named after its SceneName, and starts the scene's
 * context from it.
 */
namespace Vitrail.Lobby;

public sealed class CharacterSelectionContextView : ContextView
{
    public static IEnumerable<SceneObject> BuildScene() => [new(nameof(SceneName.CharacterSelection), new CharacterSelectionContextView())];

    protected override void OnStarted() => Start(new CharacterSelectionContext(this));
}
