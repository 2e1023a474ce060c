namespace Vitrail.Battle.ModifierConfigs;

/// <summary>The target can't do anything. The duration of a stagger doesn't count here.</summary>
public class StunModifierConfig : StaggerModifierConfig
{
    public float duration;

    /// <summary>A hit by another skill ends it early.</summary>
    public bool cancelByHitTarget;

    public StunModifierConfig()
        : base(ModifierType.Stun) => loopAnimation = "Stun";
}
