namespace Vitrail.Shell;

/// <summary>The player enters the lobby.</summary>
public sealed class LoadMainSceneSignal : Signal;

public sealed class LoadMainSceneCmd : Command
{
    [Inject]
    private SceneLoader SceneLoader { get; set; }

    public override void Execute()
    {
        SceneLoader.LoadScene(new() { SceneName = nameof(SceneName.Main) });
        InjectionBinder.Find<BuffSkillCombatContainer>()?.Clear();
    }
}
