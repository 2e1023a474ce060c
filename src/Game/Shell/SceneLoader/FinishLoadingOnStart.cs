namespace Vitrail.Shell;

/// <summary>For scenes that are ready as soon as they stand: takes the loading screen away.</summary>
public sealed class FinishLoadingOnStart : Component
{
    protected override void OnStarted()
    {
        if (GameContext.Active.Count > 0)
            GameContext.First.InjectionBinder.Find<SceneLoader>()?.FinishLoadingScene();
    }
}
