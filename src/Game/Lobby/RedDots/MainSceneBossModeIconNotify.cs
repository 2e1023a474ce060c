namespace Vitrail.Lobby;

/// <summary>The first hero has never opened the boss trial since it was announced.</summary>
public sealed class MainSceneBossModeIconNotify : AbsHeroIconNotify
{
    [Inject]
    private UserData UserData { get; set; }

    protected override bool IsNotify() =>
        Hero.groupId == Character.Davoziv.ToInt()
        && Hero.featureUnlockedData.HasUnlocked(FeatureName.BossMode)
        && !UserData.tutorialData.clickBossMode;
}
