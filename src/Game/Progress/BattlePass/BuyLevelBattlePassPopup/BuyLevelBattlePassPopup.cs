/*
 * Lets the player choose a number of levels to buy and lists the rewards they would bring. The
 * purchase itself is left to BuyBattlePassLevelCmd, which checks the number, takes the price and
 * raises the experience.
 */
namespace Vitrail.Progress;

public sealed class BuyLevelBattlePassPopup : AbsBuyPassLevelPopup
{
    private const int SuggestedLevels = 5;

    [Inject]
    private BuyBattlePassLevelSignal BuyBattlePassLevelSignal { get; set; }

    protected override int PricePerLevel => BattlePassUtils.BUY_LEVEL_PRICE;
    protected override string Description => LocalizationText.PURCHASE_LEVEL_DESC;

    private BattlePassConfig Table => ConfigManager.GetConfig<BattlePassConfig>();
    private int CurrentLevel => Table.FindLevel(Hero.battlePass.Exp);

    public static void Open() =>
        ShowPopupUtils.Show<BuyLevelBattlePassPopup>(AssetPaths.PURCHASE_LEVEL_BATTLE_PASS_POPUP, CameraGroup.UI_2);

    /// <summary>
    /// The second number is the levels left: at level 47 of 50 it is 3, the same limit that
    /// BuyBattlePassLevelCmd enforces.
    /// </summary>
    protected override void OnShowPopup(AbsShowPopupParameter parameter) => slider.Init(SuggestedLevels, Table.MaxLevel - CurrentLevel);

    /// <summary>
    /// Starts above the current level, so rewards already reached but unclaimed aren't listed: 3
    /// levels from level 7 give those of 8, 9 and 10. Premium rewards count only once that track is
    /// unlocked.
    /// </summary>
    protected override List<AbsRewardLogic> GetAllRewardCanClaim(int levels) =>
        [
            .. from level in Enumerable.Range(CurrentLevel + 1, levels)
            from isPremium in BattlePassUtils.UnlockedTracks(Hero.battlePass)
            from reward in BattlePassUtils.GetRewards(BattlePassUtils.FindReward(Table, level, isPremium), ConfigManager)
            select reward,
        ];

    protected override void BuyWithPrice(int levels) => BuyBattlePassLevelSignal.Dispatch(levels);
}
