using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>
/// One running cast: a timeline of events in phases, and the elements that carry out what has fired. Its host casts,
/// steps, interrupts and finishes it.
/// </summary>
public abstract partial class Skill
{
    private readonly Config config;
    private readonly SkillLoopableElementFactory loopableElementFactory;
    private readonly List<ProjectileComponent> projectiles = [];
    private readonly StepList<Loopable> loopableElements = new();
    private readonly List<Modifier> modifiers = [];
    private double elapsed;
    private float originalChannelingDuration;
    private float originalStateBindingDuration;
    private float channelingDuration;
    private float stateBindingDuration;
    private float pauseDuration;

    protected Skill(
        Character caster,
        BuffFactory? buffFactory,
        SkillLoopableElementFactory loopableElementFactory,
        Skills.Environment environment,
        Config config
    )
    {
        Caster = caster;
        BuffFactory = buffFactory;
        this.loopableElementFactory = loopableElementFactory;
        Environment = environment;
        this.config = config;
        Duration = config.Duration;
        channelingDuration = originalChannelingDuration = config.ChannelingDuration;
        stateBindingDuration = originalStateBindingDuration = config.StateBindingDuration;
        caster.PostCritDamageEvent += OnDamageToEntity;
    }

    /// <summary>What a cast reads of its configuration. Times are seconds.</summary>
    public interface Config
    {
        float Duration { get; }
        float ChannelingDuration { get; }
        float StateBindingDuration { get; }

        /// <summary>1 is normal.</summary>
        float AttackSpeed { get; }
        bool IsActiveSkill { get; }
        CollectionOfInteractions ModifierInteractionCollection { get; }
        AcceptWindow InputAcceptWindow { get; }
        AttackStateWindow AttackStateWindow { get; }

        SkillCastingSource ShowSkillCastingSource();
        SkillId ShowSkillId();
    }

    /// <summary>The text of the id under which the skill was cast.</summary>
    public string SkillID { get; set; } = "";
    public SkillId CastId => config.ShowSkillId();
    public Character Caster { get; private set; }
    public Vector3 CharacterPositionAtSkillStart { get; private set; }

    /// <summary>Seconds since the cast, pauses not counted.</summary>
    public float Elapsed => (float)elapsed;
    public float Duration { get; private set; }
    public bool IsInterrupted { get; private set; }
    public bool IsActive { get; private set; }
    public AcceptWindow InputAcceptWindow => config.InputAcceptWindow;
    public AttackStateWindow AttackStateWindow => config.AttackStateWindow;

    /// <summary>What the events of this cast have put on the caster.</summary>
    public IReadOnlyList<Modifier> Modifiers => modifiers;

    public virtual bool IsFinish => elapsed >= Duration || IsInterrupted;

    /// <summary>The caster is free to do something else.</summary>
    public virtual bool IsChannelingFinish => IsFinish || elapsed >= channelingDuration;

    /// <summary>The caster may leave the state that belongs to the skill.</summary>
    public virtual bool IsStateBindingFinish => IsFinish || elapsed >= stateBindingDuration;

    protected BuffFactory? BuffFactory { get; }
    protected Skills.Environment Environment { get; }

    public SkillCastingSource ShowCastingSource() => config.ShowSkillCastingSource();

    public virtual void OnCast(Character caster)
    {
        Caster = caster;
        CharacterPositionAtSkillStart = caster.Position;
        if (!ShouldAutomaticallySwitchToNextPhase)
            return;
        if (pendingEventFramesByPhases.TryDequeue(out var first))
            first.ForEach(pendingEventFrames.Add);
        TriggerEventFrame();
        // The first events may have moved the caster: for all later ones, the skill started there.
        CharacterPositionAtSkillStart = caster.Position;
    }

    public virtual void Update(float dt)
    {
        if (IsInterrupted)
            return;
        // The frame in which a pause runs out counts in full.
        pauseDuration = Math.Max(pauseDuration - dt, 0);
        if (pauseDuration > 0)
            return;
        elapsed += dt;
        phaseElapsed += dt;
        TriggerEventFrame();
        foreach (var element in loopableElements.Backward())
        {
            if (IsInterrupted)
                return;
            if (element.IsFinished)
                loopableElements.Remove(element);
            else
                element.Update(dt);
        }
        if (!IsInterrupted)
            OnUpdate(dt);
    }

    /// <summary>Runs while the skill is paused or interrupted, too.</summary>
    public void LateUpdate(float dt)
    {
        foreach (var element in loopableElements.Backward())
            element.LateUpdate(dt);
        OnLateUpdate(dt);
    }

    public virtual void Interrupt()
    {
        IsInterrupted = true;
        foreach (var element in loopableElements.Forward())
            element.Interrupt();
        DestroyProjectiles();
    }

    /// <summary>Called just before <see cref="OnFinish"/>, however the skill ends.</summary>
    public virtual void OnPreFinish(Character? caster)
    {
        foreach (var element in loopableElements.Forward())
            if (element.EndsWithSkill)
                element.Interrupt();
        if (caster != null)
            caster.PostCritDamageEvent -= OnDamageToEntity;
        DestroyProjectiles();
    }

    public virtual void Activate() => IsActive = true;

    public virtual void Deactivate() => IsActive = false;

    public void PauseFor(float seconds) => pauseDuration += seconds;

    public void Unpause() => pauseDuration = 0;

    public void EndChannelingSoonerBy(float reduction)
    {
        originalChannelingDuration = channelingDuration;
        channelingDuration -= reduction;
    }

    public void ReturnChannelingToOriginalValue() => channelingDuration = originalChannelingDuration;

    public void EndStateBindingSoonerBy(float reduction)
    {
        originalStateBindingDuration = stateBindingDuration;
        stateBindingDuration -= reduction;
    }

    public void ReturnStateBindingToOriginalValue() => stateBindingDuration = originalStateBindingDuration;

    public void ReduceDurationBy(float value) => Duration = Math.Max(0, Duration - Math.Max(0, value));

    public void IncreaseDurationBy(float value)
    {
        var increase = Math.Max(0, value);
        Duration = OnDurationIncreasedBy(increase, Duration + increase);
    }

    public void AddLoopable(Loopable? element)
    {
        if (element != null)
            loopableElements.Add(element);
    }

    public bool RemoveLoopable(Loopable element) => loopableElements.Remove(element);

    /// <summary>Another combatant's skill damaged the caster.</summary>
    public void OnDamageDealt(Character hittingCaster) => OnDamageDealtEvent(hittingCaster);

    /// <summary>The caster landed.</summary>
    public void OnGroundEvent()
    {
        foreach (var element in loopableElements.Forward())
            element.OnCharacterGround();
    }

    /// <summary>Takes back what the events of this cast have put on the caster.</summary>
    public void InterruptModifiers()
    {
        foreach (var modifier in modifiers)
            modifier.Interrupt();
        modifiers.Clear();
    }

    public void DestroyProjectiles()
    {
        while (projectiles.Count > 0)
        {
            var projectile = projectiles[0];
            projectiles.RemoveAt(0);
            try
            {
                projectile.Destroy();
            }
            catch (Exception error)
            {
                DLog.LogException(error);
            }
        }
    }
}
