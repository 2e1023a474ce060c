namespace Vitrail.Battle.CombatStats;

/// <summary>How heavy a combatant is against each kind of knock effect.</summary>
/// <param name="weights">Against staggers, against blasts and launchers, and against knockdowns.</param>
public sealed class CharacterStats(WeightLevel[] weights, bool ragdollable)
{
    public WeightLevel StaggerWeight { get; } = weights[0];
    public WeightLevel BlastAndLauncherWeight { get; } = weights[1];
    public WeightLevel KnockdownWeight { get; } = weights[2];
    public bool Ragdollable { get; } = ragdollable;

    public float GetFinalStats(StatsType statsType) =>
        statsType switch
        {
            StatsType.KnockdownWeight => KnockdownWeight.ToFloat(),
            StatsType.KnockbackWeight => StaggerWeight.ToFloat(),
            _ => WeightLevelMethods.MIN.ToFloat(),
        };
}
