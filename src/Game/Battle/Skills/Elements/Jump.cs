/*
 * Makes one jump request for the caster and runs the action's landing events once when that
 * request reaches the end of its life cycle. Start is called by the constructor or else by the
 * first Update, and it either stores the request or marks the element finished. Update then
 * watches the request. Landing doesn't set IsFinished, so the element lives on until Interrupt.
 */
namespace Vitrail.Battle;

/// <summary>One jump of the caster, and what happens when it lands. It stays with its skill to the end.</summary>
public sealed class Jump : Loopable
{
    private readonly JumpAction action;
    private readonly Skill skill;
    private readonly Skills.Character character;
    private readonly Skills.Environment environment;
    private Request? request;
    private bool hasLanded;

    public Jump(JumpAction action, float startsAfter, Skills.Character character, Skill skill, Skills.Environment environment)
    {
        this.action = action;
        this.skill = skill;
        this.character = character;
        this.environment = environment;
        // Any other value leaves the start to the first Update, which gives the creator time to
        // set JumpOverDistance; here the jump is made with its default of true.
        if (startsAfter == 0)
            Start();
    }

    /// <summary>Covers its distance even when the player doesn't run.</summary>
    public bool JumpOverDistance { get; set; } = true;

    /// <summary>The caster wasn't where the jump can start, or was interrupted.</summary>
    public bool IsFinished { get; private set; }

    public void Update(float dt)
    {
        if (request == null)
            Start();
        // A request completed for a reason other than the end of its life cycle isn't a landing,
        // so the events don't fire.
        if (hasLanded || request is not { } jump || !jump.IsCompleted() || jump.CompleteReason() != Reason.EndOfLifeCycle)
            return;
        hasLanded = true;
        foreach (var landing in action.FindEvents(JumpAction.Event.TriggerType.OnGroundLanding))
            Fire(landing);
    }

    public void LateUpdate(float dt) { }

    public void Interrupt()
    {
        IsFinished = true;
        // Called even if no jump was started.
        character.InterruptJump();
    }

    private void Start()
    {
        if (!character.Meets(action.ShowRequirement()))
        {
            IsFinished = true;
            return;
        }
        // Spent only after the requirement is met, so a refused jump costs no charge.
        if (action.jumpChargeToConsume > 0)
            character.ConsumeJumpCharge(action.jumpChargeToConsume);
        request = JumpOverDistance
            ? character.JumpOverDistance(
                action.height,
                action.timeToPeak,
                action.ShowDistance(),
                action.timeToGround,
                action.timeToFloat,
                stopHorizontalMovementWhenMeet: false,
                action.preciseHeight,
                followFacingDirection: true
            )
            : character.Jump(
                action.height,
                action.timeToPeak,
                action.ShowDistance(),
                action.timeToGround,
                action.timeToFloat,
                action.preciseHeight
            );
    }

    private void Fire(JumpAction.Event landing)
    {
        // Events of other types are passed over without an error; only an unhandled camera effect
        // throws.
        switch (landing)
        {
            case JumpAction.IdEvent id:
                skill.TriggerEventWithId(id.id);
                break;
            case JumpAction.CameraFxEvent { fx: CameraAction.ShakeFx shake }:
                environment.ShakeCamera(shake);
                break;
            case JumpAction.CameraFxEvent { fx: var other }:
                throw new InvalidOperationException($"Missing logic to handle camera fx of type {other.fxType}");
            case JumpAction.VfxEvent { fx: VfxAction.SpawnTemplateVfx fx }:
                Tasks.Run(Show(fx));
                break;
        }
    }

    /// <summary>The effect belongs to the landing and doesn't end with the skill.</summary>
    private IEnumerator<Wait> Show(VfxAction.SpawnTemplateVfx fx)
    {
        const float timeToLive = 5,
            max = 15,
            step = 0.1f;
        var vfx = new Vfx.SpawnTemplate(
            fx,
            timeToLive,
            environment,
            character,
            SkillCastingSource.FromUserInput(),
            skill,
            templateArgs: null
        );
        // The effect gets a fixed step of 0.1 s per round, and max ends the loop after about 15 s
        // of such steps even if IsFinish never becomes true.
        for (var elapsed = 0f; !vfx.IsFinish && elapsed < max; elapsed += step)
        {
            vfx.Update(step);
            yield return Wait.Seconds(step);
        }
    }
}
