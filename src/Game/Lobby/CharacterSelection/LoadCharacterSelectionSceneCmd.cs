/*
 * Asks the scene loader for the character selection scene, whose name is taken from the enum
 * member so that both stay in step.
 */
namespace Vitrail.Lobby;

/// <summary>Lets the player choose a hero.</summary>
public sealed class LoadCharacterSelectionSceneSignal : Signal;

public sealed class LoadCharacterSelectionSceneCmd : Command
{
    [Inject]
    private readonly SceneLoader SceneLoader = null!;

    public override void Execute() => SceneLoader.LoadScene(new() { SceneName = nameof(SceneName.CharacterSelection) });
}
