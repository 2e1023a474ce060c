namespace Vitrail.Lobby;

/// <summary>Shows a text anchored to an object.</summary>
public sealed class ShowStepTutorialSignal : Signal<PivotTutorialText, string, Transform>;

public sealed class TutorialBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        commandBinder.Bind<AddTutorialQueueSignal, AddTutorialQueueCmd>();
        commandBinder.Bind<AddTutorialRequestSignal, AddTutorialRequestCmd>();
        injectionBinder.BindSingleton<ShowStepTutorialSignal>();
    }
}
