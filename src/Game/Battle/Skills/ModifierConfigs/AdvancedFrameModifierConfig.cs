namespace Vitrail.Battle.ModifierConfigs;

/// <summary>After a hit the caster is free earlier. Times are frames.</summary>
public class AdvancedFrameModifierConfig() : BaseModifierConfig(ModifierType.AdvancedFrameToSelf)
{
    /// <summary>How much sooner the next attack of a combo is taken.</summary>
    public int valueInFrame;
    public int channelingValueInFrame;
    public int stateBinding;
    public bool applyForFirstHitOnly = true;
}
