namespace Vitrail.Economy;

/// <summary>Shows while the board has a reward that asks for no video.</summary>
public sealed class MainSceneAdsFreeRewardIconNotify : AbsIconNotify
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override float delay => 1.2f;

    protected override bool IsNotify() =>
        ConfigManager
            .GetConfig<IAAConfig>()
            .GetFreeRewardsAdConfig()
            .Exists(step => IaaUtils.IsWaiting(step, Hero) && !IaaUtils.NeedsVideo(step, Hero));
}
