namespace Vitrail.Battle;

/// <summary>
/// The loop of a battle. It calls its observers once per frame with the frame's game time, in order of registration, and
/// does not step while the time scale is 0. An exception is logged and ends the frame's walk.
/// </summary>
public sealed class UpdateGameLoop(string name, int fps) : GameLoop(name, fps)
{
    private readonly List<SimTimeObserver> observers = [];
    private TaskHandle? taskHandle;
    private TaskRunner? runner;

    public override TaskHandle? TaskHandle => taskHandle;

    /// <summary>Ends with the battle.</summary>
    public override TaskRunner? Timing => runner;

    /// <summary>Holds the battle while the clock runs on, as during a story.</summary>
    public bool IsSuspended { get; set; }

    /// <summary>An observer that is added during a frame is first called in the next one.</summary>
    public override void RegisterSimTimeObserver(SimTimeObserver? observer)
    {
        if (observer != null && !observers.Contains(observer))
            observers.Add(observer);
    }

    public override void Start()
    {
        runner = SceneObject.Create($"{Name}Loop").Add<TaskRunner>();
        taskHandle = runner.Run(EveryFrame(CallObservers), tag: Name);
    }

    /// <summary>Also runs an action in the late segment of every frame.</summary>
    public void StartLateUpdate(Action lateUpdate) => runner!.Run(EveryFrame(lateUpdate), Segment.Late, tag: Name);

    public void Stop() => runner?.StopTagged(Name);

    public override void ShutDown() { }

    /// <summary>A battle follows the engine's time scale.</summary>
    public override void Scale(float scale) { }

    private IEnumerator<Wait> EveryFrame(Action step)
    {
        while (true)
        {
            yield return Wait.Frame;
            try
            {
                if (Clock.Delta > 0 && !IsSuspended)
                    step();
            }
            catch (Exception error)
            {
                DLog.LogError($"{error.Message}\n {error.StackTrace}");
            }
        }
    }

    private void CallObservers()
    {
        for (int i = 0, count = observers.Count; i < count; i++)
            observers[i].OnSimTime(Clock.Delta);
    }
}
