/*
 * Shows one chest of the point bar and passes a click to the handler given to Show. Show reads
 * isClaimable as it finds it, so ProgressChallengeTabContainer sets that flag before it fills the
 * bar.
 */
namespace Vitrail.Events;

/// <summary>A chest of points, shown as its first reward. A click claims it once it is reached, and explains it before.</summary>
public sealed class EventChallengeChestView : View
{
    [Child]
    private readonly Label lbPoint;

    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly SceneObject highlight;

    [Child]
    private readonly Button btnChest;

    private Action? claim;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public void Show(RecurringEventChestItemData chest, Action<RecurringEventChestItemData> onClaim)
    {
        claim = () => onClaim(chest);
        lbPoint.Text = $"{chest.requireToClaim}";
        highlight.Active = btnChest.Owner.Active = chest.isClaimable;
        // A chest without rewards leaves the item view as it was.
        if (RecurringEventUtils.GenerateListRewardLogic(ConfigManager, Hero, chest.items) is [var first, ..])
            itemView.ShowWithTooltip(first, Hero, ConfigManager);
        itemView.ShowTaken(chest.isClaimed);
        // The item's own collider gives way, so that the click goes to btnChest instead of the
        // tooltip.
        if (chest.isClaimable)
            itemView.DisableCollider();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnChest.Clicked += () => claim?.Invoke();
    }
}
