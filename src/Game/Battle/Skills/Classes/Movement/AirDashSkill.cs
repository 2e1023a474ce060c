namespace Vitrail.Battle;

/// <summary>A dash in the air that turns into a fall and raises an event id on landing.</summary>
public class AirDashSkill(DefaultSkill.Dependencies dependencies) : DashSkill(dependencies)
{
    private static readonly RequestType[] FallTypes =
    [
        RequestType.Fall,
        RequestType.Blast,
        RequestType.MovingJump,
        RequestType.StationaryJump,
    ];

    private Request? dashRequest;
    private Request? fallRequest;
    private bool isLandingTriggered;

    public override void Update(float dt)
    {
        base.Update(dt);
        if (IsInterrupted)
            return;
        if (fallRequest == null && RanToItsEnd(dashRequest))
            BeginFall();
        if (isLandingTriggered || !RanToItsEnd(fallRequest))
            return;
        isLandingTriggered = true;
        TriggerEventWithId(Context.Extras<Info>().eventId);
    }

    /// <summary>Adopts a motion that already leads to the ground, or starts a fall.</summary>
    protected void BeginFall()
    {
        fallRequest = Movement.MovementRequests.Find(request => FallTypes.Contains(request.ShowRequestType()));
        if (fallRequest == null)
            Movement.AddMovementRequest(fallRequest = new FallRequest(Movement.Gravity));
    }

    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        base.OnLoopableElementProduction(skillEvent, element);
        if (element is Skills.Dash dash)
            dashRequest = dash.Request;
    }

    private static bool RanToItsEnd(Request? request) =>
        request != null && request.IsCompleted() && request.CompleteReason() == Reason.EndOfLifeCycle;

    public class Info
    {
        /// <summary>Raised on landing.</summary>
        public int eventId = -1;
    }

    /// <summary>A fall that runs a callback once, when it is first found completed.</summary>
    public sealed class AirDashFallRequest(Action callback, float gravity, float initSpeed = 0) : FallRequest(gravity, initSpeed)
    {
        private bool triggered;

        public override bool IsCompleted()
        {
            if (triggered || !base.IsCompleted())
                return base.IsCompleted();

            triggered = true;
            callback();
            return true;
        }
    }
}
