namespace Vitrail.Shell;

/// <summary>Makes what looks after the player's things for the whole run.</summary>
public sealed class InitDataManagerCmd : Command
{
    [Inject(EntryContextInjectionName.GameLoop)]
    private GameLoop GameLoop { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public override void Execute()
    {
        var saveAndLoadController = new SaveAndLoadController();
        saveAndLoadController.Failed += WarnPlayer;
        Service.Set(saveAndLoadController);
        InjectionBinder.BindShared(saveAndLoadController);
        GameLoop.RegisterSimTimeObserver(saveAndLoadController);

        InjectionBinder.BindShared(new SceneLoader());
        InjectionBinder.BindShared(new DissembleEquipmentManager(ConfigManager));
        InjectionBinder.BindShared(new WaitResponseManager());
        InjectionBinder.BindShared(SceneObject.Create("WaitResponseController", survives: true).Add<WaitResponseController>());
        InjectionBinder.BindShared(new QuickPathManager(InjectionBinder));
        SceneObject.Create("MouseClickDetect", survives: true).Add<TouchEffects>();
        InjectionBinder.BindPlayer(CreateFallback());
        InternetManager.Init(InjectionBinder);
    }

    /// <summary>Whoever frees some room in time loses nothing.</summary>
    private void WarnPlayer() =>
        InjectionBinder.GetInstance<ShowTooltipPopupSignal>().Dispatch(new(LocalizationText.GetString("GAME_NOT_SAVED"), isBottom: true));

    /// <summary>Whoever asks for the player before a game has been opened gets one whom nobody saves.</summary>
    private UserData CreateFallback()
    {
        var now = TimeUtils.CurrentTimeInSecond();
        var userData = new UserData { creationTime = now };
        userData.AddNewChar(new(groupId: 1, subId: 1, now, new(ConfigManager)));
        return userData;
    }
}
