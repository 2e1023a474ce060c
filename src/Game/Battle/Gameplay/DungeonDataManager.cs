namespace Vitrail.Battle;

/// <summary>Counts what happens in one battle, for its result and for achievements.</summary>
public sealed class DungeonDataManager
{
    public int SwapCastingCount { get; private set; }

    public void IncreaseSwapCastingCount() => SwapCastingCount++;
}
