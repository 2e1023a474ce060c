namespace Vitrail.Battle;

public static class EnvironmentMethods
{
    private const float Everywhere = 999;

    /// <summary>The first enemy that lives.</summary>
    public static Skills.Character? FindEnemy(this Skills.Environment environment, Skills.Character subject) =>
        environment.FindFirst(subject, FindingFilter.ExcludeAllies, FindingFilter.ExcludeDead, FindingFilter.ExcludeMe);

    /// <summary>The first enemy, even if it lies dead.</summary>
    public static Skills.Character? FindEnemyOrBody(this Skills.Environment environment, Skills.Character subject) =>
        environment.FindFirst(subject, FindingFilter.ExcludeAllies, FindingFilter.ExcludeMe);

    /// <summary>However far away.</summary>
    public static Skills.Character? FindFirst(
        this Skills.Environment environment,
        Skills.Character subject,
        params ReadOnlySpan<FindingFilter> filters
    ) => environment.FindNearbyCharacters(subject, Vector3.Zero, Everywhere, filters).FirstOrDefault();
}
