namespace Vitrail.Battle.Dungeons;

/// <summary>Becomes active, and stays so, once the hero has passed a line.</summary>
public sealed class HeroPositionStageActivator(Environment environment) : StageActivator, CookieReader
{
    private readonly Environment environment = NotNullReference.Require(environment);
    private float activationX;

    public bool IsActive { get; private set; }

    public void SetCookies(IReadOnlyList<string> cookies) => activationX = cookies.Float(0);

    public void Update(float dt) => IsActive = IsActive || environment.Character?.Position.X > activationX;
}
