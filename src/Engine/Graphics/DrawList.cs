using System.Numerics;

namespace Vitrail.Engine;

/// <summary>
/// Collects the triangles of one camera. Everything belongs to a run with a sort order; runs of equal order stay in
/// the order in which they were begun.
/// </summary>
public sealed class DrawList
{
    private readonly record struct Run(long Order, int Sequence, DrawState State, int Start, int End);

    private readonly List<Run> runs = [];
    private readonly List<Run> backwards = [];
    private Vertex[] vertices = new Vertex[4096];
    private Vertex[] uncut = [];
    private int count;
    private long order;
    private DrawState state;
    private int start;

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
        corners[0] = new()
        {
            X = a.X,
            Y = a.Y,
            Color = color,
            Flash = flash,
        };
        corners[1] = new()
        {
            X = b.X,
            Y = b.Y,
            Color = color,
            Flash = flash,
        };
        corners[2] = new()
        {
            X = c.X,
            Y = c.Y,
            Color = color,
            Flash = flash,
        };
    }

    /// <summary>Four vertices in turn.</summary>
    public void Quad(in Vertex a, in Vertex b, in Vertex c, in Vertex d)
    {
        Triangle(a, b, c);
        Triangle(a, c, d);
    }

    /// <summary>Room for vertices that the caller writes itself, three for each triangle.</summary>
    public Span<Vertex> Reserve(int corners)
    {
        EnsureCapacity(count + corners);
        var room = vertices.AsSpan(count, corners);
        count += corners;
        return room;
    }

    internal void EnsureCapacity(int capacity)
    {
        if (capacity > vertices.Length)
            Array.Resize(ref vertices, Math.Max(vertices.Length * 2, capacity));
    }

    internal int CornerCount => count;

    /// <summary>Takes back the vertices from a number on, to put others in their place.</summary>
    internal void RemoveFrom(int from, List<Vertex> taken)
    {
        taken.AddRange(vertices.AsSpan(from, count - from));
        count = from;
    }

    /// <summary>Runs that are complete; the next one gets this number.</summary>
    internal int RunCount
    {
        get
        {
            EndRun();
            return runs.Count;
        }
    }

    /// <summary>The vertices of all runs from a number on.</summary>
    internal ReadOnlySpan<Vertex> CornersSince(int run) => run < RunCount ? vertices.AsSpan(runs[run].Start, count - runs[run].Start) : [];

    /// <summary>Puts a material over all runs from a number on.</summary>
    internal void ApplyOverrides(int firstRun, MaterialLook look, in Matrix3x2 place)
    {
        if (firstRun == RunCount)
            return;
        var from = runs[firstRun].Start;
        look.Apply(vertices.AsSpan(from, count - from), new(place.M31, place.M32));
        if (look.Cuts)
        {
            SetAside(from);
            count = from;
        }
        for (var i = firstRun; i < runs.Count; i++)
        {
            var run = runs[i];
            if (look.Cuts)
            {
                var cutStart = count;
                look.Cut(uncut.AsSpan(run.Start - from, run.End - run.Start), this, place);
                run = run with { Start = cutStart, End = count };
            }
            runs[i] = run with { State = look.Apply(run.State) };
        }
        start = count;
    }

    /// <summary>
    /// Merges all runs from an index on into one ghost if none is opaque, so that an object fading as a whole does not show its inner
    /// layers.
    /// </summary>
    internal void MakeGhost(int firstRun)
    {
        if (firstRun == RunCount || StrongestSince(runs[firstRun].Start) is not (> 0 and < byte.MaxValue and var strongest))
            return;
        var (lastOrder, lastState) = (order, state);
        for (var i = runs.Count - 1; i >= firstRun; i--)
            backwards.Add(runs[i]);
        runs.RemoveRange(firstRun, backwards.Count);
        var from = backwards[^1].Start;
        SetAside(from);
        count = start = from;
        foreach (var run in backwards)
        {
            for (var corner = run.End - 3; corner >= run.Start; corner -= 3)
            {
                var isHalo = run.State.Blend == Blend.Additive || uncut[corner - from].Color >> 24 < strongest / 2;
                var ghost = run.State with { Ghost = new(firstRun + 1, isHalo) };
                if (corner == run.End - 3 || state != ghost)
                    Begin(run.Order, ghost);
                uncut.AsSpan(corner - from, 3).CopyTo(Reserve(3));
            }
        }
        backwards.Clear();
        Begin(lastOrder, lastState);
    }

    /// <summary>Lets all runs from a number on move, fade and end with the panels around them.</summary>
    internal void Frame(int firstRun, in PanelView view)
    {
        if (firstRun == RunCount)
            return;
        var corners = vertices.AsSpan(runs[firstRun].Start, count - runs[firstRun].Start);
        if (view.Alpha < 1)
            foreach (ref var corner in corners)
                corner.Color = PackedColor.Fade(corner.Color, view.Alpha);
        if (!view.Place.IsIdentity)
            foreach (ref var corner in corners)
                (corner.X, corner.Y) = (
                    corner.X * view.Place.M11 + corner.Y * view.Place.M21 + view.Place.M31,
                    corner.X * view.Place.M12 + corner.Y * view.Place.M22 + view.Place.M32
                );
        for (var i = firstRun; i < runs.Count; i++)
            runs[i] = runs[i] with { State = runs[i].State with { Clip = view.Clip } };
    }

    internal void Clear()
    {
        runs.Clear();
        count = start = 0;
        state = default;
        order = 0;
    }

    /// <summary>Appends the runs in their order to a frame, as few batches as their states allow.</summary>
    internal void AppendTo(DrawFrame frame, Rect visible)
    {
        EndRun();
        runs.Sort(static (a, b) => a.Order != b.Order ? a.Order.CompareTo(b.Order) : a.Sequence.CompareTo(b.Sequence));
        foreach (var run in runs)
            frame.Append(run.State, vertices.AsSpan(run.Start, run.End - run.Start), visible);
    }

    /// <summary>The highest alpha of all vertices from a number on.</summary>
    private uint StrongestSince(int from)
    {
        var strongest = 0u;
        // The frontmost triangles come last and are nearly always opaque.
        for (var i = count - 1; i >= from && strongest < byte.MaxValue; i--)
            strongest = Math.Max(strongest, vertices[i].Color >> 24);
        return strongest;
    }

    private void EndRun()
    {
        if (count > start)
            runs.Add(new(order, runs.Count, state, start, count));
        start = count;
    }

    /// <summary>Copies the vertices from an index on to the start of <see cref="uncut"/>.</summary>
    private void SetAside(int from)
    {
        if (uncut.Length < count - from)
            uncut = new Vertex[2 * (count - from)];
        vertices.AsSpan(from, count - from).CopyTo(uncut);
    }
}
