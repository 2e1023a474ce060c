namespace Vitrail.Shell;

/// <summary>
/// Closes the screens that need the connection when it is lost, and returns to the lobby. It checks only while such a screen is open or a
/// request is pending.
/// </summary>
public static class InternetManager
{
    /// <summary>Real seconds between two checks.</summary>
    private const double DURATION = 3;

    private static readonly RunState<State> Current = new(() => new());

    public static void Init(InjectionBinder inject) => Current.Value.Requests = inject.GetInstance<WaitResponseManager>();

    /// <summary>Monitors the connection for a popup, with an optional callback on loss.</summary>
    public static void CheckInternet(AbsPopup popup, Action? onNoConnection = null)
    {
        var state = Current.Value;
        if (!state.Popups.Contains(popup))
        {
            state.Popups.Add(popup);
            state.OnNoConnection += onNoConnection;
        }
        Look();
    }

    /// <summary>Monitors the connection for something without a popup, until stopped.</summary>
    public static void CheckInternet()
    {
        Current.Value.Others++;
        Look();
    }

    public static void UnCheckInternet(AbsPopup popup, Action? onNoConnection = null)
    {
        Current.Value.OnNoConnection -= onNoConnection;
        Current.Value.Popups.Remove(popup);
    }

    public static void UnCheckInternet()
    {
        if (Current.Value.Others > 0)
            Current.Value.Others--;
    }

    /// <summary>Notifies the player, closes the monitored screens and, in the lobby, opens its main screen.</summary>
    public static void ExitMode()
    {
        var state = Current.Value;
        var scene = GameContext.Latest;
        scene.InjectionBinder.GetInstance<ShowTooltipPopupSignal>().Dispatch(new(LocalizationText.NO_INTERNET, isBottom: false));
        foreach (var popup in state.Popups.ToArray())
            popup.Hide();
        state.Popups.Clear();
        state.Others = 0;
        if (scene is MainContext)
            scene.InjectionBinder.GetInstance<ShowMainScenePopupSignal>().Dispatch();
        state.OnNoConnection?.Invoke();
    }

    /// <summary>The first check is immediate; one loop serves all callers.</summary>
    private static void Look()
    {
        var state = Current.Value;
        state.Loop?.Stop();
        state.Loop = ApplicationHandler.instance.Run(Run(state));
    }

    private static IEnumerator<Wait> Run(State state)
    {
        while (state.IsWatching)
        {
            // A pending request reports the loss itself.
            if (!Utils.HasConnection() && state.Requests is not { AnyActive: true })
                MainThread.Enqueue(ExitMode);
            yield return Wait.RealSeconds(DURATION);
        }
    }

    private sealed class State
    {
        public readonly List<AbsPopup> Popups = [];
        public int Others;
        public Action? OnNoConnection;
        public WaitResponseManager? Requests;
        public TaskHandle? Loop;

        public bool IsWatching => Popups.Count + Others > 0;
    }
}
