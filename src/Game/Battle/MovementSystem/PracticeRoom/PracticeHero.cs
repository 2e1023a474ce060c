/*
 * Turns presses into run, jump, dash and knock-back requests on a MovementComponent and tells
 * listeners which move has begun. Listen belongs in every frame and only stores wishes; Step
 * spends them in a fixed order: measure progress, check the ground, then take a hit, recover or
 * act, and at last let the wishes age. The latest jump, dash and blast requests are kept, because
 * whether they are still going decides what may follow. Move changes only in Begin, which also
 * raises Began.
 */
namespace Vitrail.Battle;

/// <summary>What the hero is doing, for those who show it.</summary>
public enum PracticeMove
{
    /// <summary>
    /// The order counts: Blow and whatever comes after it mean that the hero is down and can't act,
    /// so a move under the player's control belongs before Blow.
    /// </summary>
    Stand,
    Run,
    Jump,
    SecondJump,
    Fall,
    Dash,
    Blow,
    Lie,
    GetUp,
}

/// <summary>Turns the player's controls into movement requests, step by step.</summary>
public sealed class PracticeHero
{
    /// <summary>How far the gamepad's stick must lean before it counts.</summary>
    private const float StickPushed = 0.4f;

    /// <summary>Units; whoever goes less far in a step stands at a wall.</summary>
    private const float MinStep = 0.001f;

    private readonly PracticeMoves moves;
    /// <summary>
    /// The two requests count down and hold a wish as long as they are above 0; the other three
    /// count up from 0, in seconds.
    /// </summary>
    private float jumpRequested,
        dashRequested,
        sinceGround,
        sinceDash,
        downTime;
    private bool isHitRequested,
        hasSecondJump,
        hasAirDash;
    private StationaryJumpRequest? jump;
    private DashRequest? dash;
    private BlastRequest? blast;
    private int side;
    private float lastX;
    private bool hasMoved;

    public PracticeHero(MovementComponent movement, PracticeMoves moves)
    {
        Movement = movement;
        this.moves = moves;
        // With the default 2.5 units and 0.3 s this is -2 * 2.5 / 0.09, about -55.6. Follow hands
        // the same value to the fall after a bumped head.
        movement.Gravity = BetterJump.GravityForGrounding(moves.JumpHeight, moves.TimeToGround);
    }

    /// <summary>A move begins, perhaps the same again.</summary>
    public event Action<PracticeMove>? Began;

    /// <summary>The feet touch the ground after some time in the air.</summary>
    public event Action? Landed;

    public MovementComponent Movement { get; }
    public PracticeMove Move { get; private set; }

    private bool IsDown => Move >= PracticeMove.Blow;
    private bool IsRising => IsOngoing(jump) && Movement.Velocity.Y > 0;

    /// <summary>Reads the controls; once a frame, because a press may fall between two steps.</summary>
    public void Listen()
    {
        // Both keys together give 0, and then the stick may still decide.
        side = (Controls.IsHeld(GameControls.Right) ? 1 : 0) - (Controls.IsHeld(GameControls.Left) ? 1 : 0);
        if (side == 0 && MathF.Abs(Input.Stick.X) > StickPushed)
            side = MathF.Sign(Input.Stick.X);
        if (Controls.WasPressed(GameControls.Jump))
            jumpRequested = moves.InputBufferTime;
        if (Controls.WasPressed(GameControls.Dash))
            dashRequested = moves.InputBufferTime;
        if (Controls.WasPressed(GameControls.Skill1))
            isHitRequested = true;
    }

    public void Step(float dt)
    {
        // A gate may have come down on a hero who stands still; this pushes him out of it.
        if (Movement.MovementRequests.Count == 0)
            Movement.Move(Vector2.Zero);
        // Judges what the previous step's requests achieved, so it must come before Act makes new
        // ones.
        hasMoved = MathF.Abs(Movement.Position.X - lastX) > MinStep;
        lastX = Movement.Position.X;
        CheckGround(dt);
        if (isHitRequested && !IsDown)
            TakeHit();
        else if (IsDown)
            Recover(dt);
        else
            Act();
        jumpRequested -= dt;
        dashRequested -= dt;
        isHitRequested = false;
    }

    private static bool IsOngoing(Request? request) => request != null && !request.IsCompleted();

    private void CheckGround(float dt)
    {
        // Stays at 0 during a dash, so DashPause counts from the dash's end and not from its
        // start.
        sinceDash = IsOngoing(dash) ? 0 : sinceDash + dt;
        // A rising hero counts as in the air even where IsGrounded still holds; otherwise the
        // take-off itself could pass for a landing and give the second jump back.
        if (!Movement.IsGrounded || IsRising)
        {
            sinceGround += dt;
            return;
        }
        // A gap of EdgeTime or less, such as a small bump, passes without a landing.
        if (sinceGround > moves.EdgeTime)
            Landed?.Invoke();
        sinceGround = 0;
        hasSecondJump = hasAirDash = true;
    }

