/*
 * Shows the big chest's contents and one of its states: points still missing, ready to claim, or
 * claimed. Show derives them all from the given progress, so it must be called again after a
 * change; the button only dispatches a signal.
 */
namespace Vitrail.Events;

/// <summary>The hero above the contents of the last chest.</summary>
public sealed class Event7DayBigRewardContainer : View
{
    [Child]
    private readonly RecurringEventCostumePreview figure;

    [Child]
    private readonly List<ItemView> prizes;

    [Child]
    private readonly Label lbDecs;

    [Child]
    private readonly Button btnClaimBig;

    [Child]
    private readonly SceneObject claimedObj;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ClaimBigTreasureEvent7DaySignal ClaimBigTreasureEvent7DaySignal { get; set; }

    public void Show(ShowEvent7DayPopupParameter progress)
    {
        // The config must hold a big chest, as a null is not handled.
        var chest = ConfigManager.GetConfig<Event7DayConfig>().GetBigTreasure()!;
        figure.OnShow([], PreviewRewardData.Costume);
        prizes.ShowRewards(Event7DayUtils.Rewards(chest.RewardIds, ConfigManager), Hero, ConfigManager);
        lbDecs.Text = string.Format(LocalizationText.GetString("COMPLETE_QUEST_TO_CLAIM"), progress.EventPoint, chest.Point);
        // With a chest at 100 points, the text shows at 99 and is gone at 100, claimed or not.
        lbDecs.Owner.Active = progress.EventPoint < chest.Point;
        btnClaimBig.Owner.Active = progress.IsChestClaimable(chest.Point);
        claimedObj.Active = progress.IsChestClaimed(chest.Point);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnClaimBig.Clicked += () => ClaimBigTreasureEvent7DaySignal.Dispatch();
    }
}
