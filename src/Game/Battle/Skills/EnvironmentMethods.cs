namespace Vitrail.Battle;

public static class EnvironmentMethods
{
    private const float Everywhere = 999;

    /// <summary>How far a blow with a step before it reaches.</summary>
    private const float BlowReach = 5;

    /// <summary>The living enemy that the subject means; see <see cref="FindNearest"/>.</summary>
    public static Skills.Character? FindEnemy(this Skills.Environment environment, Skills.Character subject, float reach = BlowReach) =>
        environment.FindNearestWithin(reach, subject, FindingFilter.ExcludeAllies, FindingFilter.ExcludeDead, FindingFilter.ExcludeMe);

    /// <summary>A dead enemy if none lives.</summary>
    public static Skills.Character? FindEnemyOrBody(this Skills.Environment environment, Skills.Character subject) =>
        environment.FindEnemy(subject) ?? environment.FindNearest(subject, FindingFilter.ExcludeAllies, FindingFilter.ExcludeMe);

    /// <summary>
    /// The nearest, however far away. Targets within reach come first, and of those the ones on the side to which the subject runs.
    /// </summary>
    public static Skills.Character? FindNearest(
        this Skills.Environment environment,
        Skills.Character subject,
        params ReadOnlySpan<FindingFilter> filters
    ) => environment.FindNearestWithin(BlowReach, subject, filters);

    /// <summary>However far away.</summary>
    public static List<Skills.Character> FindAll(
        this Skills.Environment environment,
        Skills.Character subject,
        params ReadOnlySpan<FindingFilter> filters
    ) => environment.FindNearbyCharacters(subject, Vector3.Zero, Everywhere, filters);

    /// <summary>Searches around a pivot instead of the subject's position.</summary>
    public static List<Skills.Character> FindNearbyCharacters(
        this Skills.Environment environment,
        Skills.Character subject,
        Vector3 pivot,
        Vector3 relativePosition,
        float distance,
        params ReadOnlySpan<FindingFilter> filters
    ) => environment.FindNearbyCharacters(subject, pivot + relativePosition - subject.Position, distance, filters);

    private static Skills.Character? FindNearestWithin(
        this Skills.Environment environment,
        float reach,
        Skills.Character subject,
        params ReadOnlySpan<FindingFilter> filters
    )
    {
        return environment.FindAll(subject, filters).MinBy(Priority);

        (bool IsOutOfReach, bool IsBehind, float Distance) Priority(Skills.Character other)
        {
            Vector2 way = other.Position - subject.Position;
            // Nothing hits a creature that has vanished.
            var isOutOfReach = way.Length > reach || !BattleUtils.IsAlive(other.Entity);
            var isBehind = subject.UserInput.IsInputRun() && way.X * subject.UserInput.RunDirection().ToNormalizedVector2().X < 0;
            return (isOutOfReach, isBehind, way.Length);
        }
    }
}
