/*
 * Shows the tier chances of the level just reached beside those of the level before. The command
 * passes a parameter whose action is handed on as CloseAction, so the milestone is granted on
 * closing.
 */
namespace Vitrail.Economy;

/// <summary>Compares the board's chances before and after a new level.</summary>
public sealed class AdsFreeRewardLevelUpPopup : AbsPopup<ShowAdsFreeRewardLevelUpPopupParameter>
{
    [Child]
    private readonly Label lbl_level;

    [Child]
    private readonly List<TierRateView> table;

    [Child]
    private readonly LevelUpLight light;

    [Child]
    private readonly Button btn_click;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override bool EnableBack => true;

    protected override Action? CloseAction => (parameter as ShowAdsFreeRewardLevelUpPopupParameter)?.AddRewardAction;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_click);
    }

    protected override void OnShowPopup(ShowAdsFreeRewardLevelUpPopupParameter parameter)
    {
        // AddPoint has already raised the level, so at level 3 the table compares pools 2 and 3.
        // The level must be at least 2 for a former pool to exist.
        var (config, level) = (ConfigManager.GetConfig<IAAConfig>(), Hero.iaaData.currentLevelPool);
        lbl_level.Text = $"[b]{LocalizationText.LEVEL.ToUpperInvariant()} {level}";
        TierRateView.ShowTable(table, config.GetRewardPool(level - 1), config.GetRewardPool(level));
        Focus.Enter(btn_click.Owner);
        light.Play(btn_click);
    }
}
