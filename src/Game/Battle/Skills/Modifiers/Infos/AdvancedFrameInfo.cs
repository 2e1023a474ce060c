/*
 * Converts the configured frame counts to seconds once, at construction, and fixes the receiver as
 * Target.Self.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>By how many seconds the caster is free earlier.</summary>
public sealed class AdvancedFrameInfo(AdvancedFrameModifierConfig config) : ModifierInfo<AdvancedFrameModifierConfig>(config, Target.Self)
{
    public float Value { get; } = Seconds(config.valueInFrame);
    public float ChannelingValue { get; } = Seconds(config.channelingValueInFrame);
    /// <summary>
    /// This config value is a frame count too, although its name does not say so.
    /// </summary>
    public float StateBindingValue { get; } = Seconds(config.stateBinding);
}
