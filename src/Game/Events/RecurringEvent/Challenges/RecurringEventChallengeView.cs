/*
 * Shows one kind of play with its rewards and leads the player to it. Show stores the destination
 * and the end time, and ClickButton reads both, so Show has to run before a click. The time is
 * checked in both places, because the end may pass while the row is on screen.
 */
namespace Vitrail.Events;

/// <summary>A kind of play with what it earns. Its button leads there and never claims.</summary>
public sealed class RecurringEventChallengeView : View
{
    [Child]
    private readonly Label lbName;

    [Child]
    private readonly Sprite sp_mode;

    [Child]
    private readonly List<ItemView> listItemView;

    [Child]
    private readonly Button btnClaim;

    [Child]
    private readonly Label lb_button;

    private QuickPathName featureRedirectName;
    private int eventEndAt;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private AnnouncementQuickPathAccessSignal QuickPathAccessSignal { get; set; }

    /// <summary>
    /// The path must name a QuickPathName, or the parsing throws; ChallengeTabContainer filters its
    /// rows for this.
    /// </summary>
    public void Show(RecurringEventChallengeServerData challenge, int endAt)
    {
        (featureRedirectName, eventEndAt) = (Enum.Parse<QuickPathName>(challenge.path!), endAt);
        lbName.Text = challenge.name ?? "";
        sp_mode.SpriteName = IconOf(featureRedirectName);
        lb_button.Text = LocalizationText.GetString(challenge.currentProgress >= challenge.totalProgress ? "CLAIM" : "GO");
        // While tokens are only exchanged, play earns nothing more.
        btnClaim.Owner.Active = TimeUtils.CurrentUtcTimeInSecond() < endAt;
        // A challenge with fewer rewards than cells, or with none, doesn't reach the later cells,
        // so they are cleared first.
        listItemView.ForEach(view => view.Hide());
        foreach (var (view, line) in listItemView.Zip(challenge.itemRewards ?? []))
        {
            // The reward is built with the top of its range as the amount. A line with min 2 and
            // max 5 is shown as a range, one with 3 and 3 as a plain amount. A line that yields no
            // reward leaves its cell hidden.
            if (RecurringEventUtils.GenerateRewardLogic(ConfigManager, Hero, line with { amount = line.max }) is not { } reward)
                continue;
            view.Show(reward, Hero.CharacterId(), ConfigManager, isShowRange: line.min < line.max, min: line.min, max: line.max);
            view.UpdateClickInfo(reward, Hero, ConfigManager);
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnClaim.Clicked += ClickButton;
    }

    /// <summary>
    /// Modes without an icon of their own get the swords.
    /// </summary>
    private static string IconOf(QuickPathName mode) =>
        mode switch
        {
            QuickPathName.Adventure => "map",
            QuickPathName.Achievement => "scroll",
            QuickPathName.Arcana => "golden-card",
            QuickPathName.Arena => "laurel",
            QuickPathName.Boss => "chapel-seal",
            QuickPathName.BloodTower => "tower",
            _ => "swords",
        };

    private void ClickButton()
    {
        if (TimeUtils.CurrentUtcTimeInSecond() >= eventEndAt)
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("EVENT_EXPIRED")));
        else
            QuickPathAccessSignal.Dispatch(new("", featureRedirectName));
    }
}
