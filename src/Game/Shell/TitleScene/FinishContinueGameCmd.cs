namespace Vitrail.Shell;

/// <summary>Leaves the title for the game.</summary>
public sealed class FinishContinueGameCmd : Command
{
    [Inject]
    private SceneLoader SceneLoader { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private InitConfigOverrideInResourcesSignal InitConfigOverrideInResourcesSignal { get; set; }

    public override void Execute()
    {
        SceneLoader.LoadScene(new() { SceneName = PromiseSceneManager.BATTLE_SCENE });
        Metrics.System.SendTapToPlay();
        InitConfigOverrideInResourcesSignal.Dispatch();
    }
}
