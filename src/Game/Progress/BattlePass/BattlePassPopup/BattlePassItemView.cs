namespace Vitrail.Progress;

/// <summary>The rewards of one level on one track. A click claims them.</summary>
public sealed class BattlePassItemView : AbsBattlePassView
{
    [Child]
    private readonly List<ItemView> itemViews;

    [Child]
    private readonly SceneObject itemLocked;

    [Child]
    private readonly SceneObject highlightOfBackground;

    [Inject]
    private ClaimBattlePassRewardSignal ClaimBattlePassRewardSignal { get; set; }

    public void Show(BattlePassItemData itemData, int level, bool isPremium, bool isPreviewItem)
    {
        var (isReached, isClaimed) = (level <= CurrentLevel, Pass.IsClaimed(level, isPremium));
        var canClaim = isReached && !isClaimed && (!isPremium || Pass.IsUnlockPremium);
        itemViews.ShowRewards(itemData.RewardLogics, Hero, ConfigManager, withTooltips: isPreviewItem);
        foreach (var view in itemViews)
        {
            view.ShowTaken(isClaimed);
            view.Get<Widget>()!.Alpha = isClaimed ? AchievementRowView.ClaimedAlpha : 1;
            if (canClaim)
                view.SetUnselect();
        }
        itemLocked.Active = !isClaimed && !canClaim;
        highlightOfBackground.Active = isPremium && isReached;
        var area = Get<PressArea>()!;
        area.Enabled = !isPreviewItem;
        area.Clicked.Set(() => ClaimBattlePassRewardSignal.Dispatch(level, isPremium));
    }
}
