namespace Vitrail.Battle.Dungeons;

/// <summary>Finishes, and stays so, once the hero is near the spawn point or anywhere right of it.</summary>
public sealed class WaitForDistanceTrigger(float radius = 0) : Trigger
{
    private float radius = radius;
    private float spawnerX;
    private Environment? environment;
    private bool isFinished;

    public bool IsFinished => isFinished = isFinished || environment?.Character?.Position.X >= spawnerX - radius;
    public string UnfinishedReason => "Hero is too far";

    public void SetEnv(Environment environment) => this.environment = environment;

    public void SetCookies(IReadOnlyList<string> cookies) => (radius, spawnerX) = (cookies.Float(0), cookies.Float(1));

    /// <summary>The challenge reads <see cref="IsFinished"/> on every tick, which tests the distance.</summary>
    public void Update(float dt, int waveOrder) { }

    public override string ToString() => $"{nameof(WaitForDistanceTrigger)}: \n\t\t\t\t\tWaitForDistanceTrigger: {radius}";
}
