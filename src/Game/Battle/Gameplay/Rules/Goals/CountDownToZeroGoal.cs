namespace Vitrail.Battle.Dungeons;

/// <summary>Holds until the dungeon's clock passes a time limit. Configurations cannot name it.</summary>
public sealed class CountDownToZeroGoal(float seconds, Environment environment) : Goal
{
    private readonly Environment environment = NotNullReference.Require(environment);

    public bool IsAchieved { get; private set; } = seconds >= 0;
    public string Reason => "unknown";

    public void Update(float dt) => IsAchieved = environment.ElapsedTime <= seconds;
}
