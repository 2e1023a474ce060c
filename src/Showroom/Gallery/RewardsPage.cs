/*
 * Shows reward cells, material cells and price buttons in sample states below a resource bar.
 * Build only lays out named objects and attaches GalleryRewards, which gets them through its Child
 * fields, and the hero and config by injection, then fills them in OnStarted. BringHero therefore
 * runs before the view is made. After the start, two buttons dispatch popup signals, one swaps the
 * resource bar, and the amount picker drives the total.
 */
namespace Vitrail.Showroom;

/// <summary>Every kind of reward and price below the live resource bar. It needs the game's context: come here from the title.</summary>
internal sealed class RewardsPage : IGalleryPage
{
    public string Name => "Rewards and prices";

    public SceneObject Build()
    {
        PopupsPage.BringHero();
        // The 24 reward cells in rows of 8 match the 15 rewards of OneOfEach plus the 9 of
        // FurtherRewards; the 8 materials match indexes 0 to 7 in ShowMaterials. Change the counts
        // together with the lists.
        var items = Kit.Frame(
            "items",
            Kit.Grid("rewards", 8, Enumerable.Range(0, 24).Select(i => Kit.Item($"reward_{i}"))).Gap(8),
            Kit.Items("materials", 8),
            Kit.Row(
                Kit.Button("btn_chest", "chest", Tone.Blue),
                Kit.Button("btn_spend", "spend", Tone.Blue),
                Kit.Button("btn_mode", "tower", Tone.Blue)
            )
        );
        var prices = Kit.Frame(
                "prices",
                Kit.CostButton("cost", "ENHANCE").Stretch(),
                Kit.OfferButton("total").Stretch(),
                Kit.OfferButton("video", Tone.Blue).Stretch(),
                Kit.OfferButton("sale", Tone.Amber).Stretch(),
                Kit.AmountPicker("amount")
            )
            .Padding(16);
        return Kit.Page("RewardsPage", Kit.ResourceBar(), Kit.Row(items.Grow(), prices).Gap(Look.Margin)).With(new GalleryRewards());
    }
}

internal sealed class GalleryRewards : View
{
    private const int UnitPrice = 250;

    [Child]
    private readonly UserResourcesView resourceBar;

    [Child]
    private readonly List<ItemView> rewards;

    [Child]
    private readonly List<ItemView> materials;

    [Child]
    private readonly ButtonWithPrice cost;

    /// <summary>
    /// Shares its type with video and sale. The three fields carry the names that Build gives to
    /// the offer buttons, so rename both sides together.
    /// </summary>
    [Child]
    private readonly ButtonWithPrice2 total;

    [Child]
    private readonly ButtonWithPrice2 video;

    [Child]
    private readonly ButtonWithPrice2 sale;

    [Child]
    private readonly CurrencyModifierContainer amount;

    [Child]
    private readonly Button btn_chest;

    [Child]
    private readonly Button btn_spend;

    [Child]
    private readonly Button btn_mode;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override void OnStarted()
    {
        base.OnStarted();
        List<AbsRewardLogic> all = [.. PopupsPage.OneOfEach(), .. FurtherRewards(ConfigManager)];
        rewards.ShowRewards(all, Hero, ConfigManager);
        ShowMaterials();
        ShowPrices();
        // The cap of 60 is set before the count of 58, which leaves the stamina two keys short of
        // full.
        Hero.SetStaminaTicketConfig(max: 60, interval: 300);
        Hero.StaminaKeyData.CurrentKeyNow();
        Hero.StaminaKeyData.SetCurrentKey(58);
        resourceBar.EnableMainScenePopup();
        // The slice is taken at the click and follows the order of OneOfEach: soul, blood, nectar
        // and oculus. The spend button below takes only the first three.
        btn_chest.Clicked += () =>
            PopupsPage.Signal<ShowMultipleItemTooltipPopupSignal>().Dispatch(new(btn_chest.Transform, [.. all[..4]]));
        btn_spend.Clicked += () =>
            PopupsPage
                .Signal<ConfirmConsumeResourcesPopupSignal>()
                .Dispatch(
                    new(
                        LocalizationText.GetString("CONFIRM_BUY"),
                        LocalizationText.YES,
                        LocalizationText.NO,
                        Hero.CharacterId(),
                        all[..3],
                        (ResourcesType.Soul, 600),
                        null
                    )
                );
        btn_mode.Clicked += ShowTowerBar;
    }

    /// <summary>As the screens do that create their bar by its path.</summary>
    private void ShowTowerBar()
    {
        // Only the children are switched off; the bar's own object stays active.
        foreach (var part in resourceBar.Owner.Children)
            part.Active = false;
        var bar = TemplateUtils.InstantiateUserResourcesView(Owner);
        bar.EnableBackContainer();
        bar.SetTextBack(LocalizationText.CHALLENGE);
        bar.EnableForBloodTower();
        // Each click would put one more bar under Owner, so the button is disabled after the
        // first.
        btn_mode.SetUsable(false);
    }

    internal static IEnumerable<AbsRewardLogic> FurtherRewards(ConfigManager configManager) =>
        [
            new GoldenCardRewardLogic(3),
            new ArenaTagRewardLogic(2),
            new BossEntryKeyRewardLogic(1),
            new BloodTowerKeyRewardLogic(1),
            new PotionRewardLogic(new(PotionType.Resurrect, 1), 1),
            new CostumeRewardLogic(new(CostumeType.Head, 15), configManager),
            new ExpRewardLogic(4200),
            new CharacterRewardLogic(Character.Zoriv),
            new NewEquipmentFragmentRewardLogic(EquipmentType.Ring, 6),
        ];

    private void ShowMaterials()
    {
        // Enough against too little: 5 held of 3 needed here, 2 of 30 in the next cell.
        materials[0].ShowEquipmentEssence(new(EquipmentEssenceType.Def, Rarity.Rare), remain: 5, require: 3, showRequire: true);
        materials[1].ShowEquipmentCatalyst(new(EquipmentCatalystType.Atk, Rarity.Rare), remain: 2, require: 30, showRequire: true);
        materials[2].ShowCraftMaterialLock();
        materials[3].Owner.Active = true;
        materials[3].ShowEmptyPotion(PotionType.Health);
        materials[4].ShowWithTooltip(new ObscureRewardLogic(Rarity.Common, EquipmentType.Weapon), Hero, ConfigManager);
        // The ! checks nothing at run time: id 1101 has to exist in the config.
        materials[5].ShowWithTooltip(RewardUtils.FindReward(1101, 1, ConfigManager)!, Hero, ConfigManager);
        materials[5].ShowWidgetEquip(true);
        materials[6].ShowWithQuantity(new SoulRewardLogic(99999), Hero, ConfigManager);
        materials[7].Show(new NectarRewardLogic(), Hero.CharacterId(), ConfigManager, isShowRange: true, min: 2, max: 12);
        materials[7].ShowWidgetSelect(true);
    }

    private void ShowPrices()
    {
        cost.Show(ItemType.Blood, 12345);
        video.ShowAdPrice(Hero);
        sale.ShowLocalizedPriceWithFakePrice("$4.99", true, "$9.99", "-50%");
        // Registered before Init, so that a value Init itself reports reaches total as well. A
        // count of 3 gives 3 * 250 = 750 soul.
        amount.ListenerOnChangeValue(count => total.ShowSoulPrice(count * UnitPrice));
        amount.Init(3, 10);
    }
}
