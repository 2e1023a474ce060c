/*
 * Lets skills act on an entity without knowing its components. Movement calls become requests to
 * the MovementComponent, and clips go to the Animation, some through a table of dedicated play
 * methods. State changes are stored here and announced to listeners, and damage is handed to the
 * HealthComponent. Members that throw NotSupportedException are not available on this host, so
 * skills that run on it must not use them.
 */
namespace Vitrail.Battle;

/// <summary>Hosts an entity's skills and implements the body's operations with the entity's components.</summary>
public sealed class DefaultSkillCharacter : Skills.Character
{
    private const float PreviewFade = 0.1f;

    private readonly Animation animation;
    private readonly MovementComponent movement;
    /// <summary>
    /// Maps clip names to dedicated play methods; the argument is the requested speed.
    /// </summary>
    private readonly Dictionary<string, Action<float>> playsByName;
    /// <summary>
    /// Has the enum's default value until the first ChangeToState.
    /// </summary>
    private CharacterState state;

    public DefaultSkillCharacter(
        Entity entity,
        SkillFactory skillFactory,
        Animation animation,
        UserInput userInput,
        CharacterId characterId
    )
        : base(skillFactory)
    {
        Entity = entity;
        Id = entity.Id;
        // Id and group are taken once, so a later change of the entity's group would not show
        // here.
        Group = entity.Group!;
        CharacterId = characterId;
        UserInput = userInput;
        this.animation = animation;
        // The entity must already have its MovementComponent, because the next statement
        // subscribes to it.
        movement = entity.GetComponent<MovementComponent>()!;
        // Forwards each landing to the base class, without the handler's arguments.
        movement.OnGroundHandler += (_, _) => OnGroundEvent();
        // Only DASH passes the requested speed on. The other entries drop it, so a skill file's
        // time scale has no effect on those clips through PlayAnimation.
        playsByName = new()
        {
            [AnimationName.Stagger.SOFT] = _ => animation.PlayStaggerGround(),
            [AnimationName.Stagger.HARD] = _ => animation.PlayStaggerAir(),
            [AnimationName.STUN] = _ => animation.PlayStun(),
            [AnimationName.DASH_ATTACK1] = _ => animation.PlayDashAttack1(),
            [AnimationName.JUMP_ATTACK1] = _ => animation.PlayJumpAttack1(),
            [AnimationName.JUMP_ATTACK2] = _ => animation.PlayAnimation(AnimationName.JUMP_ATTACK2, stopIfBeingPlayed: true),
            [AnimationName.DASH] = animation.PlayDash,
            [AnimationName.SHACKLE] = _ => animation.PlayShackle(),
            [AnimationName.IDLE] = _ => animation.PlayIdle(),
            [AnimationName.JUMP_FALL] = _ => animation.PlayJumpFall(),
            [AnimationName.JUMP] = _ => animation.PlayJump(),
            [AnimationName.JUMP_2] = _ => animation.PlayJump2(),
            [AnimationName.FALL_IDLE] = _ => animation.PlayFallIdle(),
            [AnimationName.FALL_LOOP] = _ => animation.PlayFallLoop(),
        };
    }

    private event Action<CharacterState>? CharacterStateListener;

    public override Entity Entity { get; }
    public override int Id { get; }
    public override string Group { get; }
    public override CharacterId CharacterId { get; }
    public override UserInput UserInput { get; }
    /// <summary>
    /// Looked up on every read; throws while the entity has no such component.
    /// </summary>
    public override SceneObject SceneObject => Entity.GetComponent<EntitySceneObjectComponent>()!.SceneObject!;
    public override CharacterState State => state;
    public override Vector3 Position => movement.Position;
    public override bool IsOnGround => movement.IsGrounded;
    public override Direction FacingDirection => movement.FacingDirection;
    /// <summary>
    /// Skills on this host have to work from Position instead.
    /// </summary>
    public override Vector3 TorsoPosition => throw new NotSupportedException();
    public override bool IsCanPlayAnimationRunInTheAir => true;
    public override IReadOnlyList<string> CurrentAnimationNames => animation.CurrentAnimationNames();

