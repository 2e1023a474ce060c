namespace Vitrail.Shell;

/// <summary>The root context; its shared bindings are available to every later context.</summary>
public sealed class EntryContext(ContextView view) : GameContext(view)
{
    protected override void mapBindings()
    {
        CrossContextBindingConfig.MapBindings(this);
        InjectionBinder.BindShared(new GlobalData());
        InjectionBinder.BindShared(new PopupManager());
        CommandBinder.Bind<StartGetAPISignal, InitGameLoopCmd>().Then<GetTimeFromServerCmd>().Once();
        // The language is set first, because later failures show messages to the player.
        CommandBinder
            .Bind<StartEntryContextSignal, GetLanguagesFromLocalCmd>()
            .Then<InitLocalNotificationSystemCmd>()
            .Then<StartEntrySystemCommand>()
            .Then<InitConfigOverrideCommand>()
            .Then<InitDataManagerCmd>()
            .Then<InitBuffContainerCmd>()
            .Then<InitPreloadBackgroundManagerCmd>()
            .Once();
        InjectionBinder.BindShared(this);
        Service.Set(this);
    }

    protected override void Launch() => InjectionBinder.GetInstance<StartGetAPISignal>().Dispatch();
}

/// <summary>The run begins.</summary>
public sealed class StartGetAPISignal : Signal;

/// <summary>The root loop runs; everything else may be set up.</summary>
public sealed class StartEntryContextSignal : Signal;
