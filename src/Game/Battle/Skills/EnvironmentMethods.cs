namespace Vitrail.Battle;

public static class EnvironmentMethods
{
    private const float Everywhere = 999;

    /// <summary>The first enemy that lives.</summary>
    public static Skills.Character? FindEnemy(this Skills.Environment environment, Skills.Character subject) =>
        Find(environment, subject, FindingFilter.ExcludeAllies, FindingFilter.ExcludeDead, FindingFilter.ExcludeMe);

    /// <summary>The first enemy, even if it lies dead.</summary>
    public static Skills.Character? FindEnemyOrBody(this Skills.Environment environment, Skills.Character subject) =>
        Find(environment, subject, FindingFilter.ExcludeAllies, FindingFilter.ExcludeMe);

    private static Skills.Character? Find(Skills.Environment environment, Skills.Character subject, params ReadOnlySpan<FindingFilter> filters) =>
        environment.FindNearbyCharacters(subject, Vector3.Zero, Everywhere, filters).FirstOrDefault();
}
