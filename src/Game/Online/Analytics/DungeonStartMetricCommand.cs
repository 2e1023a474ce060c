namespace Vitrail.Online;

/// <summary>Reports the start of a battle.</summary>
public sealed class DungeonStartMetricCommand : Command
{
    public override void Execute() { } // NotBuilt.Yet()
}
