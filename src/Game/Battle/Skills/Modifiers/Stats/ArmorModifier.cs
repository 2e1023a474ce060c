/*
 * Converts the configured level increment into one signed amount at construction and applies it to
 * knockback and knockdown weight alike when the modifier takes effect as main. The constructor
 * chosen by the info type fixes the sign.
 */
namespace Vitrail.Battle;

/// <summary>Super armour and weak armour: shifts both weights of the target by whole levels.</summary>
public sealed class ArmorModifier : BaseModifier
{
    private readonly int delta;

    public ArmorModifier(SuperArmorInfo info, ModifierContext context)
        : base(info, context, info.Config.duration) =>
        delta = WeightLevelMethods.ConvertDeltaLevelToDeltaValue(info.Config.weightIncrement);

    /// <summary>
    /// Takes the increment as a positive number of levels and negates the converted value, so a
    /// positive setting lowers the weights.
    /// </summary>
    public ArmorModifier(WeakArmorInfo info, ModifierContext context)
        : base(info, context, info.Config.duration) =>
        delta = -WeightLevelMethods.ConvertDeltaLevelToDeltaValue(info.Config.weightIncrement);

    /// <summary>
    /// Holds for super armour too, although it raises the weights.
    /// </summary>
    public override bool IsBuff => false;

    protected override void OnDelayedAttachAsMain()
    {
        ChangeStats(FindTargetStats(StatsType.KnockbackWeight), delta);
        ChangeStats(FindTargetStats(StatsType.KnockdownWeight), delta);
    }
}
