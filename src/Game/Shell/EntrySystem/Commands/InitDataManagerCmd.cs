namespace Vitrail.Shell;

/// <summary>Makes what looks after the player's things for the whole run.</summary>
public sealed class InitDataManagerCmd : Command
{
    [Inject(EntryContextInjectionName.GameLoop)] private GameLoop GameLoop { get; set; }

    public override void Execute()
    {
        var saveAndLoadController = new SaveAndLoadController();
        Service.Set(saveAndLoadController);
        InjectionBinder.BindShared(saveAndLoadController);
        GameLoop.RegisterSimTimeObserver(saveAndLoadController);

        InjectionBinder.BindShared(new SceneLoader());
        InjectionBinder.BindShared(new WaitResponseManager());
        InternetManager.Init(InjectionBinder);
    }
}
