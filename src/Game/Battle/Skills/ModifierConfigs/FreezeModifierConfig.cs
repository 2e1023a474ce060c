namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Holds caster and target still, each for its own time. Times are frames.</summary>
public class FreezeModifierConfig : LockFrameModifierConfig
{
    /// <summary>A hit ends it early.</summary>
    public bool cancelByHitTarget;

    public FreezeModifierConfig()
        : base(ModifierType.Freeze) { }
}
