/*
 * Shows the level, the experience within it and the time left, and offers to buy levels until the
 * last one is reached. The popup calls Show and then StartCountdown; the countdown writes its text
 * through ShowTimeLeft, and the main scene is loaded when it runs out.
 */
namespace Vitrail.Progress;

/// <summary>The level, the progress within it and the time until the season ends.</summary>
public sealed class BattlePassProgressView : AbsBattlePassView
{
    /// <summary>
    /// Half an hour: from here on the time is shown in red.
    /// </summary>
    private const int WarningSeconds = 1800;

    [Child]
    private readonly Button btnPurchase;

    [Child]
    private readonly Label lbLevel;

    [Child]
    private readonly Label lbProgress;

    [Child]
    private readonly Label lbTime;

    [Child]
    private readonly ProgressBar spProgress;

    [Child("lbTime")]
    private readonly Countdown countdown;

    [Inject]
    private LoadMainSceneSignal LoadMainSceneSignal { get; set; }

    public void Show()
    {
        var level = CurrentLevel;
        var isLast = level == Table.MaxLevel;
        // If level 3 starts at 100 and level 4 at 250, an Exp of 180 gives 80/150. At the last
        // level neither number is used.
        var (gained, needed) = (Pass.Exp - Table.FindExp(level), Table.FindExp(level + 1) - Table.FindExp(level));
        lbLevel.Text = $"{LocalizationText.LEVEL} {level}";
        lbProgress.Text = isLast ? LocalizationText.MAX_LEVEL_EQM : $"{gained}/{needed}";
        // The cast keeps the fraction, which integer division would cut to 0; the last level skips
        // the division.
        spProgress.Value = isLast ? 1 : (float)gained / needed;
        btnPurchase.Owner.Active = !isLast;
    }

    /// <summary>Counts from the server time of the latest opening.</summary>
    public void StartCountdown() => countdown.Start(Pass.EndTimeEvent - Pass.LastTimeLogin, () => LoadMainSceneSignal.Dispatch());

    protected override void OnCreated()
    {
        base.OnCreated();
        countdown.Display = ShowTimeLeft;
        btnPurchase.Clicked += BuyLevelBattlePassPopup.Open;
    }

    private void ShowTimeLeft(long seconds)
    {
        lbTime.Text = $"{LocalizationText.TIME_LEFT_UNTIL_SEASON_END} {TimeUtils.TimeToDayFormat(seconds)}";
        lbTime.Color = seconds <= WarningSeconds ? new(1, 0, 0) : Look.Cream;
    }
}
