/*
 * Draws one reward cell and derives from the hero's experience and claims whether it looks
 * claimed, claimable or locked. Outside the preview a press sends the level and track to
 * ClaimBattlePassRewardCmd, which checks the conditions again.
 */
namespace Vitrail.Progress;

/// <summary>A click claims the cell's rewards, except in the preview.</summary>
public sealed class BattlePassItemView : AbsPassCellView
{
    [Child]
    private readonly SceneObject highlightOfBackground;

    [Inject]
    private ClaimBattlePassRewardSignal ClaimBattlePassRewardSignal { get; set; }

    public void Show(BattlePassItemData itemData, int level, bool isPremium, bool isPreviewItem)
    {
        var pass = Hero.battlePass;
        var isReached = level <= ConfigManager.GetConfig<BattlePassConfig>().FindLevel(pass.Exp);
        var isClaimed = pass.IsClaimed(level, isPremium);
        // With level 5 reached but premium not unlocked, free cell 5 is claimable and premium cell
        // 5 shows the lock.
        var canClaim = isReached && !isClaimed && (!isPremium || pass.IsUnlockPremium);
        ShowRewards(itemData.RewardLogics, isClaimed, canClaim, withTooltips: isPreviewItem);
        itemLocked.Active = !isClaimed && !canClaim;
        highlightOfBackground.Active = isPremium && isReached;
        var area = Get<PressArea>()!;
        area.Enabled = !isPreviewItem;
        area.Clicked.Set(() => ClaimBattlePassRewardSignal.Dispatch(level, isPremium));
    }
}