    /// <summary>
    /// Null for an entity without a hero state machine, such as one that is not run as a hero.
    /// Looked up on each use, so a machine added later is found.
    /// </summary>
    private Hero? Hero => Entity.GetComponent<HeroStateMachineComponent>()?.StateMachineHero;

    public void ListenToCharacterState(Action<CharacterState> listener) => CharacterStateListener += listener;

    /// <summary>
    /// Needs a delegate equal to the registered one; a newly written lambda removes nothing.
    /// </summary>
    public void UnlistenToCharacterState(Action<CharacterState> listener) => CharacterStateListener -= listener;

    /// <summary>
    /// Does not compare with the old state, so entering the same state again notifies the listeners
    /// once more.
    /// </summary>
    public override void ChangeToState(CharacterState newState)
    {
        // Stored before the event, so a listener that reads State sees the new value.
        state = newState;
        CharacterStateListener?.Invoke(newState);
    }

    public override void LeaveSkillState() => throw new NotSupportedException();

    public override void TurnCollider(bool on) => throw new NotSupportedException();

    public override void TurnVisibility(bool on) => throw new NotSupportedException();

    /// <summary>
    /// Assigns the position outright, whereas DisplaceBy goes through the component's Move.
    /// </summary>
    public override void SetPosition(Vector3 position) => movement.Position = position;

    public override void DisplaceBy(Vector3 displacement) => movement.Move(displacement);

    public override void SetFacingDirectionToLeft() => movement.FacingDirection = Direction.Left;

    public override void SetFacingDirectionToRight() => movement.FacingDirection = Direction.Right;

    /// <summary>
    /// Moving and facing directions are separate values; setting one here does not set the other.
    /// </summary>
    public override void SetMovingDirectionToLeft() => movement.MovingDirection = Vector2.Left;

    public override void SetMovingDirectionToRight() => movement.MovingDirection = Vector2.Right;

    /// <summary>
    /// The returned request is the one that was queued, so the caller can keep it to follow this
    /// dash.
    /// </summary>
    public override Request Dash(float distance, float duration, float blendTime, bool constantSpeed) =>
        Ask(new DashRequest(distance, duration, blendTime, constantSpeed));

    /// <summary>
    /// Aborts by type, so no reference to the request from Dash is needed.
    /// </summary>
    public override void StopDash() => movement.AbortMovementRequest(RequestType.Dash);

    /// <summary>
    /// Input is read once, at the call. A distance of 4 gives a moving jump while run is held and a
    /// stationary one otherwise, in which case the distance is not used.
    /// </summary>
    public override Request Jump(
        float height,
        float durationReachMaxHeight,
        float distance,
        float durationLandGround,
        float floatingDuration,
        bool preciseHeight
    ) =>
        distance > 0 && UserInput.IsInputRun()
            ? Ask(
                new MovingJumpRequest(height, durationReachMaxHeight, durationLandGround, floatingDuration, distance, false, preciseHeight)
            )
            : Ask(new StationaryJumpRequest(height, durationReachMaxHeight, durationLandGround, floatingDuration, preciseHeight));

    /// <summary>
    /// Makes a moving jump whatever the run input says, unlike Jump.
    /// </summary>
    public override Request JumpOverDistance(
        float height,
        float durationReachMaxHeight,
        float distance,
        float durationLandGround,
        float floatingDuration,
        bool stopHorizontalMovementWhenMeet,
        bool preciseHeight,
        bool followFacingDirection
    )
    {
        // Queued ahead of the jump, because the jump request itself carries no direction. Without
        // this the jump is left with whatever moving direction is set.
        if (followFacingDirection)
            Ask(new ChangeMovingDirection(FacingDirection.ToNormalizedVector2()));
        return Ask(
            new MovingJumpRequest(
                height,
                durationReachMaxHeight,
                durationLandGround,
                floatingDuration,
                distance,
                stopHorizontalMovementWhenMeet,
                preciseHeight
            )
        );
    }

