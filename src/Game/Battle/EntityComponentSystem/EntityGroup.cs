namespace Vitrail.Battle;

/// <summary>The sides of a battle.</summary>
public static class EntityGroup
{
    public const string GROUP_A = "A";
    public const string GROUP_B = "B";
    public const string GROUP_C = "C";
}
