namespace Vitrail.Progress;

/// <summary>Builds the achievement logic and its notices for the selected hero, replacing those of the hero before.</summary>
public sealed class InitAchievementLogicCommand : Command
{
    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private FirebaseRemoteConfigServices RemoteConfig { get; set; }

    public override void Execute()
    {
        var config = ConfigManager.GetConfig<AchievementConfig>();
        var logic = new AchievementLogic(config, Hero.achievementData, RemoteConfig);
        var notify = new AchievementUnlockNotify(Hero, ConfigManager);
        logic.ListenOnUpdateMetric(new AchievementUnlockListener(config, Hero.achievementData, logic, notify).OnUpdateMetricProgress);
        InjectionBinder.BindShared(logic);
        InjectionBinder.BindShared(notify);
    }
}
