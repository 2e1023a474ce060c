namespace Vitrail.Lobby;

/// <summary>The lobby scene's context.</summary>
public sealed class MainContext(ContextView view) : GameContext(view)
{
    protected override void mapBindings()
    {
        CommandBinder.Bind<FinishSetupMainContextSignal, FinishSetupMainContextCmd>();
        CrossContextBindingConfig.MapBindings(this);
    }

    protected override void Launch() => InjectionBinder.GetInstance<FinishSetupMainContextSignal>().Dispatch();
}
