namespace Vitrail.Events;

/// <summary>
/// The popup's copy of the hero's progress. Its marks count each claim once, because a late reply may find a copy that
/// was fetched after the server booked it.
/// </summary>
public sealed class ShowEvent7DayPopupParameter(Event7DayProgressServer? progress = null) : AbsShowPopupParameter
{
    public Event7DayProgressServer ProgressServer { get; } = progress ?? new();

    /// <summary>It holds the server's data.</summary>
    public bool HasInit { get; } = progress != null;

    /// <summary>It has been shown, and is not used again.</summary>
    public bool Active { get; set; }

    public int EventPoint => ProgressServer.eventPoints;

    public int[] BundlesPurchased => ProgressServer.purchasedBundleIds;

    public Event7DayTreasureServer[] EventPointChests => ProgressServer.eventPointChests;

    /// <summary>The number of open days.</summary>
    public int TotalLoginDays => Math.Min(ProgressServer.totalDaysLoggedIn, Event7DayUtils.TOTAL_DAY_OF_EVENT);

    /// <summary>Leaves out quests that the table doesn't have.</summary>
    public List<Event7DayQuestServer> GetAllQuestByDay(int day, ConfigManager configManager) =>
        ProgressServer
            .All()
            .FindAll(quest =>
                quest.day == day && configManager.GetConfig<Event7DayConfig>().GetEventInDayByQuestId(day, quest.questId) != null
            );

    public bool IsChestClaimed(int points) => EventPointChests.Any(chest => chest.eventPointsNeed == points && chest.isClaimed);

    public bool IsChestClaimable(int points) => EventPoint >= points && !IsChestClaimed(points);

    public void MarkQuest(int day, int questId)
    {
        if (ProgressServer.All().Find(each => each.day == day && each.questId == questId) is not { isClaimed: false } quest)
            return;
        quest.isClaimed = true;
        ProgressServer.eventPoints += quest.eventPoints;
    }

    public void MarkChest(int points)
    {
        foreach (var chest in EventPointChests.Where(chest => chest.eventPointsNeed == points))
            chest.isClaimed = true;
    }

    public void MarkDeal(Event7DayConfig.EventDailyDeal deal)
    {
        if (BundlesPurchased.Contains(deal.ID))
            return;
        ProgressServer.purchasedBundleIds = [.. BundlesPurchased, deal.ID];
        ProgressServer.eventPoints += deal.ExpBonus;
    }
}
