/*
 * Supplies the tab strip of the achievement popup: a controller that stacks the tabs vertically,
 * and a tab view that sets name, icon and red dot. The popup passes in the tab types with their
 * callbacks.
 */
namespace Vitrail.Progress;

public sealed class AchievementTabController(SceneObject tabContainer, IReadOnlyList<TabInitInfo<AchievementTabType>> tabInitInfos)
    : AbsTabController<AchievementTabType, AchievementTabView>(
        tabContainer,
        tabInitInfos,
        new(TabType.Shop, 68, Arrangement.Vertical, Pivot.Top)
    );

/// <summary>A tab with a red dot while something on it can be claimed.</summary>
public sealed class AchievementTabView : AbsTabView<AchievementTabType>
{
    private const int IconSize = 36;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private AchievementLogic AchievementLogic { get; set; }

    /// <summary>
    /// Asks for claimable rows again on each show, so the dot goes out once the last of them is
    /// claimed.
    /// </summary>
    public override void OnShow() =>
        wg_highlight!.Active = AchievementUtils.HasAchievementCanClaimReward(Hero, AchievementLogic, ConfigManager, tabType);

    /// <summary>
    /// DailyQuest gives the key ACHIEVEMENT_TAB_DAILYQUEST, so a new enum member needs a text under
    /// its own key.
    /// </summary>
    protected override string GetTabName(AchievementTabType type) =>
        LocalizationText.GetString($"ACHIEVEMENT_TAB_{type}".ToUpperInvariant());

    protected override void OnInit()
    {
        AchievementUtils.GetAchievementTabIcon(sp_icon!, tabType);
        sp_icon!.FitInto(IconSize, IconSize);
    }

    /// <summary>
    /// Refreshes the dot on selecting and on leaving a tab alike.
    /// </summary>
    protected override void OnChangeValue(bool isOn) => OnShow();
}
