/*
 * Presents one resource and the places that yield it. OnShowPopup turns the item type and value
 * into a reward for the upper part and into location infos for the rows, then sets the focus.
 * Clicks on a row are handled by the row itself, while both buttons of the popup just hide it.
 */
namespace Vitrail.Collection;

/// <summary>Tells where a missing resource is found, and leads there.</summary>
public sealed class EquipmentMaterialLocationPopup : AbsPopup<ShowEquipmentMaterialLocationParameter>
{
    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly Label lb_name;

    [Child]
    private readonly Label lb_info;

    [Child]
    private readonly SceneObject table;

    [Child]
    private readonly Button btn_close;

    [Child]
    private readonly Button btn_ok;

    private readonly List<EquipmentMaterialLocationItemView> itemViews = [];

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_close.Clicked += () => Hide();
        btn_ok.Clicked += () => Hide();
    }

    protected override void OnShowPopup(ShowEquipmentMaterialLocationParameter parameter)
    {
        Log.Info($"EquipmentMaterialLocationView - Item Type = {parameter.ItemType} value = {parameter.Value}");
        // The quantity of 1 only serves to build the reward; ShowResource hides it and prints the
        // owned amount instead.
        ShowResource(RewardUtils.ParseRewardLogic(parameter.ItemType, parameter.Value, 1, ConfigManager));
        ShowSources(EquipmentUtils.GetLocationInfos(parameter.ItemType, parameter.Value));
        // Comes after ShowSources, which fills itemViews. The first active row with an available
        // source gets the focus on its button; if there is none, the OK button gets it, so the
        // focus always has a target.
        Focus.Enter(itemViews.Find(row => row.Owner.Active && row.LeadsSomewhere)?.btn_go.Owner ?? btn_ok.Owner);
    }

    private void ShowResource(AbsRewardLogic? resource)
    {
        // The parent is the template's resource row, which also holds the name and info labels, so
        // all of them disappear together when the type and value give no reward.
        itemView.Owner.Parent!.Active = resource != null;
        if (resource == null)
            return;
        var owned = $"{LocalizationText.GetString("CURRENTLY_OWN")}: {RewardUtils.GetCurrentOwned(resource, Hero)}";
        itemView.Show(resource, Hero.CharacterId(), ConfigManager, hideQuantity: true);
        lb_name.Text = resource.NameText(Hero.CharacterId(), ConfigManager);
        lb_info.Text = $"{resource.Desc(Hero.CharacterId(), ConfigManager)}\n{Markup.Colored(owned, Look.Shortage)}";
    }

    private void ShowSources(List<ILocationInfo> sources) =>
        itemViews.Fill(table, AssetPaths.EQUIPMENT_MATERIAL_LOCATION_ITEM_VIEW, sources, (row, source) => row.Show(source));
}
