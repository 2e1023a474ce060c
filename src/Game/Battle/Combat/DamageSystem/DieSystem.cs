namespace Vitrail.Battle;

/// <summary>Runs the finishing move against a boss or an arena opponent.</summary>
public sealed class DieSystem
{
    private static readonly RunState<DieSystem?> Latest = new(() => null);

    private bool shouldTrackChannelingFinishOfGuardBreak;

    public DieSystem(
        PromiseWorld promiseWorld,
        DamageSystem damageSystem,
        HeroAndMonsterConfig heroAndMonsterConfig,
        uint uidOfEntityToEvaluate,
        CombatContext.PlayMode playMode
    ) => Latest.Value = this;

    /// <summary>The system of the latest battle.</summary>
    public static DieSystem? instance => Latest.Value;

    public Entity? bossEntity { get; set; }

    public void UpdateBossEntity(Entity entity) => bossEntity = entity;

    public void TriggerVulnerableStateAndStartDistanceTracking() => shouldTrackChannelingFinishOfGuardBreak = true;

    public void StopPvpFatalityCounter() => throw NotBuilt.Yet();

    /// <summary>Called at the end of every damage step.</summary>
    public void Update()
    {
        if (shouldTrackChannelingFinishOfGuardBreak)
            throw NotBuilt.Yet();
    }
}
