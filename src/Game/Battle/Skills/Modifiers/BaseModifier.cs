using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>
/// Runs what all modifiers share: the delay, the lifetimes, the visual effects and the cleanup. A kind makes its changes
/// in <see cref="OnDelayedAttachAsMain"/> and registers the reverse of each with <see cref="UndoOnExit"/>. That way exactly
/// what was changed is restored, once, however and whenever the modifier leaves.
/// </summary>
public abstract partial class BaseModifier : Modifier
{
    private readonly ModifierInfo info;
    private readonly Lifetime[] mainLifetimes;
    private readonly ModifierEffects? effects;
    private readonly StatsComponent casterStats;
    private Stack<Action>? undos;
    private ModifierAttachType attachType;
    private double elapsed;
    private float powerScaleFromEquipmentSkill = 1;
    private bool isAttachCalled;
    private bool aborted;

    /// <param name="duration">Seconds.</param>
    protected BaseModifier(ModifierInfo info, ModifierContext context, float duration)
        : this(info, context, new DurationBasedLifetime(duration)) { }

    protected BaseModifier(ModifierInfo info, ModifierContext context, Lifetime lifetime)
    {
        new NotNullReference().Check(info, "modifier info");
        new NotNullReference().Check(context.Caster, "caster entity");
        new NotNullReference().Check(context.Target, "target entity");
        this.info = info;
        Context = context;
        Type = info.ShowType();

        // The caster may leave the world while the modifier runs, and its entity object is then reused.
        Caster = context.Caster.GetComponent<SkillComponent>()!.Character!;
        casterStats = context.Caster.GetComponent<StatsComponent>()!;
        Carrier = OfTarget<SkillComponent>().Character!;

        // The delay counts twice: lifetimes include it, and they only advance once it has passed.
        (lifetime as DurationBasedLifetime)?.SetDelay(info.DelayToApply);
        mainLifetimes = info.IsDependentOnSkill ? [lifetime, new ParentSkillBasedLifetime(info.ShowParentSkill()!)] : [lifetime];
        if (info.ShowVfxConfig().Count > 0)
            effects = new(info.ShowVfxConfig(), context.Environment, OnVfxTemplateSpawn);
    }

    public virtual string Name => Type.ToString();
    public ModifierType Type { get; }
    public virtual int SubType => 1;
    public abstract bool IsBuff { get; }
    public object[] Cookies => [info];

    public bool IsFinish =>
        aborted || (attachType == ModifierAttachType.Sub ? isSubActionOver : Array.Exists(mainLifetimes, lifetime => lifetime.IsEnd));

    /// <summary>The cast that brought the modifier, if one did.</summary>
    public Skill? Source => Context.Skill;

    protected ModifierContext Context { get; }
    protected Character Caster { get; }

    /// <summary>The host that runs the modifier: the target's, except for kinds that a hit hands to the caster.</summary>
    protected Character Carrier { get; private set; }

    /// <summary>The kind's own lifetime.</summary>
    protected Lifetime Lifetime => mainLifetimes[0];

    /// <summary>The delay has passed and the modifier has not left yet.</summary>
    protected bool IsApplied { get; private set; }

    protected MovementComponent TargetMovement => OfTarget<MovementComponent>();
    protected Animation TargetAnimation => OfTarget<AnimationComponent>().Animation!;
    protected HealthComponent TargetHealth => OfTarget<HealthComponent>();
    protected SceneObjectComponent TargetBody => (SceneObjectComponent)OfTarget<EntitySceneObjectComponent>();

    public void Update(float dt)
    {
        elapsed += dt;
        CheckSubAction();
        if (elapsed < info.DelayToApply)
            return;
        if (attachType == ModifierAttachType.Main && !isAttachCalled)
            Apply();
        UpdateLyingExtension(dt);
        effects?.Update(Carrier, ShowAge(), dt);
        OnUpdate(dt);
        foreach (var lifetime in mainLifetimes)
            lifetime.Update(dt);
    }

    public void LateUpdate(float dt)
    {
        effects?.LateUpdate(dt);
        OnLateUpdate(dt);
    }

    public virtual void OnReplaceOtherModifiers(Character target, IReadOnlyList<Modifier> others) =>
        effects?.SkipsStartup = others.Any(other => other.Type == Type);

    public void OnAttachAsMain(Character target)
    {
        Carrier = target;
        attachType = ModifierAttachType.Main;
        effects?.Update(Carrier, ShowAge(), 0);
        OnAttach();
        if (info.DelayToApply == 0)
            Apply();
    }

    public void OnBeReplaced(Character target) => Exit();

    public virtual void OnDetach(Character target) => Exit();

