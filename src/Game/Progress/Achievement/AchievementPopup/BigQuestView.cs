/*
 * Shows the chest of the daily, weekly or monthly quests with its progress, rewards and claim
 * button. AchievementPopup calls Show for the tab it draws, which sets the whole state and stores
 * the tab for a later claim. OnFrame keeps the countdown going between these calls, and
 * shownMinutes holds back the text until the minute changes.
 */
namespace Vitrail.Progress;

/// <summary>The chest for finishing all quests of a period.</summary>
public sealed class BigQuestView : View
{
    [Child]
    private readonly Label lb_title;

    [Child]
    private readonly Label lb_timeLeft;

    [Child]
    private readonly ProgressBar slider;

    [Child]
    private readonly Label lb_slider;

    [Child]
    private readonly List<ItemView> itemViews;

    [Child]
    private readonly Button btnClaim;

    [Child]
    private readonly SceneObject effectClaim;

    [Child]
    private readonly SceneObject img_claimed;

    private AchievementTabType achievementTabType;
    /// <summary>
    /// The whole minutes last written to the label. Null equals no number, so the first call always
    /// writes.
    /// </summary>
    private int? shownMinutes;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private ClaimBigQuestSignal ClaimBigQuestSignal { get; set; }

    /// <summary>
    /// Goes out with the claim metric only; tabs without a quest period give -1.
    /// </summary>
    private int QuestId =>
        achievementTabType switch
        {
            AchievementTabType.DailyQuest => 10000,
            AchievementTabType.WeeklyQuest => 10001,
            AchievementTabType.MonthlyQuest => 10002,
            _ => -1,
        };

    /// <summary>A tab without a period hides the view.</summary>
    public void Show(AchievementTabType tab)
    {
        achievementTabType = tab;
        var progress = AchievementUtils.GetDateTimeQuestProgress(Hero, tab, ConfigManager);
        Owner.Active = progress != null;
        if (progress is not var (completed, total))
            return;

        lb_title.Text = LocalizationText.GetString($"CLAIM_ALL_{tab}".ToUpperInvariant()).ToUpperInvariant();
        // Only the day's quests end by the clock.
        lb_timeLeft.Owner.Active = tab == AchievementTabType.DailyQuest;
        ShowTimeLeft();
        // The check avoids a division by zero and leaves the bar empty when there are no quests.
        // The cast keeps the fraction: 3 of 4 gives 0.75, where integer division would give 0.
        slider.Value = total > 0 ? (float)completed / total : 0;
        lb_slider.Text = $"{completed}/{total}";
        AchievementUtils.UpdateBigReward(itemViews, tab, Hero, ConfigManager);
        // One flag drives button and light, so the effect is seen just while the chest can be
        // claimed.
        btnClaim.Owner.Active = effectClaim.Active = AchievementUtils.CanClaimBigQuest(Hero, tab, ConfigManager);
        // Needs both: all quests completed, and the current period recorded as finished for the
        // hero's date.
        img_claimed.Active = completed >= total && Hero.achievementData.QuestDateTime.IsFinishCurrentQuest(tab, Hero.days.Date);
        Get<Widget>()!.Alpha = img_claimed.Active ? AchievementRowView.ClaimedAlpha : 1;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnClaim.Clicked += Claim;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        EffectType.LightSquare.PlayInPanel(effectClaim, depth: 0);
    }

    protected override void OnFrame() => ShowTimeLeft();

    private void ShowTimeLeft()
    {
        // Counts down to the next midnight. At 21:30 there are 150 minutes left, shown as "2h
        // 30m".
        var now = TimeUtils.CurrentTime();
        var left = now.Date.AddDays(1) - now;
        if (shownMinutes == (int)left.TotalMinutes)
            return;

        shownMinutes = (int)left.TotalMinutes;
        // The form with days is reached only at midnight sharp, when exactly one day is left.
        var time = left.Days < 1 ? $"{left.Hours}h {left.Minutes}m" : $"{left.Days}d {left.Hours}h {left.Minutes}m";
        lb_timeLeft.Text = string.Format(LocalizationText.GetString("SHOP_PURCHASES_LEFT"), time);
    }

    /// <summary>
    /// The tab stored by the last Show decides which chest is claimed and which id is reported.
    /// </summary>
    private void Claim()
    {
        ClaimBigQuestSignal.Dispatch(achievementTabType);
        Metrics.System.SendClaimQuest(Hero, ConfigManager, achievementTabType, QuestId);
    }
}
