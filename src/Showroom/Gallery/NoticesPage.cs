/*
 * Offers a grid of buttons, each of which opens one notice by running its entry in Shown. The
 * entries dispatch signals with sample values, except the key shop, which injects and runs a
 * command of its own whose path leads to KeyShopTemplate. Build brings a hero and sets the example
 * link before it makes the buttons, since the entries rely on the game's context when pressed.
 */
namespace Vitrail.Showroom;

/// <summary>Notices and small popups, some of which no screen opens. It needs the game's context: come here from the title.</summary>
internal sealed class NoticesPage : IGalleryPage
{
    /// <summary>
    /// Ties two ends together: the command asks for this path and KeyShopTemplate is declared under
    /// it.
    /// </summary>
    private const string KeyShopPath = "Showroom/KeyShop";

    /// <summary>
    /// The name serves as label and, after "open_", as the object name that Scenes.Find looks up,
    /// so names must differ. Open receives the pressed button, for the notices that take it as a
    /// parameter. The lambdas run at the press, so loading the class needs no game context.
    /// </summary>
    private static readonly (string Name, Action<SceneObject> Open)[] Shown =
    [
        ("feature", _ => Get<ShowFeatureUnlockPopupSignal>().Dispatch(new(FeatureName.BloodTower, null))),
        ("difficulty", _ => Get<ShowUnlockNewDifficultyPopupSignal>().Dispatch(new(new(4, 1, Difficulty.Hard), null))),
        ("feedback", _ => Get<ShowAskForFeedbackPopupSignal>().Dispatch(new(null))),
        ("name", _ => Get<ShowChangeDisplayNamePopupSignal>().Dispatch(new(true, Get<ChangeDisplayNameSignal>().Dispatch))),
        ("help", _ => Get<ShowHelpPopupSignal>().Dispatch(PopupKey.PVP)),
        ("info", button => Get<ShowInfoPanelPopupSignal>().Dispatch(new(button, LocalizationText.GetString("HELP_PVP_DESC")))),
        ("bonus", button => Get<ShowBonusEquipmentPopUpSignal>().Dispatch(new(button, "Dawnbreaker", 0.15f, StatsType.AtkScale))),
        ("buff", ShowBuff),
        (
            "tickets",
            button => Get<ShowVantleTicketFullPopUpSignal>().Dispatch(new(button, LocalizationText.GetString("VANTLE_TICKET_FULL")))
        ),
        ("sweep", _ => AskForSweep()),
        ("keys", _ => GameContext.Latest.InjectionBinder.Inject(new ShowKeyShopCmd()).Execute()),
        ("new_hero", _ => Get<ShowHighlightUniqueItemPopupSignal>().Dispatch()),
        ("update", _ => Get<ShowUpdateNewVersionPopupSignal>().Dispatch()),
        ("community", _ => Get<ShowEventCommunityPopupSignal>().Dispatch(new(new()), _ => { })),
        ("mask", _ => Get<ShowTopMaskPopupSignal>().Dispatch()),
    ];

    public string Name => "Notices";

    public SceneObject Build()
    {
        PopupsPage.BringHero();
        SetExampleLinks();
        return Kit.Column(
            "notices",
            Kit.Backdrop(),
            Kit.Grid("openers", 3, Shown.Select(each => Opener(each.Name, each.Open))).Gap(Look.Margin),
            SocialTabDetailInfo.Build()
        );
    }

    /// <summary>
    /// Also fetches things that are not signals, such as MainCharacterData and ConfigManager.
    /// </summary>
    private static T Get<T>() => PopupsPage.Signal<T>();

    /// <summary>
    /// The button is looked up by name at the press, since it is still being made when the lambda
    /// is handed over.
    /// </summary>
    private static SceneObject Opener(string name, Action<SceneObject> open) =>
        Kit.Button($"open_{name}", name, Tone.Blue).OnClick(() => open(Scenes.Find($"open_{name}")!));

    /// <summary>The game ships without links, and their buttons are hidden.</summary>
    private static void SetExampleLinks()
    {
        // Leaves the link alone when no ConfigManager or no constants are found.
        if (GameContext.Latest.InjectionBinder.Find<ConfigManager>()?.GetConfig<GameConfigConstant>().constant is { } links)
            links.FeedbackUrl = "https://vitrail.example/feedback";
    }

    private static void ShowBuff(SceneObject button)
    {
        var hero = Get<MainCharacterData>();
        // Takes the first buff, so the hero must have at least one.
        var buff = BuffUtils.DetailsOf(hero, Get<ConfigManager>())[0];
        Get<ShowBuffToolTipPopUpSignal>().Dispatch(new(button, buff.SkillId, true, hero.CharacterId()));
    }

    private static void AskForSweep()
    {
        var question = new ShowConfirmPopupParameter("Sweep the Red Spire?", LocalizationText.YES, LocalizationText.NO, null);
        question.ForceSetPathPopup(AssetPaths.BlOODTOWER_CONFIRM_POPUP);
        question.SetObjects(PopupsPage.OneOfEach().Take(3).ToList());
        question.SetLb1("Floor 12");
        Get<ShowConfirmPopupSignal>().Dispatch(question);
    }

    private sealed class KeyShop : BuyKeyScrollPopup
    {
        protected override int MaxValue => 10;

        protected override void OnChangeValue(int amount)
        {
            base.OnChangeValue(amount);
            // Keeps the price on the button in step with the amount: 3 keys cost 150 Soul.
            btn_sell.Show(ItemType.Soul, 50 * amount);
        }
    }

    private sealed class ShowKeyShopCmd : AbsShowPopupCmd
    {
        /// <summary>
        /// Shows nothing if no KeyShop instance comes back.
        /// </summary>
        public override void Execute() => GetInstance<KeyShop>()?.ShowPopup(new EmptyShowPopupParameter());

        protected override string GetAssetPath() => KeyShopPath;

        protected override CameraGroup GetCamera() => CameraGroup.UI_2;
    }

    [Template(KeyShopPath)]
    internal sealed class KeyShopTemplate : ITemplate
    {
        /// <summary>
        /// Adds KeyShop to the shared layout, which gives the command the component that it asks
        /// for.
        /// </summary>
        public SceneObject Build(string path) =>
            BuyKeyScrollPopupTemplate.Make("KeyShop", "BOSS_ENTRY_KEY", offersVideo: true).With(new KeyShop());
    }
}
