namespace Vitrail.Player;

/// <summary>A rise in level that the lobby still has to show; several of them become one.</summary>
public sealed class LevelUpCacheData
{
    public int LvBefore { get; private set; }
    public int LvAfter { get; private set; }
    public bool IsLevelUp { get; private set; }

    public void SetLevelUp(int before, int after)
    {
        if (!IsLevelUp)
            LvBefore = before;
        LvAfter = after;
        IsLevelUp = true;
    }

    public void Clear() => IsLevelUp = false;
}
