/*
 * Runs one panel of the news carousel: what it shows, whether it is offered, and where its button
 * leads. The panel's own object name drives it all, since it is parsed into a tab type and also
 * reported in the metrics. NewsPopup asks IsAvailable when it builds the day's list and calls
 * Refresh whenever it brings the panel to the front. A press on the button runs Follow, which
 * dispatches a signal or opens the community link.
 */
namespace Vitrail.Online;

/// <summary>One panel of the news. If its name is a <see cref="NewsPopupTabType"/>, it has a button that leads there.</summary>
public sealed class NewsGeneralPackContainer : View
{
    [Child]
    private readonly Button btn_buy;

    [Child]
    private readonly Label lb_quantity;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private FirebaseRemoteConfigServices RemoteConfig { get; set; }

    [Inject]
    private ShowShopResourceSignal ShowShopResourceSignal { get; set; }

    [Inject]
    private ShowShopCardPopupSignal ShowShopCardPopupSignal { get; set; }

    [Inject]
    private ConvertResourcesToSoulSignal ConvertResourcesToSoulSignal { get; set; }

    /// <summary>The community's panel needs a link.</summary>
    public bool IsAvailable => TabType != NewsPopupTabType.CommunityEvent || RemoteConfig.GetCommunityEventLink() != "";

    /// <summary>
    /// Null for a name outside the enum: "Chapter" gives null, so that panel shows no button, while
    /// "Blood" gives NewsPopupTabType.Blood.
    /// </summary>
    private NewsPopupTabType? TabType => Enum.TryParse<NewsPopupTabType>(Owner.Name, out var type) ? type : null;

    public void Refresh()
    {
        // Each Refresh reports a view, including the one that ConvertFragments makes.
        Metrics.Coreloop.SendNewsView(Hero, ConfigManager, Owner.Name);
        // Only the compensation panel looks at the hero's fragments; with none of the six
        // equipment types in stock it swaps its button for a message.
        var lacksFragments = TabType == NewsPopupTabType.ResourcesCompensation && !HasFragments();
        btn_buy.Owner.Active = TabType != null && !lacksFragments;
        lb_quantity.Text = lacksFragments ? LocalizationText.GetString("NO_FRAGMENT") : "";
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_buy.Clicked += Follow;
    }

    private bool HasFragments() =>
        new[]
        {
            EquipmentType.Amulet,
            EquipmentType.Helmet,
            EquipmentType.Pant,
            EquipmentType.Ring,
            EquipmentType.Weapon,
            EquipmentType.ChestArmor,
        }.Any(type => Hero.inventoryData.GetCountEquipmentFragmentCollectDataWithType(type) > 0);

    private void Follow()
    {
        Metrics.Coreloop.SendNewsClick(Hero, ConfigManager, Owner.Name);
        // The default arm serves ResourcesCompensation, because Refresh hides the button when the
        // tab type is null.
        Action follow = TabType switch
        {
            NewsPopupTabType.Blood => () => OpenShop(ShopTabType.Blood),
            NewsPopupTabType.Aeon => () => OpenShop(ShopTabType.Aeon),
            NewsPopupTabType.Costume => () => OpenShop(ShopTabType.Pack),
            NewsPopupTabType.Supply => () => OpenCardShop(ShopCardPackType.Weapon),
            NewsPopupTabType.Featured => () => OpenCardShop(ShopCardPackType.Armor),
            NewsPopupTabType.CommunityEvent => () => Application.OpenLink(RemoteConfig.GetCommunityEventLink()),
            _ => ConvertFragments,
        };
        follow();
    }

    private void OpenShop(ShopTabType tab) => ShowShopResourceSignal.Dispatch(new(tab, TriggerReason.UNDEFINED));

    private void OpenCardShop(ShopCardPackType pack) => ShowShopCardPopupSignal.Dispatch(new(pack, TriggerReason.UNDEFINED));

    private void ConvertFragments()
    {
        // With convertAll the amount is passed as 0. The Refresh afterwards counts the fragments
        // again, so the button goes once none are left.
        ConvertResourcesToSoulSignal.Dispatch(new(ResourcesType.EquipmentFragment, 0, convertAll: true));
        Refresh();
    }
}
