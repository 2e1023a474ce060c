namespace Vitrail.Foundation.Gizmos;

/// <summary>
/// Draws shape outlines over the world for their requested duration, if <see cref="IsShown"/> is on. It is destroyed with its scene.
/// </summary>
public sealed class GizmosDrawer : Renderer
{
    /// <summary>Of a line, as a fraction of the height that the camera sees.</summary>
    private const float LineWidth = 0.003f;

    private static readonly RunState<GizmosDrawer?> Current = new(() => null);
    private static readonly RunState<bool> Shown = new(() => false);
    private readonly List<DrawRequest> requests = [];

    public GizmosDrawer() => SortOrder = WorldOrder.Veil + 1;

    public static GizmosDrawer Instance => Current.Value.IfAlive() ?? (Current.Value = SceneObject.Create("Gizmos").Add<GizmosDrawer>());

    public static bool IsShown
    {
        get => Shown.Value;
        set => Shown.Value = value;
    }

    public IReadOnlyList<DrawRequest> Requests => requests;

    public void AddRequest(DrawRequest? request)
    {
        if (request == null)
            return;
        request.Shape.Elapse(0);
        requests.Add(request);
    }

    public void RemoveRequest(DrawRequest request) => requests.Remove(request);

    public void Update_(float dt) => requests.RemoveAll(request => request.SetTimeToLive(request.TimeToLive - dt) <= 0);

    internal static GizmosPen Pen(DrawList list, Camera camera, Color color) => new(list, color, camera.Size * 2 * LineWidth);

    protected override void OnFrame() => Update_(Clock.Delta);

    protected override void Draw(DrawList list, Camera camera)
    {
        if (!IsShown)
            return;
        foreach (var request in requests)
            request.Shape.Draw(Pen(list, camera, request.Shape.Color));
    }
}

/// <summary>A shape and the seconds for which it is shown.</summary>
public sealed class DrawRequest
{
    private readonly float duration;

    public DrawRequest(Shape shape, float duration) => (Shape, this.duration, TimeToLive) = (shape, duration, duration);

    public Shape Shape { get; }
    public float TimeToLive { get; private set; }

    /// <summary>Returns the remaining time.</summary>
    public float SetTimeToLive(float value)
    {
        Shape.Elapse(duration - value);
        return TimeToLive = value;
    }
}
