namespace Vitrail.Battle;

/// <summary>Charges while a button is held (phase 0). An early release plays phase 1, a late one phase 2.</summary>
public class ChargeSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();
    private readonly List<Vfx> inputDependentVfx = [];
    private bool isHolding = true;
    private bool isReleased;
    private float sinceRelease;

    public enum InputType
    {
        Undefined = 0,
        Skill = 1,
        NormalAttack = 2,
    }

    public enum Mode
    {
        Undefined = 0,
        Instant = 1,
        Charged = 2,
    }

    public override bool ShouldAutomaticallySwitchToNextPhase => false;

    /// <summary>The request stays with the input, because it is how the skill knows that the button is held.</summary>
    public override bool ShouldConsumeCastingRequest => false;
    public override bool IsMoveable => info.moveable;
    public override bool IsFinish => IsInterrupted || isReleased && sinceRelease >= Seconds(info.extraLifetime);
    public override bool IsStateBindingFinish => IsFinish || !isHolding && sinceRelease >= ExtraChannelingDuration;

    protected Mode ChargeMode { get; private set; }

    private float ExtraChannelingDuration =>
        Seconds(ChargeMode == Mode.Instant ? info.extraChannelingInstant : info.extraChannelingCharged);

    public override void OnCast(Skills.Character caster)
    {
        base.OnCast(caster);
        SwitchToNextPhase();
        TriggerEventFrame();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        foreach (var vfx in inputDependentVfx)
        {
            if (isHolding)
                vfx.ShowLogic().IncreaseTimeToLiveBy(dt);
            else
                vfx.Interrupt();
        }
        if (!isHolding)
            inputDependentVfx.Clear();
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        isHolding = isHolding && !isReleased && IsButtonHeld();
        if (!isReleased)
            Charge();
        if (isReleased)
            sinceRelease += dt;
    }

    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        base.OnLoopableElementProduction(skillEvent, element);
        if (element is Vfx vfx && !string.IsNullOrEmpty(info.vfxTag) && skillEvent.tag == info.vfxTag)
            inputDependentVfx.Add(vfx);
    }

    private bool IsButtonHeld() =>
        info.GetInputType() switch
        {
            InputType.Skill => Context.UserInput.IsInputSkill() && CastId.Equals(Context.UserInput.SkillId()),
            InputType.NormalAttack => Context.UserInput.IsInputAttack(),
            _ => throw new InvalidOperationException($"Missing logic to handle input of type {info.inputType}"),
        };

    private void Charge()
    {
        if (Elapsed >= Seconds(info.threshold))
        {
            ChargeMode = Mode.Charged;
            if (!isHolding || info.releaseAfterMaxChargeTime && Elapsed >= Seconds(info.maxChargeTime))
                Release(phasesAhead: 2);
        }
        else if (!isHolding)
        {
            ChargeMode = Mode.Instant;
            ((DefaultUserInput)Context.UserInput).StopSkill();
            Release(phasesAhead: 1);
        }
    }

    /// <summary>The frames of the release phase count from now.</summary>
    private void Release(int phasesAhead)
    {
        isReleased = true;
        foreach (var skillEvent in QueuedPhase(phasesAhead - 1))
            OffsetEvent(skillEvent, Elapsed);
        for (var i = 0; i < phasesAhead; i++)
            SwitchToNextPhase();
    }

    /// <summary>Times are frames.</summary>
    public class Info
    {
        /// <summary>Which held button charges.</summary>
        public string inputType = nameof(InputType.Skill);

        /// <summary>A release before this is the quick variant.</summary>
        public int threshold = 10;

        /// <summary>How long the caster stays bound after the release.</summary>
        public int extraChannelingInstant = 10;
        public int extraChannelingCharged = 10;

        /// <summary>How long the skill lasts after the release.</summary>
        public int extraLifetime = 30;
        public bool moveable;

        /// <summary>Effects of events with this tag last as long as the hold.</summary>
        public string vfxTag = "";
        public bool releaseAfterMaxChargeTime;
        public int maxChargeTime;

        public InputType GetInputType() => inputType.Parse<InputType>();
    }
}