    public void Interrupt() => aborted = true;

    public ModifierAttachType ShowAttachType() => attachType;

    public IReadOnlyList<Lifetime> ShowLifetimes() => mainLifetimes;

    public float ShowAge() => (float)elapsed;

    public string ShowIcon() => info.ShowIcon();

    public float ShowSuccessRate() => info.ShowSuccessRate();

    public float ShowPowerScaleFromEquipmentSkill() => powerScaleFromEquipmentSkill;

    /// <summary>0 stands for "no scale" and is stored as 1.</summary>
    public void SetPowerScaleFromEquipmentSkill(float scale) => powerScaleFromEquipmentSkill = scale == 0 ? 1 : scale;

    public virtual bool ShouldStackingBy(Modifier other) => false;

    public virtual bool TryQueryingState(out MainModifierState state)
    {
        state = MainModifierState.Ground;
        return false;
    }

    public virtual void OnOtherModifierInterrupt(Modifier other) { }

    public virtual void OnCharacterDeath(Character deadCharacter) { }

    public virtual void OnTargetBeHit(Skill sourceSkill, Character caster) { }

    public virtual void OnSkillHitTarget(Skill skill, Character target, int damage) { }

    public virtual void OnModifierHitTarget(Modifier modifier, Character target, int damage) { }

    /// <summary>Called when the modifier is attached as main, before its delay.</summary>
    protected virtual void OnAttach() { }

    /// <summary>Called when the modifier is attached as main and its delay has passed.</summary>
    protected virtual void OnDelayedAttachAsMain() { }

    /// <summary>Called once the delay has passed, for either attach type.</summary>
    protected virtual void OnUpdate(float dt) { }

    /// <summary>Called during the delay too.</summary>
    protected virtual void OnLateUpdate(float dt) { }

    protected virtual void OnVfxTemplateSpawn(Vfx.SpawnTemplate vfx) { }

    /// <summary>Registers the reverse of a change that was just made.</summary>
    protected void UndoOnExit(Action undo) => (undos ??= new()).Push(undo);

    /// <summary>Reverts the registered changes now, the latest first.</summary>
    protected void Undo()
    {
        while (undos != null && undos.TryPop(out var undo))
            undo();
    }

    /// <summary>Reverts and repeats the delayed attach, if it is in effect.</summary>
    protected void Reapply()
    {
        if (!IsApplied)
            return;
        Undo();
        OnDelayedAttachAsMain();
    }

    protected T OfTarget<T>()
        where T : class, IComponent => Context.Target.GetComponent<T>()!;

    protected Stats? FindTargetStats(StatsType type) => OfTarget<StatsComponent>().CharacterStats.FindStats(type);

    /// <summary>Changes a stat until the modifier leaves. A missing stat is ignored.</summary>
    protected void ChangeStats(Stats? stats, float value, StatsModifierOperator operation = StatsModifierOperator.Addition)
    {
        if (stats?.AddModifier(operation, value) is { } change)
            UndoOnExit(() => stats.RemoveModifier(change));
    }

    /// <summary>Sets a Boolean stat of the target until the modifier leaves. A missing stat is ignored.</summary>
    protected void RaiseFlag(StatsType type)
    {
        if (FindTargetStats(type) is not { } flag)
            return;
        flag.SetBoolValue(true);
        UndoOnExit(() => flag.SetBoolValue(false));
    }

    /// <summary>Builds a hit of the caster at the target's position.</summary>
    protected DamageFromAttack CreateDamage(
        DamageFromAttack.SourceHistory sources,
        float damageScale,
        bool isHpPercent = false,
        bool isBasedOnMaxHp = false,
        CastProjectileAction.DeathBehavior deathBehavior = CastProjectileAction.DeathBehavior.Neutral,
        bool requireCasterToBeAlive = true
    ) =>
        new(
            sources,
            damageScale,
            isHpPercent,
            weight: 1,
            skillPowerScale: 1,
            Caster.Id,
            TargetMovement.Position,
            TargetMovement.Position,
            casterStats.CharacterStats,
            casterStats.BuffStats,
            forceAddModifier: false,
            deathBehavior,
            requireCasterToBeAlive,
            isBasedOnMaxHp
        );

    /// <summary>Whether a skill is the one that applied this modifier, or another cast of it.</summary>
    protected bool IsSourceSkill(Skill skill) => skill.SkillID == Context.SkillId?.ToString();

    private void Apply()
    {
        isAttachCalled = IsApplied = true;
        OnDelayedAttachAsMain();
    }

    private void Exit()
    {
        IsApplied = false;
        effects?.Destroy();
        Undo();
    }
}
