/*
 * Creates the 60-frame loop, publishes it as a named binding and as a service, and then starts it.
 */
namespace Vitrail.Shell;

/// <summary>Starts the loop that serves everything outside battles.</summary>
public sealed class InitGameLoopCmd : Command
{
    private const int FramesPerSecond = 60;

    public override void Execute()
    {
        var gameLoop = new GameLoop(nameof(GameLoop), FramesPerSecond);
        InjectionBinder.BindShared(gameLoop, EntryContextInjectionName.GameLoop);
        Service.Set(gameLoop);
        gameLoop.Start();
        // Timing can be null, so it is read only after Start.
        gameLoop.Timing!.Owner.Add<KeepAcrossScenesBehaviour>();
    }
}
