/*
 * Adds a grid of results and a warning about lost equipment to the question of ConfirmPopup. The
 * base OnShowPopup fills the common parts; the rewards then come from the first entry of
 * parameter.Objects and the pieces used up from the second. Callers must keep this order and the
 * exact list types, since anything else is treated as an empty list.
 */
namespace Vitrail.Lobby;

/// <summary>Asks before a merge and lists what it yields, the rarest first, and the pieces it uses up that the player may want to keep.</summary>
public sealed class MergeConfirmPopup : ConfirmPopup
{
    [Child]
    private readonly SceneObject table;

    [Child]
    private readonly ScrollView results;

    [Child]
    private readonly SceneObject warning;

    [Child]
    private readonly SceneObject lossTable;

    [Child]
    private readonly ScrollView losses;

    private readonly List<ItemView> itemViews = [];
    private readonly List<EquipmentView> lossViews = [];

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override void OnShowPopup(ShowConfirmPopupParameter parameter)
    {
        base.OnShowPopup(parameter);
        var rewards = parameter.Objects?.FirstOrDefault() as List<AbsRewardLogic> ?? [];
        // The list must have enough views before ShowRewards fills them.
        itemViews.GrowTo(rewards.Count, table, AssetPaths.ITEM_VIEW);
        itemViews.ShowRewards([.. rewards.OrderByDescending(reward => reward.Rarity())], Hero, ConfigManager);
        results.ResetPosition();
        // With no second entry the list is empty, which hides the warning.
        ShowLosses(parameter.Objects?.ElementAtOrDefault(1) as List<EquipmentCollectData> ?? []);
    }

    /// <summary>Of many equal pieces some that are worn or enhanced may be used up.</summary>
    private void ShowLosses(List<EquipmentCollectData> usedUp)
    {
        // True sorts above false, so worn pieces come first and the level decides among the rest.
        // Of an unworn piece at level 3, a worn one at level 0 and an unworn one at level 0, the
        // worn one leads, the level 3 one follows and the last is dropped.
        var pieces = usedUp
            .Where(piece => IsWorn(piece) || piece.enhanceLevel > 0)
            .OrderByDescending(piece => (IsWorn(piece), piece.enhanceLevel))
            .ToList();
        warning.Active = pieces.Count > 0;
        if (!warning.Active)
            return;

        lossViews.Fill(
            lossTable,
            AssetPaths.EQUIPMENT_VIEW,
            pieces,
            (view, piece) =>
            {
                view.Show(piece, Hero, ConfigManager);
                view.ShowEquipped(IsWorn(piece));
                view.EnableClick(false);
            }
        );
        losses.ResetPosition();

        bool IsWorn(EquipmentCollectData piece) => EquipmentUtils.IsEquipEquipment(piece, Hero);
    }
}
