namespace Vitrail.Tests;

public static class Allocations
{
    /// <summary>
    /// The bytes that one run of the action allocates. The minimum of three runs, because the runtime's own work, such as
    /// recompiling a hot loop, is occasionally counted for the thread.
    /// </summary>
    public static long Of(Action action)
    {
        var min = long.MaxValue;
        for (var run = 0; run < 3; run++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            action();
            min = Math.Min(min, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return min;
    }
}
