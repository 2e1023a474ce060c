using Vitrail.Engine;

namespace Vitrail.Contexts;

/// <summary>Defines which mediator a context gives to which view. Derived views use the binding of their base view.</summary>
public sealed class MediationBinder
{
    private readonly Dictionary<Type, Func<View, Mediator>> factories = [];
    private readonly InjectionBinder injectionBinder;

    internal MediationBinder(InjectionBinder injectionBinder) => this.injectionBinder = injectionBinder;

    public void Bind<TView, TMediator>()
        where TView : View
        where TMediator : Mediator, IMediatorOf<TView>, new() =>
        factories[typeof(TView)] = static view =>
        {
            var mediator = new TMediator();
            mediator.SetView((TView)view);
            return mediator;
        };

    /// <summary>Creates the mediator for the view's object; null if none is bound.</summary>
    internal Mediator? Create(View view)
    {
        for (var type = view.GetType(); type != typeof(View); type = type.BaseType!)
            if (factories.TryGetValue(type, out var make))
                return injectionBinder.Inject(make(view));
        return null;
    }
}
