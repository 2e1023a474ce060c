namespace Vitrail.Progress.Unlockables;

/// <summary>Unlocks, for good, once all its properties are active.</summary>
public sealed class Entity(int id, int[] properties, bool unlocked)
{
    public int Id => id;
    public int[] Properties => properties;
    public bool IsUnlocked { get; internal set; } = unlocked;
}
