namespace Vitrail.Shell;

/// <summary>Starts the run's own context and keeps it through all scenes.</summary>
public sealed class EntryContextView : ContextView
{
    private const int FramesPerSecond = 60;

    protected override void OnCreated() => Owner.Survives = true;

    protected override void OnStarted()
    {
        Clock.TargetFramesPerSecond = FramesPerSecond;
        Log.Info($"Entry Context | realtimeSinceStartup = {Clock.RealTime}");
        Start(new EntryContext(this));
    }
}
