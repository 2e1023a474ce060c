namespace Vitrail.Shell;

/// <summary>Starts the title's context, which ends with the scene.</summary>
public sealed class TitleSceneContextView : ContextView
{
    protected override void OnStarted() => Start(new TitleSceneContext(this));
}
