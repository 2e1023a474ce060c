namespace Vitrail.Lobby;

/// <summary>A row of rewards above what holds them, such as a chest.</summary>
public sealed class MultipleItemTooltipPopup : AbsBubblePopup<ShowMultipleItemTooltipParameter>
{
    /// <summary>Further rewards are not shown.</summary>
    public const int MaxItems = 8;

    [Child]
    private readonly List<ItemView> itemViews;

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override void OnShowPopup(ShowMultipleItemTooltipParameter parameter)
    {
        itemViews.ShowRewards(parameter.RewardLogics, MainCharacterData, ConfigManager, withTooltips: !parameter.DisableCollider);
        bubble.PlaceAbove(parameter.Source.Owner);
    }
}
