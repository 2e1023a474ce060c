/*
 * Claims one quest's reward: EventData supplies the reward id, QuestData what the server is told,
 * and OnBooked announces and records the claim.
 */
namespace Vitrail.Events;

public sealed class ClaimQuestEvent7DaySignal : Signal<Event7DayConfig.EventData, Event7DayQuestServer>;

public sealed class OnClaimQuestEvent7DaySuccessSignal : Signal<Event7DayConfig.EventData>;

public sealed class ClaimQuestEvent7DayCmd : AbsEvent7DayClaimCmd
{
    [Inject]
    private Event7DayConfig.EventData EventData { get; set; }

    [Inject]
    private Event7DayQuestServer QuestData { get; set; }

    [Inject]
    private OnClaimQuestEvent7DaySuccessSignal OnClaimQuestEvent7DaySuccessSignal { get; set; }

    /// <summary>
    /// ClaimProgress sends a copy of the quest marked as claimed; QuestData keeps its own flag.
    /// </summary>
    public override void Execute() => Claim(Event7DayAPI.ClaimProgress(QuestData), [EventData.EventReward.Id], OnBooked);

    private void OnBooked()
    {
        OnClaimQuestEvent7DaySuccessSignal.Dispatch(EventData);
        Metrics.Event.ClaimQuest(Hero, ConfigManager, EventData.QuestId);
    }
}
