using Vitrail.Engine;

namespace Vitrail.Contexts;

/// <summary>A set of bindings that lives as long as its context view, usually a scene long.</summary>
public abstract class GameContext
{
    private static readonly RunState<List<GameContext>> Running = new(() => []);
    private static readonly RunState<GameContext?> FirstOfRun = new(() => null);

    protected GameContext(ContextView view)
    {
        this.view = view;
        if (Running.Value.Count == 0)
            FirstOfRun.Value = null;
        InjectionBinder = new(FirstOrNull?.InjectionBinder, GetType().Name);
        CommandBinder = new(InjectionBinder);
        MediationBinder = new(InjectionBinder);
        InjectionBinder.BindValue(InjectionBinder);
        InjectionBinder.BindValue(CommandBinder);
        InjectionBinder.BindValue(MediationBinder);
    }

    /// <summary>The context that started first and outlives the others.</summary>
    public static GameContext First => FirstOrNull ?? throw new InvalidOperationException("No context has been started");

    /// <summary>The running contexts, the oldest first.</summary>
    public static IReadOnlyList<GameContext> Active => Running.Value;

    /// <summary>The most recently started context: that of the current scene.</summary>
    public static GameContext Latest => Running.Value.LastOrDefault() ?? throw new InvalidOperationException("No context is running");

    public ContextView view { get; }
    public InjectionBinder InjectionBinder { get; }
    public CommandBinder CommandBinder { get; }
    public MediationBinder MediationBinder { get; }

    internal static GameContext? FirstOrNull => FirstOfRun.Value;

    /// <summary>All bindings exist, so views can register.</summary>
    internal bool IsReady { get; private set; }

    protected virtual void mapBindings() { }

    /// <summary>Runs right after <see cref="mapBindings"/>; usually dispatches the first signal.</summary>
    protected virtual void Launch() { }

    protected virtual void OnRemove() { }

    internal void Start()
    {
        FirstOfRun.Value ??= this;
        Running.Value.Add(this);
        mapBindings();
        IsReady = true;
        foreach (var waiting in view.Owner.GetAllInChildren<View>(includeInactive: true).ToArray())
            waiting.Register();
        Launch();
    }

    internal void Remove()
    {
        if (!Running.Value.Remove(this))
            return;
        OnRemove();
        InjectionBinder.IsClosed = true;
    }
}
