namespace Vitrail.Shell;

/// <summary>Saves a returning player's data, since the next start reads the file again, and checks the backend meanwhile.</summary>
public sealed class FinishInitTitleSceneCmd : Command
{
    [Inject]
    private FirebaseAvailability FirebaseAvailability { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    public override void Execute()
    {
        SaveAndLoadController.ForceSave();
        FirebaseAvailability.Check();
        if (InjectionBinder.Has<FirebaseAuth>())
            return;
        var auth = new FirebaseAuth(FirebaseAvailability, Service.Get<PlatformServices>()?.Account);
        auth.InitForAndroidOrIos().Done();
        InjectionBinder.BindShared(auth);
        SaveAndLoadController.WarmUpSerializer();
    }
}
