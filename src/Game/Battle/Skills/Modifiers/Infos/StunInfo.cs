/*
 * Wraps the stun configuration and borrows the stagger rule for interrupting the target's skill,
 * building a new array on each call.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

public sealed class StunInfo(StunModifierConfig config) : ModifierInfo<StunModifierConfig>(config)
{
    public StaggerInfo.Behavior[] ShowBehaviors() => StaggerInfo.BehaviorsOf(Config);
}
