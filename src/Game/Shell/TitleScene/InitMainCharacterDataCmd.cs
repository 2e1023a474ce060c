/*
 * Loads the save if there is one, otherwise builds data with a single hero from the configured
 * group. It makes sure a hero is selected before binding the data, because the commands that
 * follow in the chain inject it and read the current hero. The tutorial manager shares the same
 * data object.
 */
namespace Vitrail.Shell;

/// <summary>Loads the player's game, or begins one, and hands it to every scene.</summary>
public sealed class InitMainCharacterDataCmd : Command
{
    private const int FirstVariant = 1;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private FirebaseRemoteConfigServices RemoteConfig { get; set; }

    public override void Execute()
    {
        var userData = SaveAndLoadController.HasUserData() ? SaveAndLoadController.LoadUserData() : CreateNewData();
        // Falls back to the first hero, so the list must hold at least one.
        if (userData.GetCurrentCharacter() == null)
            userData.SetSelectCharacter(userData.mainCharacterDatas[0].createId);
        InjectionBinder.BindPlayer(userData);
        InjectionBinder.BindShared(new TutorialManager(userData, RemoteConfig.GetAllTutorialRemoteConfig()));
    }

    private UserData CreateNewData()
    {
        var groupId = ConfigManager.GetConfig<GameConfigConstant>().constant.CharacterInit;
        var userData = new UserData { creationTime = TimeUtils.CurrentTimeInSecond() };
        userData.AddNewChar(UserDataUtils.CreateCharacter(groupId, FirstVariant, ConfigManager));
        Metrics.General.SendGeneralInitialStatus(userData.mainCharacterDatas[0], ConfigManager);
        return userData;
    }
}
