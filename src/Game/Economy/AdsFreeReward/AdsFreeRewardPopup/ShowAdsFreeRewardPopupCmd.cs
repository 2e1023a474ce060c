namespace Vitrail.Economy;

/// <summary>Opens the board of free rewards.</summary>
public sealed class ShowAdsFreeRewardPopupSignal : Signal;

public sealed class ShowAdsFreeRewardPopupCmd : AbsShowPopupCmd
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private AddMilestoneRewardSignal AddMilestoneRewardSignal { get; set; }

    public override void Execute()
    {
        IaaUtils.GenerateIaaRewardDatas(ConfigManager, Hero);
        GetInstance<AdsFreeRewardPopup>()?.ShowPopup(new EmptyShowPopupParameter());
        // A milestone is still due if the game ended during its level-up.
        AddMilestoneRewardSignal.Dispatch();
    }

    protected override string GetAssetPath() => AssetPaths.ADS_FREE_REWARD_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
