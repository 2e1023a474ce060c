namespace Vitrail.Battle;

/// <summary>What ends a modifier.</summary>
public enum LifetimeType
{
    Duration = 0,
    ParentSkill = 1,
    Unpredictable = 2,
}
