namespace Vitrail.Progress;

/// <summary>Shows notices one at a time, in the order in which they came.</summary>
public sealed class AchievementUnlockNotify(MainCharacterData hero, ConfigManager configManager)
{
    private readonly Queue<ShowAchievementUnlockParameter> queue = [];
    private bool isStartQueue;

    public void AddToQueue(AbsRewardLogic reward) => AddToQueue(new ShowAchievementUnlockParameter(reward, hero, configManager));

    public void AddToQueue(ShowAchievementUnlockParameter notice)
    {
        queue.Enqueue(notice);
        if (!isStartQueue)
            Notify();
    }

    /// <summary>For the popup, when something else has closed it.</summary>
    public void Clear()
    {
        isStartQueue = false;
        queue.Clear();
    }

    private void Notify()
    {
        isStartQueue = queue.Count > 0;
        if (!isStartQueue)
            return;
        var notice = queue.Dequeue();
        notice.OnClose = Notify;
        GameContext.Latest.InjectionBinder.GetInstance<ShowAchievementUnlockPopupSignal>().Dispatch(notice);
    }
}
