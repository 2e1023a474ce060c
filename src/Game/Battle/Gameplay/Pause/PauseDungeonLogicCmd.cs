namespace Vitrail.Battle;

/// <summary>Stops waves, goals and gates; the creatures go on.</summary>
public sealed class PauseDungeonLogicCmd : Command
{
    [Inject]
    private DungeonLogic DungeonLogic { get; set; }

    public override void Execute() => DungeonLogic.Stop();
}

public sealed class UnPauseDungeonLogicCmd : Command
{
    [Inject]
    private DungeonLogic DungeonLogic { get; set; }

    public override void Execute() => DungeonLogic.Start();
}
