namespace Vitrail.Shell;

/// <summary>The place where a time could be fetched; the game trusts the device's clock and goes on.</summary>
public sealed class GetTimeFromServerCmd : Command
{
    [Inject]
    private StartEntryContextSignal StartEntryContextSignal { get; set; }

    public override void Execute() => StartEntryContextSignal.Dispatch();
}
