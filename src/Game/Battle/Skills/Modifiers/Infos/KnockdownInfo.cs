/*
 * Gives knockdown, trip and launcher configs a type each. Trip and launcher are also
 * KnockdownInfo, so a type switch must test for them first.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

public class KnockdownInfo(KnockdownModifierConfig config) : ThrowInfo<KnockdownModifierConfig>(config);

public sealed class TripInfo(TripModifierConfig config) : KnockdownInfo(config);

public sealed class LauncherInfo(LauncherModifierConfig config) : KnockdownInfo(config)
{
    public bool IsCaculateDistanceFromCaster { get; } = config.isCaculateDistanceFromCaster;

    /// <summary>How fast the clip of the rise plays.</summary>
    public float SpeedForUpperAnimation => 1;
}
