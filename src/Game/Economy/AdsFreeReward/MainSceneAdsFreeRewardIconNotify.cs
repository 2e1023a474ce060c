namespace Vitrail.Economy;

/// <summary>Shows while the board's first step, which needs no video, has a reward.</summary>
public sealed class MainSceneAdsFreeRewardIconNotify : AbsIconNotify
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override float delay => 1.2f;

    protected override bool IsNotify() => IaaUtils.SecondsUntilDue(ConfigManager.GetConfig<IAAConfig>().GetConfigAtStep(1)!, Hero) < 0;
}
