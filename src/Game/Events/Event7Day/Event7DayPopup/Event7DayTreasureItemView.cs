/*
 * Draws one chest from its table entry and the hero's progress. Show decides whether it can be
 * claimed, and Click acts on that stored answer, so the chest has to be shown again after the
 * points or claims change.
 */
namespace Vitrail.Events;

/// <summary>A chest on the bar. A click claims it once it is reached, and otherwise shows what is in it.</summary>
public sealed class Event7DayTreasureItemView : View
{
    internal const int IconSize = 60;

    [Child]
    private readonly Label lbValue;

    [Child]
    private readonly Sprite spChest;

    [Child]
    private readonly SceneObject highlight;

    [Child]
    private readonly SceneObject claimedObj;

    private Event7DayConfig.TreasureData treasure;

    public bool CanClaim { get; private set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ClaimTreasureEvent7DaySignal ClaimTreasureEvent7DaySignal { get; set; }

    [Inject]
    private ShowMultipleItemTooltipPopupSignal ShowMultipleItemTooltipPopupSignal { get; set; }

    public void Show(Event7DayConfig.TreasureData chest, ShowEvent7DayPopupParameter progress)
    {
        treasure = chest;
        Owner.Name = $"chest_{chest.Point}";
        lbValue.Text = $"{chest.Point}";
        spChest.Show(AtlasNames.ICON_ATLAS, chest.Icon);
        // Comes after the icon is set, since the icon to be fitted differs from chest to chest.
        spChest.FitInto(IconSize, IconSize);
        // One value drives both the glow and the click. With 40 points a chest at 50 stays dark
        // and opens the tooltip, as does a chest already claimed.
        highlight.Active = CanClaim = progress.IsChestClaimable(chest.Point);
        claimedObj.Active = progress.IsChestClaimed(chest.Point);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Get<Button>()!.Clicked += Click;
    }

    private void Click()
    {
        if (CanClaim)
            ClaimTreasureEvent7DaySignal.Dispatch(treasure.Point);
        else
            ShowMultipleItemTooltipPopupSignal.Dispatch(new(Transform, [.. Event7DayUtils.Rewards(treasure.RewardIds, ConfigManager)]));
    }
}
