namespace Vitrail.Battle.Dungeons;

/// <summary>Met when more than the given seconds have passed on the dungeon's clock since the first tick.</summary>
public sealed class CountdownTimerLosingCondition(Environment environment, float seconds = 0) : LosingCondition, CookieReader
{
    private readonly Environment environment = NotNullReference.Require(environment);
    private float seconds = seconds;
    private float? startTime;

    public bool IsMet { get; private set; }

    public void SetCookies(IReadOnlyList<string> cookies) => seconds = cookies.Float(0);

    public void Update(float dt)
    {
        startTime ??= environment.ElapsedTime;
        IsMet = environment.ElapsedTime - startTime > seconds;
    }

    public override string ToString() => $"{nameof(CountdownTimerLosingCondition)}\n\t\t\tseconds: {seconds}";
}
