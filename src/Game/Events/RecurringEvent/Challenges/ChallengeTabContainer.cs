/*
 * Fills the challenge tab from the event's data: a timer to the end of play, the spins earned
 * today, the rows and a costume preview.
 */
namespace Vitrail.Events;

/// <summary>Lists the kinds of play that earn the event's resources.</summary>
public sealed class ChallengeTabContainer() : TabContainer(RecurringEventTabType.CHALLENGES)
{
    private const int MAXIMUM_OF_QUEST = 15;

    private readonly List<RecurringEventChallengeView> challengeViews = [];

    [Child]
    private readonly EventTimer timer;

    [Child]
    private readonly Label lb_spinsToday;

    [Child]
    private readonly ScrollView scrollView;

    [Child]
    private readonly SceneObject table;

    [Child]
    private readonly RecurringEventCostumePreview previewReward;

    protected override void Fill()
    {
        ShowEventName();
        timer.Show(eventData.endEventAt);
        ShowSpinsToday();
        // Take comes before Where, so left-out challenges use up places: 15 entries with two
        // hidden give 13 rows. The test of the path is needed as well, since the row parses it
        // with Enum.Parse, which throws on an unknown name.
        challengeViews.Fill(
            table,
            AssetPaths.RECURRING_EVENT_CHALLENGE_VIEW,
            eventData.listChallenge.Take(MAXIMUM_OF_QUEST).Where(each => !each.isHidden && Enum.TryParse<QuickPathName>(each.path, out _)),
            (row, challenge) => row.Show(challenge, eventData.endEventAt)
        );
        scrollView.ResetPosition();
        previewReward.Show(eventData);
    }

    /// <summary>The rows promise spins that the day's limit may no longer allow.</summary>
    private void ShowSpinsToday()
    {
        // Null when the hero has no saved progress for this event; the label is then hidden rather
        // than filled with zeros.
        var progress = Hero.GetRecurringEventLocalData().listEventProgressData.GetValueOrDefault(eventData.eventId);
        lb_spinsToday.Owner.Active = progress != null;
        if (progress != null)
            lb_spinsToday.Text = string.Format(
                LocalizationText.GetString("FESTIVAL_SPINS_TODAY"),
                progress.GetSpinsEarnedToday(),
                progress.limitSpinEarnPerDay
            );
    }
}
