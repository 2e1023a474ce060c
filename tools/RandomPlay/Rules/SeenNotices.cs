/*
 * Takes the list of due notices right after a press and again some frames later. A notice that has
 * left the list in between needs a window in front of the player, or it is reported. The lists are
 * compared only while the same hero is in play.
 */
namespace Vitrail.RandomPlay;

/// <summary>A notice in the lobby counts as shown only once its window is in front of the player.</summary>
internal sealed class SeenNotices : Rule
{
    private List<AbsPopupNotify> due = [];
    private MainCharacterData? hero;

    public override IEnumerable<string> AfterPress(Moment now)
    {
        (hero, due) = (now.Hero, DueNotices());
        return [];
    }

    public override IEnumerable<string> AfterFrames(Moment now)
    {
        // The heroes share some notices.
        if (now.Hero != hero)
            due = [];
        var gone = due.Except(DueNotices()).Select(notice => notice.GetType().Name).ToList();
        if (gone.Count > 0 && !IsWindowInFront())
            yield return $"{string.Join(", ", gone)} counts as shown without a window";
    }

    public override void Forget() => due = [];

    private static List<AbsPopupNotify> DueNotices() =>
        GameContext.Latest.InjectionBinder.Find<PopupNotifyManager>() is { } notices ? notices.GetListNotify(UIContext.Main) : [];

    /// <summary>
    /// The main scene can itself be the last popup shown, so it does not count. Any other must also
    /// be in front and on screen.
    /// </summary>
    private static bool IsWindowInFront()
    {
        var popups = GameContext.Latest.InjectionBinder.GetInstance<PopupManager>();
        return popups.HasPopupShow
            && popups.GetLastShowPopup() is var window and not MainScenePopup
            && PopupNotifyManager.IsInFront(window)
            && Interface.IsOnScreen(window.Owner);
    }
}
