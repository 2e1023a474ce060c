namespace Vitrail.Battle;

/// <summary>Lies over a hero's health bar while a shield protects him.</summary>
public sealed class ShieldBarView : Component
{
    [Child]
    private readonly Label shieldPercentLb;

    [Child]
    private readonly Shape sp_Shielddrop;

    [Child]
    private readonly Shape sp_originalHealth;

    private HpShieldModifier? hpShieldModifier;

    public void UpdateSpBar(Entity entity)
    {
        var shield = FindShield(entity);
        var isNew = shield != hpShieldModifier;
        hpShieldModifier = shield;
        Owner.Active = shield != null;
        if (shield == null)
            return;

        if (isNew)
            sp_originalHealth.Fill = entity.GetComponent<HealthComponent>()!.Percent;
        var fraction = BarFraction.Of(shield.ShowCurrentHpOfShield(), shield.ShowMaxHpOfShield());
        if (!isNew && fraction == sp_Shielddrop.Fill)
            return;

        sp_Shielddrop.Fill = fraction;
        shieldPercentLb.Text = BarFraction.ToPercent(fraction);
    }

    /// <summary>The newest shield. It is searched for because a passive skill can attach one before this view exists.</summary>
    private static HpShieldModifier? FindShield(Entity entity)
    {
        if (entity.GetComponent<SkillComponent>()?.Character?.GetListModifiers() is not { } modifiers)
            return null;

        for (var i = modifiers.Count - 1; i >= 0; i--)
        {
            if (modifiers[i] is HpShieldModifier shield)
                return shield;
        }
        return null;
    }
}
