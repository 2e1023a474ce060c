using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Queries and event hooks that a skill may override.</summary>
public abstract partial class Skill
{
    /// <summary>The caster can run while it channels.</summary>
    public virtual bool IsMoveable => false;
    public virtual bool IsJumpable => false;
    public virtual bool IsInterruptibleWhileChanneling => false;

    /// <summary>The first phase begins with the cast and every later one with a hit; otherwise the class switches by itself.</summary>
    public virtual bool ShouldAutomaticallySwitchToNextPhase => true;
    public virtual bool IgnoreMinSpeedOnAirForDashes => false;
    public virtual bool ShouldConsumeCastingRequest => true;

    public abstract void OnFinish(Character caster);
    public abstract void OnProjectileHitObstacles(ProjectileComponent projectile, IReadOnlyList<SceneObject> obstacles);

    /// <summary>The three lists run side by side.</summary>
    public virtual void OnProjectileHitTargets(
        ProjectileComponent projectile,
        IReadOnlyList<Character> hitTargets,
        IReadOnlyList<float> weights,
        IReadOnlyList<Vector2> impactPositions
    )
    {
        if (ShouldAutomaticallySwitchToNextPhase)
            SwitchToNextPhase();
    }

    public virtual void OnDamageThroughShield(
        ProjectileComponent projectile,
        IReadOnlyList<Character> hitTargets,
        float shieldDamageReduction
    ) { }

    public virtual void OnProjectileContactTargets(ProjectileComponent projectile, IReadOnlyList<Character> hitTargets) { }

    public virtual void OnMyProjectileBeHitByEnemyProjectile(ProjectileComponent mine, ProjectileComponent enemy) { }

    public virtual void OnSuccessulShieldBlock(ProjectileComponent shield) { }

    public virtual void OnProjectileDestroy(ProjectileComponent projectile) => projectiles.Remove(projectile);

    public virtual void OnPhaseSwitched() { }

    public virtual void OnJumpBegin() { }

    public virtual void OnJumpEnd() { }

    /// <summary>The caster landed a critical hit with any skill.</summary>
    public virtual void OnDamageToEntity(DamageTarget target) { }

    public virtual void OnCasterDeath(Character character) => character.PostCritDamageEvent -= OnDamageToEntity;

    /// <summary>Freezes briefly to give a hit its impact.</summary>
    public virtual void PauseForLockFrame() { }

    public virtual void UnpauseForLockFrame() { }

    /// <summary>A projectile touched the caster.</summary>
    public virtual void OnBeHit(Character hittingCaster) { }

    /// <summary>Another entity's skill damaged the caster.</summary>
    public virtual void OnDamageDealtEvent(Character hittingCaster) { }

    public virtual void OnOtherSkillHitTarget(Skill otherSkill, Character target) { }

    public virtual void OnCasterTakingDamage(float damage) { }

    public virtual void OnComboCount(int combo) { }

    public virtual void OnPreDamageCalculation(Character caster, Character target, DamageFromAttack.SourceHistory sourceHistory) { }

    public virtual void OnKillEnemy(Character deadCharacter) { }

    public virtual void OnCastSkill(SkillId skillId) { }

    /// <summary>True saves the caster's life, with the damage and the health that are handed out.</summary>
    public virtual bool OnReceiveFatalDamage(
        Character dealer,
        int damage,
        int healthBefore,
        int healthAfter,
        out int damageOut,
        out int healthAfterOut
    )
    {
        damageOut = damage;
        healthAfterOut = 1;
        return false;
    }

    protected virtual void OnUpdate(float dt) { }

    protected virtual void OnLateUpdate(float dt) { }

    /// <summary>Sees what an event that isn't a projectile has started.</summary>
    protected virtual void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element) { }

    protected virtual bool IsEventTriggerable(BaseEvent skillEvent) => true;

    protected virtual float OnDurationIncreasedBy(float increase, float newDuration) => newDuration;

    protected abstract IReadOnlyList<ProjectileComponent> LaunchProjectiles(BaseEvent skillEvent);
}
