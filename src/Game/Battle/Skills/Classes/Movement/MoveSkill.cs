namespace Vitrail.Battle;

/// <summary>Runs for as long as the input asks for it. Manual sound events are its footsteps, left and right in turn.</summary>
public class MoveSkill : DefaultSkill
{
    private const float FadeLength = 0.1f;

    private readonly MoveInfo info;
    private readonly Animation animation;
    private readonly DefaultMovement.Move move;
    private BaseEvent? footLandingEvent1;
    private BaseEvent? footLandingEvent2;
    private bool isFirstFoot;
    private bool hasEnded;
    private float landingElapsed;

    public MoveSkill(Dependencies dependencies)
        : base(dependencies)
    {
        info = dependencies.Extras<MoveInfo>();
        animation = Entity.GetComponent<AnimationComponent>()!.Animation!;
        move = new(Movement);
    }

    public override bool IsFinish => IsInterrupted || hasEnded || !Context.UserInput.IsInputRun();

    public override void AddEventFrame(int phase, BaseEvent skillEvent)
    {
        base.AddEventFrame(phase, skillEvent);
        if (skillEvent is not { action: SoundAction, trigger: ManualTrigger })
            return;
        if (footLandingEvent1 == null)
            footLandingEvent1 = skillEvent;
        else
            footLandingEvent2 = skillEvent;
    }

    /// <summary>A run has no timeline and no costs, so the base cast is skipped.</summary>
    public override void OnCast(Skills.Character caster)
    {
        StatsComponent.CharacterStats.FindStats(StatsType.MoveSpeed)!.SetBaseFloatValue(info.speed);
        PlayFootLanding();
    }

    /// <summary>The run state misses the end in a step that casts an instant skill, and by the next the input may be back.</summary>
    public override void OnFinish(Skills.Character caster) => hasEnded = true;

    public override void Interrupt()
    {
        base.Interrupt();
        move.Interrupt();
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        // The ratio is undefined for a base speed of 0.
        var pace = Context.Asset.scaleTime * (info.speed == 0 ? 1 : Movement.ConfigData.BakedMoveSpeedToBaseSpeedRatio);
        StepFeet(dt, info.landingInterval / pace);
        var isBackward = Context.UserInput.IsBackward();
        if (!string.IsNullOrEmpty(Context.Asset.animationName))
            animation.PlayAnimation(Context.Asset.animationName, isBackward ? -pace : pace, PlayMethod.Crossfade, FadeLength);
        move.Perform(Context.UserInput.RunDirection(), isBackward);
    }

    private void StepFeet(float dt, float footLandingInterval)
    {
        landingElapsed += dt;
        if (landingElapsed < footLandingInterval)
            return;
        landingElapsed -= footLandingInterval;
        PlayFootLanding();
    }

    private void PlayFootLanding()
    {
        isFirstFoot = !isFirstFoot;
        if ((isFirstFoot ? footLandingEvent1 : footLandingEvent2) is { } landing)
            Trigger(landing);
    }

    public class MoveInfo
    {
        /// <summary>Units a second; becomes the base of the caster's move speed.</summary>
        public float speed;

        /// <summary>Seconds between two footsteps at normal pace.</summary>
        public float landingInterval = 0.1f;
    }
}
