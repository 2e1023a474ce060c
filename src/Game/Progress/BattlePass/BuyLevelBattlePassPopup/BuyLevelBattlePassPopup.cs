namespace Vitrail.Progress;

/// <summary>Sells levels of the pass and shows what they would pay.</summary>
public sealed class BuyLevelBattlePassPopup : AbsPopup
{
    public const int MaxShownRewards = 20;

    private const int SuggestedLevels = 5;

    [Child]
    private readonly List<ItemView> itemViews;

    [Child]
    private readonly CurrencyModifierContainer slider;

    [Child]
    private readonly Label lbDecs;

    [Child]
    private readonly ButtonWithPrice2 btnBuyPrice;

    [Child]
    private readonly Button btnCancel;

    [Child("btn_close")]
    private readonly Button btnClose;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private BuyBattlePassLevelSignal BuyBattlePassLevelSignal { get; set; }

    protected override bool EnableBack => true;

    private BattlePassConfig Table => ConfigManager.GetConfig<BattlePassConfig>();
    private int CurrentLevel => Table.FindLevel(Hero.battlePass.Exp);

    public static void Open() =>
        ShowPopupUtils.GetPopup<BuyLevelBattlePassPopup>(
            AssetPaths.PURCHASE_LEVEL_BATTLE_PASS_POPUP,
            CameraGroup.UI_2,
            popup => popup.ShowPopup(new EmptyShowPopupParameter())
        );

    protected override void OnCreated()
    {
        base.OnCreated();
        slider.ListenerOnChangeValue(ShowLevels);
        BindCloseButton(btnClose);
        BindCloseButton(btnCancel);
        btnBuyPrice.Button.Clicked += () => BuyBattlePassLevelSignal.Dispatch(slider.CurrentValue);
    }

    protected override void OnShowPopup(AbsShowPopupParameter parameter) => slider.Init(SuggestedLevels, Table.MaxLevel - CurrentLevel);

    private void ShowLevels(int count)
    {
        var allReward =
            from level in Enumerable.Range(CurrentLevel + 1, count)
            from isPremium in BattlePassUtils.UnlockedTracks(Hero.battlePass)
            from reward in BattlePassUtils.GetRewards(BattlePassUtils.FindReward(Table, level, isPremium), Hero, ConfigManager)
            select reward;
        itemViews.ShowRewards(RewardUtils.StackThenSoft([.. allReward]), Hero, ConfigManager);
        lbDecs.Text = string.Format(LocalizationText.PURCHASE_LEVEL_DESC, $"[ff1100]{count}[-]");
        btnBuyPrice.ShowSoulPrice(count * BattlePassUtils.BUY_LEVEL_PRICE);
    }
}
