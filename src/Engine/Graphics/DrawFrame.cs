using System.Numerics;

namespace Vitrail.Engine;

/// <summary>Triangles that one call can draw.</summary>
public readonly record struct DrawBatch(DrawState State, int Start, int Count);

/// <summary>What one camera shows: how its units come to the window, and its batches.</summary>
/// <param name="View">From the camera's units to the device's -1 to 1, y up.</param>
/// <param name="Background">Fills the view first, when given.</param>
/// <param name="Target">Null for the window.</param>
/// <param name="Viewport">The part of the target that may be drawn in, 0 to 1 from its lower left corner.</param>
public readonly record struct DrawPass(
    Camera Camera,
    Matrix3x2 View,
    Color? Background,
    int FirstBatch,
    int BatchCount,
    RenderTexture? Target,
    Rect Viewport
);

/// <summary>A whole picture, ready for any device: one list of vertices, cut into passes and batches.</summary>
public sealed class DrawFrame
{
    /// <summary>Fewer untextured vertices are not worth a call of their own between texts.</summary>
    private const int MinUntexturedRun = 150;

    private Vertex[] vertices = new Vertex[16384];
    private int count;
    private int passStart,
        firstOfPass;

    public List<DrawPass> Passes { get; } = [];
    public List<DrawBatch> Batches { get; } = [];
    public ReadOnlySpan<Vertex> Vertices => vertices.AsSpan(0, count);

    internal void Clear()
    {
        Passes.Clear();
        Batches.Clear();
        count = 0;
    }

    internal void BeginPass() => (passStart, firstOfPass) = (Batches.Count, count);

    internal void EndPass(Camera camera, RenderTexture? target, Rect viewport)
    {
        var background = camera.Background;
        if (camera.Grading is { } grading)
        {
            grading.Apply(vertices.AsSpan(firstOfPass, count - firstOfPass));
            if (background is { } plain)
                background = grading.Apply(plain);
        }
        AddPass(camera, camera.View, background, target, viewport);
    }

    /// <summary>Ends a pass whose corners are given as -1 to 1 over the camera's viewport.</summary>
    internal void EndImagePass(Camera camera, RenderTexture? target) => AddPass(camera, Matrix3x2.Identity, null, target, camera.Viewport);

    internal void EnsureCapacity(int capacity)
    {
        if (capacity > vertices.Length)
            Array.Resize(ref vertices, Math.Max(vertices.Length * 2, capacity));
    }

    /// <summary>Adds triangles, except those that lie beyond one edge of the visible area.</summary>
    internal void Append(in DrawState state, ReadOnlySpan<Vertex> corners, Rect visible)
    {
        EnsureCapacity(count + corners.Length);
        var added = CopyVisible(corners, vertices.AsSpan(count), state.Clip?.Intersect(visible) ?? visible);
        if (added == 0)
            return;
        if (Batches.Count > passStart && Together(Batches[^1], new(state, count, added)) is { } together)
            Batches[^1] = new(together, Batches[^1].Start, Batches[^1].Count + added);
        else
            Batches.Add(new(state, count, added));
        count += added;
    }

    private static int CopyVisible(ReadOnlySpan<Vertex> from, Span<Vertex> to, Rect area)
    {
        var copied = 0;
        for (var i = 0; i + 2 < from.Length; i += 3)
        {
            ref readonly Vertex a = ref from[i],
                b = ref from[i + 1],
                c = ref from[i + 2];
            if (
                (a.X < area.Left && b.X < area.Left && c.X < area.Left)
                || (a.X > area.Right && b.X > area.Right && c.X > area.Right)
                || (a.Y < area.Bottom && b.Y < area.Bottom && c.Y < area.Bottom)
                || (a.Y > area.Top && b.Y > area.Top && c.Y > area.Top)
            )
                continue;
            to[copied++] = a;
            to[copied++] = b;
            to[copied++] = c;
        }
        return copied;
    }

    private void AddPass(Camera camera, Matrix3x2 view, Color? background, RenderTexture? target, Rect viewport)
    {
        var toViewport = new Matrix3x2(viewport.Width, 0, 0, viewport.Height, viewport.Center.X * 2 - 1, viewport.Center.Y * 2 - 1);
        Passes.Add(new(camera, view * toViewport, background, passStart, Batches.Count - passStart, target, viewport));
    }

    /// <summary>
    /// A state that can draw both unchanged. A few untextured panes are batched with text; software OpenGL draws many of them faster
    /// without its texture.
    /// </summary>
    private static DrawState? Together(in DrawBatch before, in DrawBatch next)
    {
        var (a, b) = (before.State, next.State);
        if (a == b)
            return a;
        if (a.Texture == null && before.Count < MinUntexturedRun && b.Texture is { HasWhiteCorners: true })
            return a with { Texture = b.Texture } == b ? b : null;
        if (b.Texture == null && next.Count < MinUntexturedRun && a.Texture is { HasWhiteCorners: true })
            return b with { Texture = a.Texture } == a ? a : null;
        return null;
    }
}
