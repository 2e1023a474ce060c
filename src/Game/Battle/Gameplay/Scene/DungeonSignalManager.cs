namespace Vitrail.Battle;

/// <summary>The current battle's signals, registered with <see cref="Service"/> for code that injection does not reach.</summary>
public sealed class DungeonSignalManager
{
    [Inject]
    public PauseDungeonLogicSignal PauseDungeonLogicSignal { get; private set; }

    [Inject]
    public UnPauseDungeonLogicSignal UnPauseDungeonLogicSignal { get; private set; }

    [Inject]
    public SpawnMonsterByAIBehaviourSignal SpawnMonsterByAiBehaviourSignal { get; private set; }

    [Inject]
    public OnWinSignal OnWinSignal { get; private set; }

    [Inject]
    public ShowAchievementUnlockPopupSignal ShowAchievementUnlockPopupSignal { get; private set; }
}
