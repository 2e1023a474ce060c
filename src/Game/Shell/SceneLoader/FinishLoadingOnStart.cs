namespace Vitrail.Shell;

/// <summary>Ends the loading screen for scenes that are ready as soon as they open.</summary>
public sealed class FinishLoadingOnStart : Component
{
    protected override void OnStarted()
    {
        if (GameContext.Active.Count > 0)
            GameContext.First.InjectionBinder.Find<SceneLoader>()?.FinishLoadingScene();
    }
}