    private void Act()
    {
        // A dash ends at a wall, and in a run once it has become slower than one.
        if (IsOngoing(dash) && (!hasMoved || side != 0 && MathF.Abs(Movement.Velocity.X) < moves.RunSpeed))
            dash!.Abort();
        // Comes before the dash and the jump, so that a move begun below has the last word in this
        // step.
        Follow();
        if (side != 0)
            Run(side < 0 ? Direction.Left : Direction.Right);
        // On the ground a dash needs only the pause; in the air it also uses up hasAirDash, which
        // the next ground contact restores.
        if (dashRequested > 0 && sinceDash > moves.DashPause && (Movement.IsGrounded || hasAirDash))
            Dash();
        if (jumpRequested > 0 && (sinceGround <= moves.EdgeTime || hasSecondJump))
            Jump();
    }

    /// <summary>What comes by itself when a move is over.</summary>
    private void Follow()
    {
        // The rest of the jump is given up at a ceiling; the code then goes on to Begin, which
        // shows the fall.
        if (IsRising && Movement.GavethCharacterController.IsCeiling)
        {
            jump!.Abort();
            Movement.AddMovementRequest(new FallRequest(Movement.Gravity));
        }
        else if (IsRising || IsOngoing(dash))
        {
            return;
        }
        Begin(
            sinceGround > 0 ? PracticeMove.Fall
                : side != 0 && hasMoved ? PracticeMove.Run
                : PracticeMove.Stand,
            again: false
        );
    }

    private void Run(Direction direction)
    {
        Movement.FacingDirection = direction;
        Movement.MovingDirection = direction.ToNormalizedVector2();
        Movement.AddMovementRequest(RunRequest.FollowNewDirection(direction));
    }

    private void Dash()
    {
        dashRequested = 0;
        if (!Movement.IsGrounded)
            hasAirDash = false;
        Movement.MovingDirection = Movement.FacingDirection.ToNormalizedVector2();
        Movement.AddMovementRequest(dash = new(moves.DashDistance, moves.DashTime, blendTime: 0, constantSpeed: false));
        Begin(PracticeMove.Dash);
    }

    private void Jump()
    {
        // Shortly after running off an edge the hero still gets a full first jump and keeps the
        // second.
        var isFirst = sinceGround <= moves.EdgeTime;
        if (!isFirst)
            hasSecondJump = false;
        jumpRequested = 0;
        // Puts the hero beyond EdgeTime at once (0.2 against 0.1), so another press is a second
        // jump, not a first one again. It also makes sure that even a very short jump ends with
        // Landed.
        sinceGround = moves.EdgeTime * 2;
        Movement.AddMovementRequest(
            jump = new(
                isFirst ? moves.JumpHeight : moves.SecondJumpHeight,
                moves.TimeToPeak,
                moves.TimeToGround,
                timeToFloat: 0,
                preciseHeight: false
            )
        );
        Begin(isFirst ? PracticeMove.Jump : PracticeMove.SecondJump);
    }

    private void TakeHit()
    {
        // The blow throws him backwards while he keeps facing the same way.
        Movement.MovingDirection = Movement.FacingDirection.Opposite().ToNormalizedVector2();
        Movement.AddMovementRequest(
            blast = new(
                height: 1.7f,
                timeToPeak: 0.3f,
                timeToGround: 0.3f,
                flightDistance: 3.6f,
                flightMinSpeed: 2,
                rollDistance: 1,
                timeToRoll: 0.4f
            )
        );
        downTime = 0;
        Begin(PracticeMove.Blow);
    }

    private void Recover(float dt)
    {
        // Time on the ground starts only after the flight. With the defaults he lies until 0.7 s,
        // gets up until 1.2 s and then stands.
        if (IsOngoing(blast) && blast!.ShowStage() == BlastRequest.Stage.Flight)
            return;
        downTime += dt;
        if (downTime > moves.LyingTime + moves.GetUpTime)
            Begin(PracticeMove.Stand);
        else
            Begin(downTime > moves.LyingTime ? PracticeMove.GetUp : PracticeMove.Lie, again: false);
    }

    private void Begin(PracticeMove move, bool again = true)
    {
        // States that are asked for in step after step pass again: false, so Began is raised only
        // when they change; a repeated jump or dash is announced anew.
        if (move == Move && !again)
            return;
        Move = move;
        Began?.Invoke(move);
    }
}
