namespace Vitrail.Foundation;

/// <summary>Marks a pooled copy and resets it when it is returned.</summary>
public sealed class SimplePoolItem : Component
{
    private Action? defaultCleanupProcedures;
    private Action? dynamicCleanupProcedures;

    /// <summary>The copy was obtained and not yet returned.</summary>
    public bool IsInUse { get; internal set; }

    /// <summary>Runs at the end of the present use only.</summary>
    public void AddCleanupProcedure(Action procedure) => dynamicCleanupProcedures += procedure;

    /// <summary>Runs at the end of every use.</summary>
    public void AddDefaultCleanupProcedures(Action procedure) => defaultCleanupProcedures += procedure;

    public void OnBeforeReturn()
    {
        defaultCleanupProcedures?.Invoke();
        var dynamic = dynamicCleanupProcedures;
        dynamicCleanupProcedures = null;
        dynamic?.Invoke();
    }
}
