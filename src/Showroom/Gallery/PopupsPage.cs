/*
 * Offers a grid of buttons that open the game's own popups by dispatching their signals. Build
 * first sees to a hero, then turns each entry of Shown into a button whose click runs the entry's
 * action. The actions resolve their signal through Signal, from the context that is current at the
 * click. BringHero, OneOfEach and Signal also serve other gallery pages, so a change to them
 * reaches beyond this one.
 */
namespace Vitrail.Showroom;

/// <summary>
/// The popups that every part of the game opens, as the game opens them. It needs the game's context: come here from the title.
/// </summary>
internal sealed class PopupsPage : IGalleryPage
{
    private const string Question =
        "Your place in the Leadwood is kept. Do you want to go back to the five windows and choose another hero?";

    /// <summary>
    /// The lambdas run at the click, not when this array is initialised, so the type can load
    /// before a context exists. Name gives both the object's name and its label: toast becomes
    /// open_toast. The entry rewards hands over 24 items, 15 from OneOfEach and 9 from
    /// FurtherRewards.
    /// </summary>
    private static readonly (string Name, Action Open)[] Shown =
    [
        ("toast", () => Signal<ShowTooltipPopupSignal>().Dispatch(new(LocalizationText.NO_INTERNET))),
        ("toast_below", () => Signal<ShowTooltipPopupSignal>().Dispatch(new(Question, isBottom: true))),
        ("question", Ask),
        ("message", () => Signal<ShowSimpleMessagePopupSignal>().Dispatch(new(Question))),
        ("waiting", () => Signal<ShowWaitingResponsePopupSignal>().Dispatch(new() { Instance = true, ShowTimeout = true })),
        ("reward", () => Grant(new EquipmentRewardLogic(new(EquipmentType.Weapon, Rarity.Legendary, 101)))),
        ("bundle", () => Grant(new BloodRewardLogic(1000), new GoldenCardRewardLogic(3), new BloodRewardLogic(250))),
        ("rewards", () => Grant([.. OneOfEach(), .. GalleryRewards.FurtherRewards(Signal<ConfigManager>())])),
        ("merged", () => Grant(ShowRewardType.AllItem, [.. OneOfEach()])),
        ("level_up", () => Signal<ShowLevelUpPopupSignal>().Dispatch(new(11, 13))),
        ("stamina", () => Signal<ShowBuyStaminaKeyPopupSignal>().Dispatch()),
        ("gift_level", ShowGiftLevel),
        ("news", () => Signal<ShowNewsEventPopupSignal>().Dispatch(new(ResourceNewsEventTabType.News))),
        ("level_pass", () => Signal<ShowUnlockLevelPassSignal>().Dispatch(new(10, null))),
        ("all_heroes", () => Signal<ShowAllCharactersBundlePopupSignal>().Dispatch()),
        ("caravan", () => Signal<ShowShopVendorPopupSignal>().Dispatch()),
        ("subscription", () => Signal<ShowSubscriptionPopupSignal>().Dispatch()),
        ("shop_tooltip", () => Signal<ShowShopToolTipSignal>().Dispatch(new(Vector3.Zero, new SoulRewardLogic(30)))),
        ("interstitials", () => Signal<ShowAdsInterSettingSignal>().Dispatch()),
        ("settings", () => Signal<ShowSettingPopupSignal>().Dispatch(SettingPopupTabType.Languages)),
    ];

    public string Name => "Popups";

    public SceneObject Build()
    {
        BringHero();
        return Kit.Column(
            "popups",
            Kit.Backdrop(),
            AvatarContainer.Build("face", 84).With(new GalleryFace { Hero = 1 }).With(new AvatarCircleContainer()),
            Kit.Grid("openers", 3, Shown.Select(each => Kit.Button($"open_{each.Name}", each.Name, Tone.Blue).OnClick(each.Open)))
                .Gap(Look.Margin)
        );
    }

    /// <summary>
    /// The signal's parameter carries only a callback, so the level goes onto the hero before the
    /// dispatch.
    /// </summary>
    private static void ShowGiftLevel()
    {
        GameContext.Latest.InjectionBinder.GetInstance<MainCharacterData>().iaaData.currentLevelPool = 2;
        Signal<ShowAdsFreeRewardLevelUpPopupSignal>().Dispatch(new(() => { }));
    }

    /// <summary>
    /// Passes itself as a callback, so when the popup calls it the same question opens again. That
    /// is a new dispatch on a later call, not a recursion here.
    /// </summary>
    private static void Ask()
    {
        var question = new ShowConfirmPopupParameter(
            Question,
            LocalizationText.YES,
            LocalizationText.NO,
            Ask,
            null,
            150,
            true,
            LocalizationText.CHALLENGE
        );
        question.SetSource(ResourcesType.Soul);
        Signal<ShowConfirmPopupSignal>().Dispatch(question);
    }

    /// <summary>As the game does it.</summary>
    private static void Grant(params List<AbsRewardLogic> rewards) => Grant(ShowRewardType.EachItem, rewards);

    /// <summary>
    /// Both forms of Grant end here. The short one fills in EachItem, so only the entry merged asks
    /// for AllItem.
    /// </summary>
    private static void Grant(ShowRewardType type, List<AbsRewardLogic> rewards) =>
        Signal<AddRewardFromItemInfoSignal>()
            .Dispatch(new AddRewardParameter(rewards, () => { }, true, AddReason.Developer).SetShowType(type));

    /// <summary>
    /// The order counts: RewardsPage takes the first three and the first four for its popups. Each
    /// call builds new objects, and equipment occurs twice, as helmet and ring.
    /// </summary>
    internal static IEnumerable<AbsRewardLogic> OneOfEach() =>
        [
            new SoulRewardLogic(300),
            new BloodRewardLogic(12500),
            new NectarRewardLogic(40),
            new AeonOculusRewardLogic(2),
            new StaminaKeyRewardLogic(20),
            new VantleTicketRewardLogic(1),
            new WingTokenRewardLogic(5),
            new ArenaCoinRewardLogic(90),
            new PotionRewardLogic(new(PotionType.Health, 2), 3),
            new EquipmentEssenceRewardLogic(new(EquipmentEssenceType.Atk, Rarity.Rare), 8),
            new EquipmentCatalystRewardLogic(new(EquipmentCatalystType.Hp, Rarity.Magic), 4),
            new EquipmentFragmentRewardLogic(new(EquipmentType.Weapon, Rarity.Magic), 15),
            new EquipmentRewardLogic(new(EquipmentType.Helmet, Rarity.Ultimate, 203)),
            new EquipmentRewardLogic(new(EquipmentType.Ring, Rarity.Legendary, 602)),
            new PetRewardLogic(new(203, Rarity.Rare, 1)),
        ];

    /// <summary>Some popups need a current hero. Without a game this creates a temporary one.</summary>
    internal static void BringHero()
    {
        var binder = GameContext.Latest.InjectionBinder;
        // Leaves an existing hero alone. Without a ConfigManager it returns quietly with no hero
        // made, since CreateCharacter needs the config.
        if (binder.Has<MainCharacterData>() || binder.Find<ConfigManager>() is not { } configManager)
            return;
        var player = new UserData();
        player.AddNewChar(UserDataUtils.CreateCharacter(1, 1, configManager));
        // Selection goes by createId, read back from the list, so the character has to be added
        // first.
        player.SetSelectCharacter(player.mainCharacterDatas[0].createId);
        binder.BindPlayer(player);
    }

    internal static T Signal<T>() => GameContext.Latest.InjectionBinder.GetInstance<T>();
}
