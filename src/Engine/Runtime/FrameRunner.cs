using System.Diagnostics;

namespace Vitrail.Engine;

/// <summary>Plays a run frame by frame, shows each on a device, if there is one, and notes what it cost.</summary>
public sealed class FrameRunner(Action<double> step, IRenderDevice? device)
{
    public IRenderDevice? Device { get; } = device;

    /// <summary>Whether frames that are not shown are drawn all the same, so that a fault in drawing them is found.</summary>
    public bool DrawsHiddenFrames { get; init; } = true;

    public FrameCost LastCost { get; private set; }

    /// <summary>The frame shown last.</summary>
    public DrawFrame? LastFrame { get; private set; }

    /// <param name="isShown">Frames that are not shown are cheaper.</param>
    public void Play(double realSeconds, string? pictureFile = null, bool isShown = true)
    {
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        var start = Stopwatch.GetTimestamp();
        step(realSeconds);
        var stepped = Stopwatch.GetTimestamp();
        if (isShown || DrawsHiddenFrames)
            LastFrame = Drawing.Build();
        var listed = Stopwatch.GetTimestamp();
        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        if (isShown)
            Device?.Show(LastFrame!, pictureFile);
        var shown = Stopwatch.GetTimestamp();
        LastCost = new(Milliseconds(start, stepped), Milliseconds(stepped, listed), Milliseconds(listed, shown), garbage);
    }

    private static double Milliseconds(long from, long to) => Stopwatch.GetElapsedTime(from, to).TotalMilliseconds;
}
