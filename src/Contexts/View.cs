using Vitrail.Engine;

namespace Vitrail.Contexts;

/// <summary>
/// A component that takes part in injection. It belongs to the nearest context view above it, or else to the first context of the run. When
/// <see cref="OnCreated"/> returns, its injected members are filled and its mediator exists, unless its context was not ready; then that
/// happens when the context starts, at the latest before <see cref="OnStarted"/>. A missing binding is logged, and the view continues
/// without it.
/// </summary>
public abstract class View : Component
{
    private Mediator? mediator;

    /// <summary>True when the context has registered the view, whether or not a mediator is bound for it.</summary>
    public bool registeredWithContext { get; private set; }

    protected override void OnCreated()
    {
        // The copy of a live view restarts.
        registeredWithContext = false;
        mediator = null;
        Register();
    }

    protected override void OnStarted()
    {
        Register();
        if (!registeredWithContext)
            Log.Error($"{GetType().Name} on \"{Owner}\" has no context");
    }

    protected override void OnDestroyed() => mediator?.DestroyNow();

    internal void Register()
    {
        if (registeredWithContext)
            return;
        var context = Owner.GetInParents<ContextView>() is { } above ? above.Context : GameContext.FirstOrNull;
        if (context is not { IsReady: true })
            return;
        registeredWithContext = true;
        Guarded(() => context.InjectionBinder.Inject(this));
        Guarded(() =>
        {
            mediator = context.MediationBinder.Create(this);
            if (mediator != null)
                Owner.Add(mediator).Register();
        });
    }

    private void Guarded(Action step)
    {
        try
        {
            step();
        }
        catch (Exception error)
        {
            Log.Error($"{GetType().Name} on \"{Owner}\"", error);
        }
    }
}
