namespace Vitrail.Lobby;

[Template(AssetPaths.MISSION_BUTTON_CONTAINER)]
internal sealed class MissionButtonContainerTemplate : ITemplate
{
    public SceneObject Build(string path) => Make("MissionButtonContainer");

    public static SceneObject Make(string name) =>
        Kit.Row(
                name,
                Kit.FeatureButton("btnSkipAds", "REMOVE_ADS", "feather", new RemoveAdsPackIconNotify()),
                Kit.FeatureButton("btnUnlockChar", "ALL_HEROES", "helmet"),
                Kit.FeatureButton("btnFreeDailyAds", "FREE", "gift", new MainSceneAdsFreeRewardIconNotify()),
                Kit.FeatureButton("btnDailyLogin", "DAILY_LOGIN", "calendar", new MainSceneDailyRewardIconNotify()),
                Kit.FeatureButton("btnAchievement", "ACHIEVEMENT", "scroll", new MainSceneAchievementIconNotify())
            )
            .Gap(4)
            .With(new MissionButtonContainer());
}
