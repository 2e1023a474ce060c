using System.Reflection;

namespace Vitrail.Shell;

/// <summary>
/// Tracks the open popups in order: the last one owns the back key, and a full screen closes all others. Attributes define a popup's
/// behaviour, see <see cref="FullScreenAttribute"/>.
/// </summary>
public sealed class PopupManager
{
    private readonly List<AbsPopup> listPopupShow = [];
    private readonly Dictionary<Type, Type> currentBackData = [];

    /// <summary>Popups that were covered when a day began. <see cref="AbsPopup.OnNewDay"/> is called again once each is on top.</summary>
    private readonly HashSet<AbsPopup> missedDay = [];
    private Action<AbsPopup, bool>? onHidePopup;
    private Type? curPopup;
    private long closedAt = -1;

    /// <summary>No hero has been chosen yet, so going back from the choice of heroes ends the game.</summary>
    public bool FirstSelectCharacter { get; set; } = true;

    public int PopupKey { get; set; }

    public bool HasPopupShow => listPopupShow.Count > 0;

    /// <summary>The full screen that was opened last.</summary>
    public Type? FullScreen => curPopup;

    /// <summary>The topmost popup has closed in this frame, perhaps by the back key, which the next one must not take too.</summary>
    public bool HasJustClosed => closedAt == Clock.Frame;

    public AbsPopup GetLastShowPopup() => listPopupShow[^1];

    /// <summary>The last one shown, whatever stays over it.</summary>
    public AbsPopup? FindScreen() => listPopupShow.FindLast(popup => !IsMarked<StaysOverScreensAttribute>(popup));

    /// <summary>
    /// Whether the back key belongs to a popup: it is the last one shown, or it is not on the list and the list is empty.
    /// </summary>
    public bool IsLastestPopup(AbsPopup? popup) => listPopupShow.LastOrDefault() == popup || !HasPopupShow;

    public bool IsShowPopup<T>()
        where T : AbsPopup => GetPopupShow<T>() != null;

    public bool IsShowPopup<T>(out T? popup)
        where T : AbsPopup => (popup = GetPopupShow<T>()) != null;

    public T? GetPopupShow<T>()
        where T : AbsPopup => (T?)listPopupShow.Find(popup => popup.GetType() == typeof(T));

    /// <summary>Subscribes to popups leaving the list; the flag is whether another one replaces it.</summary>
    public void ListenOnHidePopup(Action<AbsPopup, bool> listener) => onHidePopup += listener;

    public void UnListenOnHidePopup(Action<AbsPopup, bool> listener) => onHidePopup -= listener;

    /// <summary>Registers a popup that is being shown.</summary>
    public void ShowPopup(AbsPopup popup, bool addToListShow)
    {
        var isFullScreen = IsMarked<FullScreenAttribute>(popup);
        if (isFullScreen)
            ShowFullScreen(popup);
        else
            SoundManager.instance.PlaySfx(popup.Get<CustomSound>()?.sfx ?? Sfx.ShowPopup);
        if (!addToListShow)
            return;
        listPopupShow.Remove(popup);
        // What stays over a full screen keeps the back key.
        listPopupShow.Insert(isFullScreen ? 0 : listPopupShow.Count, popup);
        missedDay.Remove(popup);
    }

    /// <summary>Brings what stays over screens in front of one that has just opened.</summary>
    public void RaiseOver(AbsPopup screen)
    {
        if (IsMarked<FullScreenAttribute>(screen))
            foreach (var shown in listPopupShow.Where(IsMarked<StaysOverScreensAttribute>))
                Utils.ShowPanelWithNextDepth(shown.Get<Panel>());
    }

    /// <summary>A popup was switched off.</summary>
    public void DisablePopup(AbsPopup popup, bool showAnotherPopup)
    {
        if (listPopupShow.LastOrDefault() == popup)
            closedAt = Clock.Frame;
        if (listPopupShow.Remove(popup))
            onHidePopup?.Invoke(popup, showAnotherPopup);
        currentBackData.Remove(popup.GetType());
        missedDay.Remove(popup);
        // Not at once, because another popup may be about to replace this one.
        if (missedDay.Count > 0)
            MainThread.Enqueue(CatchUpWithDay);
    }

    /// <summary>A popup was destroyed, usually with its scene; the next one then has no previous screen.</summary>
    public void DestroyPopup(AbsPopup popup)
    {
        currentBackData.Remove(popup.GetType());
        curPopup = null;
    }

    /// <summary>See <see cref="AbsPopup.OnNewDay"/>.</summary>
    public void OnNewDay()
    {
        missedDay.UnionWith(listPopupShow.SkipLast(1));
        foreach (var popup in listPopupShow.ToArray())
            Log.Guard(popup.OnNewDay);
    }

    /// <summary>Opens the screen that a full screen goes back to, if any.</summary>
    public void BackPopup(AbsPopup popup)
    {
        var type = popup.GetType();
        if (!currentBackData.Remove(type, out var signal))
            signal = BackSignal(type, from: null);
        if (signal != null)
            ((Signal)GameContext.Latest.InjectionBinder.GetInstance(signal)!).Dispatch();
    }

    private void ShowFullScreen(AbsPopup popup)
    {
        var type = popup.GetType();
        var back = curPopup == null ? null : BackSignal(type, curPopup);
        curPopup = type;
        foreach (var shown in listPopupShow.ToArray().Reverse())
            if (!IsMarked<StaysOverScreensAttribute>(shown))
                Log.Guard(shown.Hide);
        listPopupShow.RemoveAll(shown => !IsMarked<StaysOverScreensAttribute>(shown));
        if (back != null)
            currentBackData[type] = back;
    }

    private void CatchUpWithDay()
    {
        if (HasPopupShow && missedDay.Remove(GetLastShowPopup()))
            Log.Guard(GetLastShowPopup().OnNewDay);
    }

    private static bool IsMarked<T>(AbsPopup popup)
        where T : Attribute => popup.GetType().IsDefined(typeof(T), inherit: false);

    private static Type? BackSignal(Type popup, Type? from) =>
        popup.GetCustomAttributes<BackToAttribute>(inherit: false).FirstOrDefault(back => back.From == from)?.Signal;
}
