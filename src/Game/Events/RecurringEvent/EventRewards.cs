namespace Vitrail.Events;

/// <summary>Hands out what the server has booked in an event. It needs no view, since a reply may outlive its screen.</summary>
public static class EventRewards
{
    /// <param name="source">Reports the event's own items to analytics under this name; null reports nothing.</param>
    public static void Grant(
        IEnumerable<RecurringEventRewardData> lines,
        AddReason reason,
        string? source = null,
        ShowRewardType showType = ShowRewardType.EachItem
    )
    {
        var rewards = RecurringEventUtils.GenerateListRewardLogic(Get<ConfigManager>(), Get<MainCharacterData>(), lines);
        if (rewards.Count == 0)
            return;
        var parameter = new AddRewardParameter(rewards, () => { }, showPopup: true, reason) { cameraGroup = CameraGroup.UI_4 };
        Get<AddRewardFromItemInfoSignal>().Dispatch(parameter.SetShowType(showType));
        if (source != null)
            rewards.ForEach(reward => Report(reward, source));
    }

    /// <summary>Grants what the wheel has drawn for the hero in play. Another hero's rewards stay in that hero's save.</summary>
    public static void DeliverSpinRewards(MainCharacterData hero)
    {
        var drawn = hero.GetRecurringEventLocalData().undeliveredSpinRewards;
        if (drawn.Count == 0 || hero != Get<MainCharacterData>())
            return;
        var rewards = drawn.ToArray();
        drawn.Clear();
        Grant(rewards, AddReason.RecurringEvent, RecurringEventUtils.SPIN, ShowRewardType.AllItem);
    }

    private static void Report(AbsRewardLogic reward, string source)
    {
        var analytics = Get<Metrics>().Resource;
        Action<MainCharacterData, ConfigManager, string, int, string, string?>? send = reward switch
        {
            RecurringTokenEventRewardLogic => analytics.SendTokenIn,
            RecurringSpinTicketRewardLogic => analytics.SendSpinIn,
            RecurringChallengePointRewardLogic => analytics.SendChallengePointIn,
            _ => null,
        };
        send?.Invoke(
            Get<MainCharacterData>(),
            Get<ConfigManager>(),
            source,
            reward.Quantity(),
            RecurringEventUtils.LastSelectedEventId,
            RecurringEventUtils.SelectedEventMetricName
        );
    }

    private static T Get<T>() => GameContext.Latest.InjectionBinder.GetInstance<T>();
}
