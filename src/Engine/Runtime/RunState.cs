namespace Vitrail.Engine;

/// <summary>A static value that lives as long as one run of the game: the next run starts with a new one.</summary>
public sealed class RunState<T>(Func<T> create)
{
    private T value = default!;
    private int run = -1;

    public T Value
    {
        get
        {
            if (run == EngineRun.Number)
                return value;
            run = EngineRun.Number;
            return value = create();
        }
        set
        {
            run = EngineRun.Number;
            this.value = value;
        }
    }

    /// <summary>Restarts within the run.</summary>
    public void Reset() => run = -1;
}
