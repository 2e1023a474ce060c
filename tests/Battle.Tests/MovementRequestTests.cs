namespace Vitrail.Game.Tests;

public class MovementRequestTests : MovementRun
{
    public enum Survivor
    {
        Earlier,
        Later,
        Both,
    }

    private Request Make(RequestType type) =>
        type switch
        {
            RequestType.Run => RunRequest.FollowNewDirection(Direction.Right),
            RequestType.Dash => new DashRequest(3, 0.3f, 0, constantSpeed: true),
            RequestType.StationaryJump => new StationaryJumpRequest(2, 0.5f, 0.4f, 0, preciseHeight: false),
            RequestType.MovingJump => new MovingJumpRequest(
                2,
                0.5f,
                0.4f,
                0,
                3,
                stopHorizontalMovementWhenMeet: true,
                preciseHeight: false
            ),
            RequestType.Fall => new FallRequest(9.8f),
            RequestType.ChangeMovingDirection => new ChangeMovingDirection(Direction.Left),
            RequestType.Blast => new BlastRequest(1, 0.2f, 0.2f, 2, 0, 1, 0.2f),
            RequestType.Move => new MoveRequest(Vector2.Right),
            RequestType.Teleport => new TeleportRequest(Vector2.Right, 2),
            _ => new VibrationRequest(0.1f, 0.3f, 10, shouldDecay: false, 0),
        };

    [Theory]
    [InlineData(RequestType.Run, RequestType.Dash, Survivor.Later)]
    [InlineData(RequestType.Run, RequestType.StationaryJump, Survivor.Both)]
    [InlineData(RequestType.Run, RequestType.Fall, Survivor.Both)]
    [InlineData(RequestType.Dash, RequestType.Run, Survivor.Earlier)]
    [InlineData(RequestType.Dash, RequestType.Teleport, Survivor.Earlier)]
    [InlineData(RequestType.Dash, RequestType.ChangeMovingDirection, Survivor.Both)]
    [InlineData(RequestType.StationaryJump, RequestType.Move, Survivor.Both)]
    [InlineData(RequestType.StationaryJump, RequestType.StationaryJump, Survivor.Later)]
    [InlineData(RequestType.MovingJump, RequestType.Run, Survivor.Earlier)]
    [InlineData(RequestType.Fall, RequestType.Fall, Survivor.Both)]
    [InlineData(RequestType.Fall, RequestType.Dash, Survivor.Later)]
    [InlineData(RequestType.ChangeMovingDirection, RequestType.Blast, Survivor.Later)]
    [InlineData(RequestType.Teleport, RequestType.Blast, Survivor.Earlier)]
    [InlineData(RequestType.Teleport, RequestType.Teleport, Survivor.Later)]
    [InlineData(RequestType.Vibration, RequestType.Blast, Survivor.Both)]
    public void Some_requests_end_others(RequestType earlier, RequestType later, Survivor survivor)
    {
        var (first, second) = (Make(earlier), Make(later));
        // A fall ends by itself on the ground.
        Creature.ForceSetPosition(new(0, 5));
        Creature.UpdateGround();
        Creature.AddMovementRequest(first);
        Creature.AddMovementRequest(second);
        MovementSystem_.MixRequests(Creature.MovementRequests);
        Assert.Equal((survivor != Survivor.Later, survivor != Survivor.Earlier), (!first.IsCompleted(), !second.IsCompleted()));
    }

    [Fact]
    public void A_dash_gives_way_to_a_run_the_other_way_and_spares_its_companions()
    {
        var (dash, companion) = (new DashRequest(3, 0.3f, 0, false), RunRequest.FollowNewDirection(Direction.Right));
        dash.AddCorunningRequest(companion);
        Creature.AddMovementRequest(dash);
        Steps(1);
        Creature.AddMovementRequest(companion);
        MovementSystem_.MixRequests(Creature.MovementRequests);
        Assert.False(dash.IsCompleted() || companion.IsCompleted());

        Run(Direction.Left);
        MovementSystem_.MixRequests(Creature.MovementRequests);
        Assert.Equal(Reason.Abort, dash.CompleteReason());
    }

    [Theory]
    [InlineData(true, new[] { 1f, 1f, 1f })]
    [InlineData(false, new[] { 1.6667f, 1f, 0.3333f })]
    public void A_dash_covers_its_distance_in_its_time(bool constantSpeed, float[] steps)
    {
        var dash = new DashRequest(3, 0.3f, 0, constantSpeed);
        Assert.Equal(steps, Play(dash, 0.1f, 3).Select(step => MathF.Round(step.X, 4)));
        Assert.True(dash.IsCompleted());
    }

    [Fact]
    public void A_jump_reaches_its_height_and_comes_down_faster_if_it_should()
    {
        var steps = Play(new StationaryJumpRequest(2, 0.5f, 0.25f, 0, preciseHeight: false), 0.125f, 6);
        Assert.Equal(2, steps.Take(4).Sum(step => step.Y), 4);
        Assert.Equal(0, steps.Sum(step => step.Y), 4);

        // Steps that miss the top are made up for before the jump floats.
        steps = Play(new StationaryJumpRequest(2, 0.5f, 0.25f, 0.3f, preciseHeight: true), 0.2f, 3);
        Assert.Equal(2, steps.Sum(step => step.Y), 4);
    }

    [Fact]
    public void A_jump_to_the_side_goes_no_further_than_it_may()
    {
        foreach (var (stops, distance) in new[] { (true, 3f), (false, 3.75f) })
            Assert.Equal(distance, Play(new MovingJumpRequest(2, 0.4f, 0.4f, 0, 3, stops, false), 0.1f, 10).Sum(step => step.X), 3);
    }

    [Fact]
    public void A_shake_jumps_from_side_to_side_and_ends_in_the_middle()
    {
        var shake = new VibrationRequest(0.5f, 0.35f, 10, shouldDecay: false, 0);
        Assert.Equal([0.5f, -0.5f, 0.5f, 0], Play(shake, 0.1f, 4).Select(step => step.X));
        Assert.Equal(Reason.EndOfLifeCycle, shake.CompleteReason());
    }

    [Fact]
    public void A_fall_with_a_callback_reports_its_landing_once()
    {
        var landings = 0;
        var fall = new AirDashSkill.AirDashFallRequest(() => landings++, gravity: 30);
        Creature.ForceSetPosition(new(0, 2));
        Creature.UpdateGround();
        Creature.AddMovementRequest(fall);

        Steps(1);
        Assert.Equal(0, landings);
        Steps(60);
        Assert.Equal((true, 1), (fall.IsCompleted(), landings));
    }

    /// <summary>A request's displacement in each step.</summary>
    private List<Vector2> Play(Request request, float dt, int count)
    {
        request.OnAddToMovementComponent(Creature);
        var steps = new List<Vector2>();
        for (; count > 0; count--)
        {
            request.Update(dt);
            steps.Add(request.VelocityModifier(Creature, dt) * dt + request.Displacement(Creature, dt));
        }
        return steps;
    }
}
