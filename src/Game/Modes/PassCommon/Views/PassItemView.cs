namespace Vitrail.Modes;

/// <summary>A click claims the cell's rewards if it can, explains them if it can't, and on a locked track asks to buy the pass.</summary>
public sealed class PassItemView : AbsPassCellView
{
    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    /// <param name="claim">Takes the pack's name and the level.</param>
    public void Show(PassData data, PassItemData itemData, Action<string, int> claim)
    {
        var (pack, level, isReached, rewards) = itemData;
        var (isUnlocked, isReceived) = (data.IsUnlockedPack(pack), data.IsReceivedReward(pack, level));
        var canClaim = isReached && isUnlocked && !isReceived;
        ShowRewards(rewards, isReceived, canClaim, withTooltips: isUnlocked && !canClaim);
        itemLocked.Active = !isUnlocked;
        var area = Get<PressArea>()!;
        area.Enabled = canClaim || !isUnlocked;
        area.Clicked.Set(() =>
        {
            if (isUnlocked)
                claim(pack, level);
            else
                ShowTooltipPopupSignal.Dispatch(new(LocalizationText.BUY_PASS_FIRST));
        });
    }
}
