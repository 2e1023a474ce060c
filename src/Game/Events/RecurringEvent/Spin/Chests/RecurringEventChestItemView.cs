/*
 * Shows one chest with its threshold, claim state and first reward, and sends the claim on a
 * click. Show keeps the chest data, from which CanClaim drives both the highlight and the click,
 * so the two agree.
 */
namespace Vitrail.Events;

/// <summary>A chest of spins below its first reward.</summary>
public sealed class RecurringEventChestItemView : View
{
    [Child]
    private readonly Label lbValue;

    [Child("btnSpinChest")]
    private readonly Button button;

    [Child]
    private readonly SceneObject highlight;

    [Child]
    private readonly SceneObject notify;

    [Child]
    private readonly SceneObject claimedObj;

    [Child]
    private readonly ItemView itemView;

    private RecurringEventChestItemData chestData = new();

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private RecurringEventClaimChestSignal RecurringEventClaimChestSignal { get; set; }

    /// <summary>
    /// Both flags count: a chest that was already claimed can't be claimed again even if it is
    /// still marked claimable.
    /// </summary>
    private bool CanClaim => chestData is { isClaimable: true, isClaimed: false };

    public void Show(RecurringEventChestItemData chest)
    {
        chestData = chest;
        lbValue.Text = $"{chest.totalPullCountRequire}";
        highlight.Active = notify.Active = CanClaim;
        claimedObj.Active = chest.isClaimed;
        // The pattern needs at least one reward; with none, the item view is left as it was.
        if (RecurringEventUtils.GenerateListRewardLogic(ConfigManager, Hero, chest.items) is [var first, ..])
            itemView.ShowWithTooltip(first, Hero, ConfigManager);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        button.Clicked += OnClick;
    }

    private void OnClick()
    {
        // Clicks on a chest that isn't ready or is already claimed do nothing.
        if (CanClaim)
            RecurringEventClaimChestSignal.Dispatch(new(RecurringEventUtils.LastSelectedEventId, chestData));
    }
}
