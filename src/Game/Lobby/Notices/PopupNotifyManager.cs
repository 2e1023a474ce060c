namespace Vitrail.Lobby;

/// <summary>Shows the notices that are due when a screen has finished its own presentation.</summary>
public sealed class PopupNotifyManager
{
    [Inject]
    private GlobalData GlobalData { get; set; }

    // NotBuilt.Yet(): the level-up is the only kind of notice.
    public void Check(UIContext context, Action onFinish)
    {
        var levelUp = GlobalData.LevelUpCacheData;
        if (!levelUp.IsLevelUp)
        {
            onFinish();
            return;
        }
        levelUp.Clear();
        GameContext.Latest.InjectionBinder.GetInstance<ShowLevelUpPopupSignal>().Dispatch(new(levelUp.LvBefore, levelUp.LvAfter, onFinish));
    }
}
