/*
 * Lets the player page through the tier chances of the board's levels. Opening and both arrows go
 * through UpdateTierRate, which stores the level shown and refreshes the label, table and arrows.
 */
namespace Vitrail.Economy;

/// <summary>The tier chances of each level of the board.</summary>
public sealed class AdsFreeRewardTierRatePopup : AbsPopup
{
    [Child]
    private readonly Label lbl_level;

    [Child]
    private readonly List<TierRateView> table;

    [Child]
    private readonly Button btn_left;

    [Child]
    private readonly Button btn_right;

    [Child]
    private readonly Button btn_close;

    /// <summary>
    /// The level on display, which may differ from the hero's own.
    /// </summary>
    private int level;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        // The handlers read the field when clicked, so each click moves on from the level shown at
        // that moment.
        btn_left.Clicked += () => UpdateTierRate(level - 1);
        btn_right.Clicked += () => UpdateTierRate(level + 1);
    }

    protected override void OnShowPopup(AbsShowPopupParameter parameter) => UpdateTierRate(Hero.iaaData.currentLevelPool);

    private void UpdateTierRate(int shown)
    {
        var config = ConfigManager.GetConfig<IAAConfig>();
        level = shown;
        lbl_level.Text = $"{LocalizationText.LEVEL} {level}";
        TierRateView.ShowTable(table, config.GetRewardPool(level));
        // Hiding the arrows at the ends is what keeps the level between 1 and the maximum; nothing
        // else checks the range.
        btn_left.Owner.Active = level > 1;
        btn_right.Owner.Active = level < config.GetMaxLevelPool();
    }
}
