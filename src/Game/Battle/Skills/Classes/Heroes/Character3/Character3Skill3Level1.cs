namespace Vitrail.Battle;

/// <summary>
/// Dashes to the side that the player first runs to during the wind-up. Without a run it fires its upward events instead.
/// </summary>
public class Character3Skill3Level1(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();
    private Direction? runDirection;
    private bool hasActed;

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        if (Context.UserInput.IsInputRun())
            runDirection ??= Context.UserInput.RunDirection();
        if (hasActed || Elapsed < Seconds(info.activeFrame))
            return;
        hasActed = true;
        if (runDirection is { } side)
            DashTo(side);
        else
            TriggerEventWithId(info.upwardEventId);
    }

    private void DashTo(Direction side)
    {
        Movement.FacingDirection = side;
        Movement.MovingDirection = side.ToNormalizedVector2();
        TriggerEventWithId(info.leftRightEventId);
        var direction = info.direction.ShowDirectionAsNormalizedVector().MirroredBy(side);
        Movement.AddMovementRequest(new SteeredDashRequest(info.distance, Seconds(info.duration), direction));
    }

    /// <summary>Times are frames.</summary>
    public class Info
    {
        public int activeFrame;

        /// <summary>Of a dash to the right.</summary>
        public CastProjectileAction.DirectionRepresentation direction = new CastProjectileAction.AngleDirectionRepresentation();
        public float distance = 5;

        /// <summary>Must be a valid name, but has no effect.</summary>
        public string easing = nameof(Easing.EaseOutQuad);
        public int duration = 15;
        public int upwardEventId;
        public int leftRightEventId = 1;

        public Easing GetEasing() => easing.Parse<Easing>();
    }

    private sealed class SteeredDashRequest(float distance, float duration, Vector2 direction)
        : DashRequest(distance, duration, blendTime: 0, constantSpeed: false)
    {
        public override void Update(float dt)
        {
            base.Update(dt);
            SetDirection(direction);
        }
    }
}
