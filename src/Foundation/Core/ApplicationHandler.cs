namespace Vitrail.Foundation;

/// <summary>
/// Forwards application events to plain classes: pause, resume, quit and the back key. One instance lasts for the whole run.
/// </summary>
public sealed class ApplicationHandler : Component
{
    private static readonly RunState<ApplicationHandler?> Current = new(() => null);

    private Action? onQuit,
        onPause,
        onBack,
        onResume;
    private Action<ExceptionInfo>? exception;
    private bool enableCatchException;

    /// <summary>The instance in the first scene, or a new one if there is none.</summary>
    public static ApplicationHandler instance => Current.Value.IfAlive() ?? Singletons.FindOrCreate<ApplicationHandler>();

    public void ListenOnQuit(Action listener) => onQuit += listener;

    public void UnListenOnQuit(Action listener) => onQuit -= listener;

    /// <summary>The window was minimised.</summary>
    public void ListenOnPause(Action listener) => onPause += listener;

    public void UnListenOnPause(Action listener) => onPause -= listener;

    /// <summary>The window came back.</summary>
    public void ListenToResume(Action? listener) => onResume += listener;

    public void UnlistenToResume(Action? listener) => onResume -= listener;

    /// <summary>The player pressed Escape, or "back" on a gamepad.</summary>
    public void ListenOnBack(Action listener) => onBack += listener;

    public void UnListenOnBack(Action listener) => onBack -= listener;

    /// <summary>An unhandled exception was logged. Listeners run on the thread that logged it.</summary>
    public void ListenException(Action<ExceptionInfo> listener) => exception += listener;

    public void UnListenException(Action<ExceptionInfo> listener) => exception -= listener;

    /// <summary>Exception listeners are not called until this is enabled.</summary>
    public void EnableCatchException(bool enable) => enableCatchException = enable;

    /// <summary>Runs a task that outlives every scene.</summary>
    public TaskHandle Run(IEnumerator<Wait> routine) => Owner.GetOrAdd<TaskRunner>().Run(routine);

    protected override void OnCreated()
    {
        if (Current.Value.IfAlive() != null)
        {
            Destroy();
            return;
        }
        Current.Value = this;
        Owner.Survives = true;
        Application.Paused += OnApplicationPause;
        Application.Quitting += OnApplicationQuit;
        Log.Written += LogCallback;
    }

    protected override void OnFrame()
    {
        if (GameControls.WentBack)
            CallAll(onBack);
    }

    protected override void OnDestroyed()
    {
        Application.Paused -= OnApplicationPause;
        Application.Quitting -= OnApplicationQuit;
        Log.Written -= LogCallback;
    }

    private void OnApplicationPause(bool paused) => CallAll(paused ? onPause : onResume);

    private void OnApplicationQuit()
    {
        DLog.Log("OnApplication Quit");
        CallAll(onQuit);
    }

    private void LogCallback(LogEntry line)
    {
        if (enableCatchException && line.Level == LogLevel.Exception)
            exception?.Invoke(new(line.Text, line.Trace ?? ""));
    }

    /// <summary>Calls every listener even if one fails: the one that saves the game may be the last.</summary>
    private static void CallAll(Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            Log.Guard(listener);
    }
}

/// <summary>An exception as it was logged.</summary>
public sealed record ExceptionInfo(string condition = "", string stackTrace = "");
