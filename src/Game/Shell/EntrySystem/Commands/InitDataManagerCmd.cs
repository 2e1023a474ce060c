/*
 * Creates each manager, shares most of them through the binder, and registers those that need
 * simulated time with the game loop. The loop and the ConfigManager are injected, so this runs
 * after InitGameLoopCmd and after StartEntrySystemCommand, which bind them.
 */
namespace Vitrail.Shell;

/// <summary>Creates the managers that last for the whole run.</summary>
public sealed class InitDataManagerCmd : Command
{
    [Inject(EntryContextInjectionName.GameLoop)]
    private GameLoop GameLoop { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public override void Execute()
    {
        var feedbackTrigger = new AskForFeedbackTriggerLogic();
        InjectionBinder.BindShared(feedbackTrigger);
        GameLoop.RegisterSimTimeObserver(feedbackTrigger);
        InjectionBinder.BindShared(PopupNotifyManager.Setup(ConfigManager));

        var saveAndLoadController = new SaveAndLoadController();
        saveAndLoadController.Failed += WarnPlayer;
        Service.Set(saveAndLoadController);
        InjectionBinder.BindShared(saveAndLoadController);
        // The controller counts its delays only in OnSimTime. Unregistered, it would write neither
        // the save requested 10 seconds earlier nor the copies due after 300 and 1800 seconds.
        GameLoop.RegisterSimTimeObserver(saveAndLoadController);

        InjectionBinder.BindShared(new SceneLoader());
        InjectionBinder.BindShared(new DissembleEquipmentManager(ConfigManager));
        InjectionBinder.BindShared(new WaitResponseManager());
        // The component needs an object to live on, and that object survives scene changes as the
        // shared binding does.
        InjectionBinder.BindShared(SceneObject.Create("WaitResponseController", survives: true).Add<WaitResponseController>());
        InjectionBinder.BindShared(new QuickPathManager());
        // Nothing is bound here, because the component works from its own surviving object.
        SceneObject.Create("MouseClickDetect", survives: true).Add<TouchEffects>();
        InjectionBinder.BindPlaceholderPlayer(ConfigManager);
        var botEquipment = new GenerateEquipmentLogic();
        // Initialized before it is bound, so that whoever injects it gets it ready for use.
        botEquipment.Init();
        InjectionBinder.BindShared(botEquipment);
        var suggestFirstLogin = new SuggestFirstLoginTriggerLogic();
        InjectionBinder.BindShared(suggestFirstLogin);
        GameLoop.RegisterSimTimeObserver(suggestFirstLogin);
        InternetManager.Init(InjectionBinder);
    }

    /// <summary>No progress is lost if the player frees disk space in time.</summary>
    private void WarnPlayer() =>
        InjectionBinder.GetInstance<ShowTooltipPopupSignal>().Dispatch(new(LocalizationText.GetString("GAME_NOT_SAVED"), isBottom: true));
}
