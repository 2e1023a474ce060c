namespace Vitrail.Battle;

public static class Logic
{
    private static readonly RunState<LogicInterface?> Current = new(() => null);

    /// <summary>The driver of the running battle; null outside battles.</summary>
    public static LogicInterface? instance
    {
        get => Current.Value;
        set => Current.Value = value;
    }
}
