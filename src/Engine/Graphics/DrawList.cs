namespace Vitrail.Engine;

/// <summary>
/// Collects the triangles of one camera. Everything belongs to a run with a sort order; runs of equal order stay in
/// the order in which they were begun.
/// </summary>
public sealed class DrawList
{
    private readonly record struct Run(long Order, int Sequence, DrawState State, int Start, int End);

    private readonly List<Run> runs = [];
    private Vertex[] vertices = new Vertex[4096];
    private int count;
    private long order;
    private DrawState state;
    private int start;

    public int TriangleCount => count / 3;

    /// <summary>Starts a run; what follows is drawn so, until the next one.</summary>
    public void Begin(long sortOrder, in DrawState drawState = default)
    {
        EndRun();
        order = sortOrder;
        state = drawState;
    }

    public void Triangle(in Vertex a, in Vertex b, in Vertex c)
    {
        var corners = Reserve(3);
        corners[0] = a;
        corners[1] = b;
        corners[2] = c;
    }

    public void Triangle(Vector2 a, Vector2 b, Vector2 c, uint color, uint flash = 0)
    {
        var corners = Reserve(3);
        corners[0] = new() { X = a.X, Y = a.Y, Color = color, Flash = flash };
        corners[1] = new() { X = b.X, Y = b.Y, Color = color, Flash = flash };
        corners[2] = new() { X = c.X, Y = c.Y, Color = color, Flash = flash };
    }

    /// <summary>Four corners in turn.</summary>
    public void Quad(in Vertex a, in Vertex b, in Vertex c, in Vertex d)
    {
        Triangle(a, b, c);
        Triangle(a, c, d);
    }

    /// <summary>Room for corners that the caller writes itself, three for each triangle.</summary>
    public Span<Vertex> Reserve(int corners)
    {
        if (count + corners > vertices.Length) Array.Resize(ref vertices, Math.Max(vertices.Length * 2, count + corners));
        var room = vertices.AsSpan(count, corners);
        count += corners;
        return room;
    }

    internal int CornerCount => count;

    /// <summary>Takes back the corners from a number on, to put others in their place.</summary>
    internal void TakeBack(int from, List<Vertex> taken)
    {
        taken.AddRange(vertices.AsSpan(from, count - from));
        count = from;
    }

    internal void Clear()
    {
        runs.Clear();
        count = start = 0;
        state = default;
        order = 0;
    }

    /// <summary>Appends the runs in their order to a frame, as few batches as their states allow.</summary>
    internal void AppendTo(DrawFrame frame)
    {
        EndRun();
        runs.Sort(static (a, b) => a.Order != b.Order ? a.Order.CompareTo(b.Order) : a.Sequence.CompareTo(b.Sequence));
        foreach (var run in runs) frame.Append(run.State, vertices.AsSpan(run.Start, run.End - run.Start));
    }

    private void EndRun()
    {
        if (count > start) runs.Add(new(order, runs.Count, state, start, count));
        start = count;
    }
}
