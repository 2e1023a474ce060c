/*
 * Keeps marked positions and labels in run-wide lists and draws a cross at each. The lists live
 * apart from the component, so a renderer made after a scene change still shows what an earlier
 * one was given. Drawing borrows its switch and its pen from GizmosDrawer.
 */
namespace Vitrail.Foundation.Gizmos;

/// <summary>Stores debug positions across scenes. They are marked with crosses when outlines are shown.</summary>
public sealed class Handles : Renderer
{
    private const float CrossSize = 0.02f;

    private static readonly RunState<Handles?> Current = new(() => null);
    private static readonly RunState<List<PositionHandle>> Positions = new(() => []);
    private static readonly RunState<List<Label>> Texts = new(() => []);

    public Handles() => SortOrder = WorldOrder.Veil + 1;

    /// <summary>
    /// Creates the renderer at first use, and again when the last one is no longer alive.
    /// </summary>
    public static Handles Instance => Current.Value.IfAlive() ?? (Current.Value = SceneObject.Create("Handles").Add<Handles>());

    public IReadOnlyList<PositionHandle> positionHandles => Positions.Value;
    public IReadOnlyList<Label> labels => Texts.Value;

    public PositionHandle AddPositionHandle(Vector2 position)
    {
        var handle = new PositionHandle(position);
        Positions.Value.Add(handle);
        return handle;
    }

    public Label AddLabel(string text, Vector2 position)
    {
        var label = new Label(text, position);
        Texts.Value.Add(label);
        return label;
    }

    protected override void Draw(DrawList list, Camera camera)
    {
        if (!GizmosDrawer.IsShown)
            return;
        // The arm grows with the camera's view, so zooming doesn't change a cross's apparent size:
        // at Size 5 it reaches 0.1 each way.
        var arm = camera.Size * CrossSize;
        var pen = GizmosDrawer.Pen(list, camera, Color.White);
        // A label contributes only its position; its text is not drawn.
        foreach (var place in Positions.Value.Select(handle => handle.position).Concat(Texts.Value.Select(label => label.position)))
        {
            pen.Line(place - new Vector2(arm, 0), place + new Vector2(arm, 0));
            pen.Line(place - new Vector2(0, arm), place + new Vector2(0, arm));
        }
    }

    public sealed record PositionHandle(Vector2 position);

    public sealed record Label(string text, Vector2 position);
}
