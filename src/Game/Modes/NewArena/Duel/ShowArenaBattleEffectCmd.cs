namespace Vitrail.Modes;

/// <summary>A duel has become visible.</summary>
public sealed class ShowArenaBattleEffectSignal : Signal;

/// <summary>The fighters face each other for a moment before the duel begins.</summary>
public sealed class ShowArenaBattleEffectCmd : Command
{
    private const float PauseSeconds = 2;

    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    public override void Execute() => Tasks.Run(Pause(), owner: Driver);

    private IEnumerator<Wait> Pause()
    {
        yield return Wait.Frame;
        SetRunning(false);
        yield return Wait.Seconds(PauseSeconds);
        SetRunning(true);
    }

    private void SetRunning(bool isRunning)
    {
        BattleUIView.Instance?.Owner.Active = isRunning;
        Driver.World.EntityWorld.enableUpdate = isRunning;
    }
}
