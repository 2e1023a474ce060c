using Vitrail.Battle.Dungeons;

namespace Vitrail.Battle;

/// <summary>Keeps the camera between the gates of the current stage, and lets it glide on when a gate opens.</summary>
public sealed class StageCameraController
{
    /// <summary>World units per second.</summary>
    private const float Speed = 15;

    private readonly DefaultDungeonEnvironment environment;
    private readonly CameraBounds boundaries;
    private readonly Camera camera;
    private readonly float mostRightOfMap;

    public StageCameraController(Camera camera, DungeonLogic dungeonLogic, DefaultDungeonEnvironment environment)
    {
        this.camera = camera;
        this.environment = environment;
        boundaries = camera.Get<CameraBounds>()!;
        mostRightOfMap = boundaries.Right;
        boundaries.Right = RightBoundaryOf(stageIndex: 0);
        dungeonLogic.ListenToGateCycle(OnGateCycle);
    }

    /// <summary>Read each time, because the window can be resized.</summary>
    private float HalfViewWidth => camera.HalfExtent.X;
    private float HeroX => environment.Character!.Position.X;

    private float RightBoundaryOf(int stageIndex) =>
        environment.IsGateExisted(stageIndex) ? environment.GetGateById(stageIndex).Transform.Position.X : mostRightOfMap;

    private void OnGateCycle(int gateOrder, DungeonLogic.GateCycle cycle) =>
        Tasks.Run(WaitThenAdjustBoundaries(gateOrder), Segment.Late, camera);

    private IEnumerator<Wait> WaitThenAdjustBoundaries(int gateOrder)
    {
        var gate = environment.GetGateById(gateOrder - 1);
        var gateX = gate.Transform.Position.X;
        yield return Wait.Seconds(gate.Get<StageCameraConfig>()?.waitTimeToAdjustCameraRight ?? 0);

        // The boundary glides as far as the camera wants to go, so that the camera does not jump when it is released.
        var right = RightBoundaryOf(gateOrder);
        while (boundaries.Right < MathF.Min(HeroX + HalfViewWidth, right))
        {
            yield return Wait.Frame;
            TranslateRightBoundary(right);
        }
        boundaries.Right = right;

        // Until the gate has closed again, the hero can walk back and would leave the view.
        yield return Wait.Until(() => gate.Active);
        while (boundaries.Left < gateX)
        {
            yield return Wait.Frame;
            CheckAndAdjustLeftBoundary(gateX);
        }
    }

    private void TranslateRightBoundary(float limit) => boundaries.Right = MathF.Min(boundaries.Right + Speed * Clock.Delta, limit);

    private void CheckAndAdjustLeftBoundary(float gateX)
    {
        if (HeroX >= gateX)
            boundaries.Left = MathF.Min(MathF.Max(boundaries.Left, gateX - HalfViewWidth) + Speed * Clock.Delta, gateX);
    }
}
