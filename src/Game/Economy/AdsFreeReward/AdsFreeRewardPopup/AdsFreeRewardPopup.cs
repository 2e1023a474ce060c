/*
 * Creates one item view per configured step, and shows the level, the points and the next
 * milestone above them. Opening the popup refreshes everything; afterwards the item views refresh
 * themselves on each frame, while the progress is redrawn only when the mediator hears of a claim.
 */
namespace Vitrail.Economy;

/// <summary>The board of free rewards: its steps, its level and the level's milestone.</summary>
public sealed class AdsFreeRewardPopup : AbsPopup
{
    [Child]
    private readonly SceneObject tableItemView;

    [Child]
    private readonly Label lbl_poolLevel;

    [Child]
    private readonly Label lbl_currentProgress;

    [Child]
    private readonly ProgressBar sp_currentPrrogress;

    [Child]
    private readonly ItemView milestoneItemView;

    [Child]
    private readonly Button btn_close;

    [Child]
    private readonly Button btn_link;

    [Child]
    private readonly Button btn_rate;

    private List<AdsFreeRewardItemView>? freeRewardsitemViews;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowRemoveAdsPopupSignal ShowRemoveAdsPopupSignal { get; set; }

    [Inject]
    private ShowAdsFreeRewardTierRatePopupSignal ShowTierRateSignal { get; set; }

    protected override bool EnableBack => true;

    public void UpdateProgress()
    {
        var (points, pool) = (Hero.iaaData.currentPoint, IaaUtils.GetPool(ConfigManager, Hero));
        // At the highest level the label reads MAX instead of a fraction, and the milestone is
        // marked through SetUnselect.
        var isComplete = IaaUtils.IsMaxLevelPoint(ConfigManager, Hero);
        lbl_poolLevel.Text = $"{pool.Level}";
        lbl_currentProgress.Text = isComplete ? LocalizationText.GetString("MAX").ToUpperInvariant() : $"{points}/{pool.PointToNextLevel}";
        // 30 points of 50 give 0.6. The cast keeps whole numbers from dividing to 0 until the
        // level is full.
        sp_currentPrrogress.Value = (float)points / pool.PointToNextLevel;
        milestoneItemView.ShowWithTooltip(IaaUtils.GetMilestoneReward(ConfigManager, pool.MilestoneId), Hero, ConfigManager);
        if (isComplete)
            milestoneItemView.SetUnselect();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        btn_link.Clicked += () => ShowRemoveAdsPopupSignal.Dispatch(new());
        btn_rate.Clicked += () => ShowTierRateSignal.Dispatch();
    }

    protected override void OnShowPopup(AbsShowPopupParameter parameter)
    {
        var steps = ConfigManager.GetConfig<IAAConfig>().GetFreeRewardsAdConfig();
        // The views are created at the first opening and reused later. They follow the order of
        // the config, on which the pairing below relies, and Show runs at each opening because the
        // steps' state may have changed.
        freeRewardsitemViews ??= steps.ConvertAll(CreateItemView);
        foreach (var (view, step) in freeRewardsitemViews.Zip(steps))
            view.Show(step);
        // The frame returns here once the free step is claimed; the others ask for a video.
        Focus.Enter(btn_close.Owner);
        // Must follow the Show calls, which decide whether a free button is active. The first such
        // step takes the focus; without one it stays on the close button.
        if (freeRewardsitemViews.Find(view => view.FreeButton.Active) is { } free)
            Focus.Enter(free.FreeButton);
        UpdateProgress();
    }

    private AdsFreeRewardItemView CreateItemView(IAAConfig.FreeRewardsAdConfig step)
    {
        var item = TemplateUtils.InstantiateTemplate(tableItemView, AssetPaths.ADS_FREE_ITEM_VIEW)!;
        item.Name = $"step_{step.Step}";
        // The item is instantiated at run time, so it is given the layer of the popup that holds
        // it.
        item.SetLayerOfAll(Owner.Layer);
        return item.Get<AdsFreeRewardItemView>()!;
    }
}

/// <summary>
/// Links claims to the popup's progress, so that the command that grants a reward needs no
/// reference to the view.
/// </summary>
public sealed class AdsFreeRewardPopupMediator : Mediator<AdsFreeRewardPopup>
{
    [Inject]
    private OnClaimFreeAdRewardSuccessSignal OnClaimFreeAdRewardSuccessSignal { get; set; }

    protected override void OnRegister() => Listen(OnClaimFreeAdRewardSuccessSignal, view.UpdateProgress);
}
