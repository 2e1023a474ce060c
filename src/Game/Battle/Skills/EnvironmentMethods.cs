namespace Vitrail.Battle;

public static class EnvironmentMethods
{
    private const float Everywhere = 999;

    /// <summary>The first enemy that lives.</summary>
    public static Skills.Character? FindEnemy(this Skills.Environment environment, Skills.Character subject) =>
        environment.FindFirst(subject, FindingFilter.ExcludeAllies, FindingFilter.ExcludeDead, FindingFilter.ExcludeMe);

    /// <summary>The first enemy, even if it is dead.</summary>
    public static Skills.Character? FindEnemyOrBody(this Skills.Environment environment, Skills.Character subject) =>
        environment.FindFirst(subject, FindingFilter.ExcludeAllies, FindingFilter.ExcludeMe);

    /// <summary>However far away.</summary>
    public static Skills.Character? FindFirst(
        this Skills.Environment environment,
        Skills.Character subject,
        params ReadOnlySpan<FindingFilter> filters
    ) => environment.FindAll(subject, filters).FirstOrDefault();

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
}
