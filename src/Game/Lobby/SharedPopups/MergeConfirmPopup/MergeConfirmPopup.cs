namespace Vitrail.Lobby;

/// <summary>Asks before a merge and lists what it yields, the rarest first.</summary>
public sealed class MergeConfirmPopup : ConfirmPopup
{
    [Child]
    private readonly SceneObject table;

    [Child]
    private readonly ScrollView results;

    private readonly List<ItemView> itemViews = [];

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override void OnShowPopup(ShowConfirmPopupParameter parameter)
    {
        base.OnShowPopup(parameter);
        var rewards = parameter.Objects?.FirstOrDefault() as List<AbsRewardLogic> ?? [];
        while (itemViews.Count < rewards.Count)
            itemViews.Add(TemplateUtils.InstantiateTemplate(table, AssetPaths.ITEM_VIEW)!.Get<ItemView>()!);
        itemViews.ShowRewards([.. rewards.OrderByDescending(reward => reward.Rarity())], Hero, ConfigManager);
        results.ResetPosition();
    }
}
