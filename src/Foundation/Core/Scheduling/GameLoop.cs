namespace Vitrail.Foundation;

/// <summary>Turns rendered frames into two clocks: one of fixed steps for rules, one of real frames for what is seen.</summary>
public class GameLoop
{
    /// <summary>Seconds of one physics step of the view clock.</summary>
    public const float VIEW_PHYSICS_TIME_PER_FRAME = 0.033f;

    private readonly SimTimeEngine simTimeEngine;
    private readonly ViewTimeEngine viewTimeEngine = new(VIEW_PHYSICS_TIME_PER_FRAME);

    public GameLoop(string name, int fps)
    {
        Name = name;
        simTimeEngine = new(1f / fps);
    }

    public string Name { get; }

    /// <summary>Frames completed.</summary>
    public long Tick { get; set; }

    /// <summary>The loop's own task; none before <see cref="Start"/>.</summary>
    public virtual TaskHandle? TaskHandle { get; private set; }

    /// <summary>What runs the loop. Tasks that must outlive a scene may run here too.</summary>
    public virtual TaskRunner? Timing { get; private set; }

    public virtual void RegisterSimTimeObserver(SimTimeObserver? observer) => simTimeEngine.RegisterSimTimeObserver(observer);

    public virtual void UnRegisterSimTimeObserver(SimTimeObserver? observer) => simTimeEngine.UnregisterSimTimeObserver(observer);

    public virtual void Start()
    {
        var runner = SceneObject.Create("Timing").Add<TaskRunner>();
        Timing = runner;
        TaskHandle = runner.Run(Frames(), tag: Name);
    }

    /// <summary>Removes all observers; the clocks keep running.</summary>
    public virtual void ShutDown()
    {
        simTimeEngine.UnregisterAll();
        viewTimeEngine.UnregisterAll();
    }

    /// <summary>Bends the simulation clock alone.</summary>
    public virtual void Scale(float scale) => simTimeEngine.ScaleTime(scale);

    private IEnumerator<Wait> Frames()
    {
        while (true)
        {
            simTimeEngine.OnUpdate();
            viewTimeEngine.OnUpdate();
            Tick++;
            yield return Wait.Frame;
        }
    }
}
