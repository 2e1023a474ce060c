namespace Vitrail.Events;

/// <summary>Takes the picture of the sprite beside it from the open event's atlas. Templates get one from <c>Kit.EventSkin</c>.</summary>
public sealed class RecurringEventItemLayout(EVENT_ASSET_LAYOUT_ID AssetLayoutID) : Component
{
    protected override void OnActivated() => Get<Sprite>()!.Show(RecurringEventUtils.SelectedEventAtlasName, $"{AssetLayoutID}");
}