    /// <summary>
    /// Jump may have asked for either kind and nothing here remembers which, so both types are
    /// aborted.
    /// </summary>
    public override void InterruptJump()
    {
        movement.AbortMovementRequest(RequestType.MovingJump);
        movement.AbortMovementRequest(RequestType.StationaryJump);
    }

    public override Request Blast(
        float height,
        float timeToPeak,
        float timeToGround,
        float flightDistance,
        float flightMinSpeed,
        float rollDistance,
        float timeToRoll
    ) => Ask(new BlastRequest(height, timeToPeak, timeToGround, flightDistance, flightMinSpeed, rollDistance, timeToRoll));

    /// <summary>
    /// Does nothing for an entity without a hero, so skills may call it for any caster; the same
    /// holds for the next method.
    /// </summary>
    public override void ConsumeJumpCharge(int value) => Hero?.ConsumeJumpCharge(value);

    public override void ConsumeJumpAttackCharge(int value) => Hero?.ConsumeJumpAttack1Charge(value);

    /// <summary>Clips that states play in a way of their own are played that way; previews fade in.</summary>
    public override void PlayAnimation(string name, float speed = 1, bool stopIfBeingPlayed = false, bool stopCurrent = false)
    {
        // The table is tried first, then the preview prefixes, then the plain call. Only the plain
        // call honours stopIfBeingPlayed: JUMP_ATTACK2 passes its own true, and previews are
        // queued with a crossfade. To give a clip special handling, add it to the table in the
        // constructor.
        if (playsByName.TryGetValue(name, out var play))
            play(speed);
        else if (
            name.StartsWith(AnimationName.PREVIEW_1)
            || name.StartsWith(AnimationName.PREVIEW_2)
            || name.StartsWith(AnimationName.PREVIEW_3)
        )
            animation.PlayAnimation(name, speed, PlayMethod.CrossfadeQueued, PreviewFade);
        else
            animation.PlayAnimation(name, speed, stopIfBeingPlayed);
    }

    public override void QueueAnimation(string name) => animation.QueueAnimation(name);

    public override void StopAnimation() => animation.Stop();

    public override void PauseAnimation() => animation.PauseAnimation();

    public override void JumpToFrame(int frame) => animation.JumpToFrame(frame);

    public override float AnimationDuration(string animationName) => animation.Duration(animationName);

    /// <summary>
    /// Takes no clip name: the time scale is set on the Animation as a whole. GetAnimationSpeed
    /// throws, so a caller who wants to restore a speed must remember it.
    /// </summary>
    public override void SetAnimationSpeed(float speed) => animation.SetTimeScale(speed);

    public override void FreezeAnimation(int frame) => throw new NotSupportedException();

    public override void SkipFramesOfCurrentPlayingAnimation(int frames) => throw new NotSupportedException();

    public override void AddAnimationSpeed(string animationName, float bonus) => throw new NotSupportedException();

    public override void AdjustCurrentAnimationSpeed(float speed) => throw new NotSupportedException();

    public override float GetAnimationSpeed() => throw new NotSupportedException();

    /// <summary>
    /// The entity must have a HealthComponent, otherwise this throws.
    /// </summary>
    public override void ReceiveDamage(DamageFromAttack damage) => Entity.GetComponent<HealthComponent>()!.ReceiveDamage(damage);

    /// <summary>
    /// Hands the same object to the movement component and back to the caller, which lets the
    /// public methods queue and return in one expression.
    /// </summary>
    private Request Ask(Request request)
    {
        movement.AddMovementRequest(request);
        return request;
    }
}
