namespace Vitrail.Shell;

/// <summary>Continues the start-up without a request: the game uses the device's clock.</summary>
public sealed class GetTimeFromServerCmd : Command
{
    [Inject]
    private StartEntryContextSignal StartEntryContextSignal { get; set; }

    public override void Execute() => StartEntryContextSignal.Dispatch();
}
