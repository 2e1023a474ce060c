/*
 * Fills the panel with the player's name, level, power, streak, record and rank progress, and
 * wires its buttons to their popups. ArenaPopup calls UpdateRankView from UpdateStatus, which runs
 * at every tab selection. The values come from NewArenaUtils, which ShowArenaPopupCmd updates with
 * the join's reply before it opens the arena.
 */
namespace Vitrail.Modes;

/// <summary>The player's standing in the season, beside every tab.</summary>
public sealed class MyRankView : View
{
    [Child]
    private readonly Label lbName;

    [Child]
    private readonly Label lbLevel;

    [Child]
    private readonly Label lbWinStreak;

    [Child]
    private readonly Label lbLose;

    [Child]
    private readonly ArenaProgressView rankProgress;

    [Child]
    private readonly Button btnHallOfFame;

    [Child]
    private readonly Button btnReward;

    [Child]
    private readonly Button btnTooltip;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private ShowArenaRewardPopupSignal ShowArenaRewardPopupSignal { get; set; }

    [Inject]
    private ShowInfoPanelPopupSignal ShowInfoPanelPopupSignal { get; set; }

    /// <summary>
    /// Copies the current values once; call it again after they change.
    /// </summary>
    public void UpdateRankView()
    {
        var player = NewArenaUtils.MainCharacterInfo;
        lbName.Text = player.name;
        lbLevel.Text = $"{LocalizationText.LevelText($"{player.level}")}   CP {player.power.ToNumberQuantityFormat()}";
        lbWinStreak.Text = $"{player.winStreak}";
        // Wins come first, in spite of the label's name: 12 wins and 5 losses read 12/5.
        lbLose.Text = $"{player.win}/{player.lose}";
        // The own place is null until a leaderboard reply brings it; 0 then tells
        // ArenaProgressView that there is no place to show.
        rankProgress.Show(player, ConfigManager, NewArenaUtils.Ranking.CurrentUserRank?.rankNum ?? 0);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnHallOfFame.Clicked += () => ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("COMING_SOON")));
        btnReward.Clicked += () => ShowArenaRewardPopupSignal.Dispatch();
        btnTooltip.Clicked += () => ShowInfoPanelPopupSignal.Dispatch(new(btnTooltip.Owner, LocalizationText.HELP_PVP_DESC));
    }
}
