namespace Vitrail.Backend;

/// <summary>The challenges of a round: the kinds of play that earn tokens, and the quests of its days.</summary>
internal sealed class FestivalQuests(FestivalVisit visit)
{
    private const int FirstQuestId = 101;

    /// <summary>The sources belong to no day and the quests are hidden, so that each kind stands in its own tab.</summary>
    public RecurringEventChallengeServerData[] Challenges => [.. FestivalVisit.Rules.Sources.Select(Describe), .. Quests];

    private IEnumerable<RecurringEventChallengeServerData> Quests => visit.Quests.Select(Describe);

    /// <summary>Takes what the game has counted. It may come after the end of play, but was earned before.</summary>
    public void Report(int tokens, int spins, ChallengeProgress[] progress)
    {
        if (tokens < 0 || spins < 0)
            throw new Refusal(ErrorCode.ERROR_POST_DATA);
        visit.BookEarnedTokens(tokens);
        visit.Book(nameof(ItemType.RecurringSpinTicket), spins);
        foreach (var (questId, count) in progress)
            if (count > visit.Progress.QuestProgress.GetValueOrDefault(questId))
                visit.Progress.QuestProgress[questId] = count;
    }

    public ClaimedQuestData Claim(int questId, int count)
    {
        var quest = Quests.FirstOrDefault(each => each.questId == questId) ?? throw new Refusal(ErrorCode.INVALID_ITEM);
        if (quest.isClaimed)
            throw new Refusal(ErrorCode.ALREADY_CLAIM_REWARD);
        quest.currentProgress = Math.Max(quest.currentProgress, count);
        if (!RecurringEventUtils.IsClaimable(quest, visit.Day))
            throw new Refusal(ErrorCode.INVALID_ITEM);
        visit.Progress.QuestProgress[questId] = quest.currentProgress;
        visit.Progress.ClaimedQuests.Add(questId);
        visit.Book(quest.itemRewards!);
        return new(quest with { isClaimed = true }, visit.EventId, quest.name, visit.UserData);
    }

    /// <summary>Claims the finished quests of an ended round, whose points may still open a chest, and returns their rewards.</summary>
    public List<RecurringEventRewardData> TakeFinished()
    {
        var finished = Quests.Where(quest => RecurringEventUtils.IsClaimable(quest, visit.Day)).ToList();
        visit.Progress.ClaimedQuests.UnionWith(finished.Select(quest => quest.questId));
        visit.Progress.Points += finished.Sum(quest => quest.eventPoints);
        return [.. finished.SelectMany(quest => quest.itemRewards!)];
    }

    private static RecurringEventChallengeServerData Describe(FestivalSource source, int index) =>
        new()
        {
            questId = index + 1,
            path = source.Path,
            type = source.Type,
            name = LocalizationText.GetString(source.Name),
            totalProgress = 1,
            metricId = -1,
            isHidden = source.IsHidden,
            itemRewards = source.Rewards,
        };

    private RecurringEventChallengeServerData Describe(FestivalQuest quest, int index)
    {
        var id = FirstQuestId + index;
        return new()
        {
            questId = id,
            day = quest.Day,
            week = 1,
            path = nameof(QuickPathName.ChallengeMetric),
            type = nameof(CHALLENGE_TYPE.client_progress),
            name = string.Format(LocalizationText.GetString($"QUEST_{quest.Metric}"), quest.Goal.ToNumberQuantityFormat()),
            metricId = (int)Enum.Parse<MetricName>(quest.Metric),
            totalProgress = quest.Goal,
            currentProgress = visit.Progress.QuestProgress.GetValueOrDefault(id),
            eventPoints = quest
                .Rewards.Where(reward => reward.type == nameof(ItemType.RecurringChallengePoint))
                .Sum(reward => reward.amount),
            watchAdsToClaim = quest.ForVideo,
            isClaimed = visit.Progress.ClaimedQuests.Contains(id),
            isHidden = true,
            itemRewards = quest.Rewards,
        };
    }
}
