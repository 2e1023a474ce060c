namespace Vitrail.Battle;

/// <summary>Adds charges to the caster's healing skills. They are kept; the duration only shows the buff.</summary>
public sealed class HealingChargeModifier(HealingChargeInfo info, ModifierContext context)
    : BaseModifier(info, context, info.Config.duration),
        PowerScalable
{
    private readonly int charges = info.Config.value;
    private int numberOfBonusCharge;

    public override bool IsBuff => true;

    /// <summary>For this kind the scale is a number of extra charges.</summary>
    public void SetPowerScale(float value)
    {
        var bonus = Numbers.ToInt(value);
        if (IsApplied)
            AddCharges(bonus - numberOfBonusCharge);
        numberOfBonusCharge = bonus;
    }

    protected override void OnDelayedAttachAsMain() => AddCharges(charges + numberOfBonusCharge);

    private void AddCharges(int count)
    {
        foreach (var (id, requirement) in Caster.GetSkillCastingRequirements())
            if (id.Category == SkillCategory.Healing)
                requirement.SetMaxCharge(count);
    }
}
