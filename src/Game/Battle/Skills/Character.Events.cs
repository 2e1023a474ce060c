/*
 * Forwards battle events to the combatant's ongoing skills and modifiers, and turns damage into
 * healing. The event methods walk these collections in order; with withNew, a walk also reaches
 * entries added while it runs. Jump events go to the channeling skill alone. Healing runs through
 * HealFrom and Heal, which obeys CanReceivedHealthFromOtherSource. A listener of the critical hit
 * event that throws is logged, while an exception from a skill or modifier ends the walk and
 * reaches the caller.
 */
namespace Vitrail.Battle.Skills;

/// <summary>Passes on what happens in the battle to the skills and modifiers that run.</summary>
public abstract partial class Character
{
    /// <summary>Whether life steal and recovery may heal the combatant.</summary>
    public bool CanReceivedHealthFromOtherSource { get; set; } = true;

    /// <summary>The combatant landed a critical hit.</summary>
    public event Action<DamageTarget>? PostCritDamageEvent;

    public void NotifyCritDamage(DamageTarget target) => Raise(PostCritDamageEvent, listener => listener(target));

    public void NotifyJumpBegin()
    {
        // The call relies on channelingSkill being set whenever IsChanneling is true.
        if (IsChanneling)
            channelingSkill!.OnJumpBegin();
    }

    public void NotifyJumpEnd()
    {
        if (IsChanneling)
            channelingSkill!.OnJumpEnd();
    }

    public void PauseForLockFrame()
    {
        foreach (var skill in ongoingSkills.Forward())
            skill.PauseForLockFrame();
    }

    public void UnpauseForLockFrame()
    {
        foreach (var skill in ongoingSkills.Forward())
            skill.UnpauseForLockFrame();
    }

    /// <summary>Also reaches skills that the death triggers.</summary>
    public void OnMyDeath(Character deadCharacter)
    {
        foreach (var skill in ongoingSkills.Forward(withNew: true))
            skill.OnCasterDeath(deadCharacter);
        // Modifiers come second, so one that a skill has added in response to the death hears of
        // it too.
        foreach (var modifier in ongoingModifiers.Forward(withNew: true))
            modifier.OnCharacterDeath(deadCharacter);
    }

    public void OnKillEnemy(Character deadCharacter)
    {
        foreach (var skill in ongoingSkills.Forward())
            skill.OnKillEnemy(deadCharacter);
    }

    public void OnCastSkill(SkillId skillId)
    {
        foreach (var skill in ongoingSkills.Forward())
            skill.OnCastSkill(skillId);
    }

    /// <summary>Queries the skills in order for one that prevents the combatant's death.</summary>
    public bool OnReceiveFatalDamage(
        Character dealer,
        int damage,
        int healthBefore,
        int healthAfter,
        out int damageOut,
        out int healthAfterOut
    )
    {
        // The skill is queried before IsInDeathDoor is read, so its handler runs in that state as
        // well, but its yes doesn't count and the walk goes on. The first yes that counts ends the
        // walk, and that skill's out values stand.
        foreach (var skill in ongoingSkills.Forward())
            if (skill.OnReceiveFatalDamage(dealer, damage, healthBefore, healthAfter, out damageOut, out healthAfterOut) && !IsInDeathDoor)
                return true;
        // Skills whose answer didn't count may have written to the out values, so both are set
        // back to what the caller passed in.
        damageOut = damage;
        healthAfterOut = healthAfter;
        return false;
    }

    /// <summary>The combatant landed.</summary>
    public void OnGroundEvent()
    {
        foreach (var skill in ongoingSkills.Forward(withNew: true))
            skill.OnGroundEvent();
    }

    public void OnBeHit(Character hittingCaster)
    {
        foreach (var skill in ongoingSkills.Forward(withNew: true))
            skill.OnBeHit(hittingCaster);
    }

    /// <summary>Another entity's skill damaged the combatant.</summary>
    public void OnDamageDealt(Skill sourceSkill, Character caster)
    {
        foreach (var skill in ongoingSkills.Forward(withNew: true))
            skill.OnDamageDealt(caster);
        foreach (var modifier in ongoingModifiers.Forward(withNew: true))
            modifier.OnTargetBeHit(sourceSkill, caster);
    }

    public void OnOtherSkillHitTarget(Skill otherSkill, Character target, int damage)
    {
        foreach (var skill in ongoingSkills.Forward(withNew: true))
            skill.OnOtherSkillHitTarget(otherSkill, target);
        // Only modifiers learn the damage; skills get just the other skill and the target.
        foreach (var modifier in ongoingModifiers.Forward())
            modifier.OnSkillHitTarget(otherSkill, target, damage);
    }

    public void OnModifierHitTarget(Modifier source, Character target, int damage)
    {
        // The source isn't filtered out, so an ongoing modifier also hears of its own hits and
        // must compare itself with the source if that matters.
        foreach (var modifier in ongoingModifiers.Forward())
            modifier.OnModifierHitTarget(source, target, damage);
    }

    public void OnComboCount(int combo)
    {
        foreach (var skill in ongoingSkills.Forward())
            skill.OnComboCount(combo);
    }

    public void OnPreDamageCalculation(Character caster, Character target, DamageFromAttack.SourceHistory sourceHistory)
    {
        foreach (var skill in ongoingSkills.Forward())
            skill.OnPreDamageCalculation(caster, target, sourceHistory);
    }

    /// <summary>Life steal.</summary>
    public void NotifyDamageToTarget(int damage) => HealFrom(damage, StatsType.LifeStealScale, StatsType.LifeStealUp);

    /// <summary>Recovery from being hurt.</summary>
    public void NotifyReceivedDamageFromTarget(int damage)
    {
        // The dead don't recover, so a fatal hit can't heal its victim.
        if (!Entity.GetComponent<HealthComponent>()!.IsDead)
            HealFrom(damage, StatsType.HpRecoveryScale, StatsType.HpRecoveryUp);
    }

    internal static void Raise<T>(T? listeners, Action<T> call)
        where T : Delegate
    {
        // Without subscribers the delegate is null and the loop runs zero times. Calling the
        // listeners one by one, not the whole delegate, lets the rest run after one throws.
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                call(listener);
            }
            catch (Exception error)
            {
                DLog.LogException(error);
            }
        }
    }

    private void HealFrom(int damage, StatsType scale, StatsType flat)
    {
        // The two parts are separate recoveries, each rounded by itself. A scale of 0.1 on 50
        // damage heals 5, and a flat value of 3 then heals 3 more.
        Heal(BakedValue(scale) * damage);
        Heal(BakedValue(flat));
    }

    /// <summary>
    /// A stat that the combatant lacks counts as 0 and so heals nothing.
    /// </summary>
    private float BakedValue(StatsType type) => Entity.GetComponent<StatsComponent>()!.CharacterStats.FindStats(type)?.BakedFloatValue ?? 0;

    private void Heal(float amount)
    {
        // Health is whole points, so an amount that rounds to 0 or below causes no recovery and no
        // entry in the history.
        if (CanReceivedHealthFromOtherSource && Numbers.Round(amount) is > 0 and var points)
            Entity.GetComponent<HealthComponent>()!.RecoverHealthBy(points, saveInHistory: true);
    }
}
