namespace Vitrail.Battle;

public class ProjectileComponent
{
    /// <summary>The side from which a shield blocks.</summary>
    public enum BlockDirection { Front = 0, Back = 1, Any = 2 }

    /// <summary>What the number of blocked hits is counted from.</summary>
    public enum Source { Stats = 0, PlainValue = 1 }
}
