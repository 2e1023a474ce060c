namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Stops everything for a moment to give a hit its force. Times are frames.</summary>
public class LockFrameModifierConfig : BaseModifierConfig
{
    public int delayInFramesForCaster;
    public int delayInFramesForTarget;
    public float durationInFramesForCaster;
    public float durationInFramesForTarget;

    /// <summary>Also freezes all other entities.</summary>
    public bool lockGlobally;
    public int delayInFramesForGlobal;
    public int durationInFramesForGlobal;

    public LockFrameModifierConfig()
        : this(ModifierType.LockFrame) { }

    protected LockFrameModifierConfig(ModifierType type)
        : base(type) { }
}
