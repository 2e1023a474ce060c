/*
 * Ties a counted reward to the event it belongs to. The base class RecurringRewardLogic keeps the
 * event's id and picture, and its subclasses fix the kind of count. Tokens and spin tickets also
 * look up how many the hero holds in that event.
 */
namespace Vitrail.Player;

/// <summary>What only counts within one event. The event hands it out itself, so that granting it only shows it.</summary>
/// <param name="iconName">The event's own picture of it.</param>
public abstract class RecurringRewardLogic(CountedReward kind, int value, string eventId, string iconName) : CountedRewardLogic(kind, value)
{
    public string eventId = eventId;
    public string iconName = iconName;

    public override string IconName(CharacterId characterId, ConfigManager configManager) => iconName;

    /// <summary>
    /// Keeps tokens of two events in separate stacks. The order matters: the cast relies on the
    /// base check having refused rewards of another kind.
    /// </summary>
    public override bool IsSameInfo(AbsRewardLogic other) => base.IsSameInfo(other) && ((RecurringRewardLogic)other).eventId == eventId;
}

public sealed class RecurringTokenEventRewardLogic(int value, string eventId, string iconName)
    : RecurringRewardLogic(CountedReward.RecurringEventToken, value, eventId, iconName)
{
    /// <summary>
    /// Reads the count stored under this event's id, so tokens from other events are not included.
    /// </summary>
    public override long? Owned(MainCharacterData hero) => hero.GetRecurringEventLocalData().GetLocalEventToken(eventId);
}

public sealed class RecurringSpinTicketRewardLogic(int value, string eventId, string iconName)
    : RecurringRewardLogic(CountedReward.RecurringSpinTicket, value, eventId, iconName)
{
    public override long? Owned(MainCharacterData hero) => hero.GetRecurringEventLocalData().GetLocalSpinTicket(eventId);
}

/// <summary>
/// Adds only its kind; unlike the two above, it does not look up a count for the event.
/// </summary>
public sealed class RecurringChallengePointRewardLogic(int value, string eventId, string iconName)
    : RecurringRewardLogic(CountedReward.RecurringChallengePoint, value, eventId, iconName);
