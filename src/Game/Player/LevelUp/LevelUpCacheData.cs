using System.Text.Json.Serialization;

namespace Vitrail.Player;

/// <summary>A rise in level that still has to be shown; several of them become one. It is saved, in case the game is closed before.</summary>
public sealed class LevelUpCacheData
{
    [JsonInclude]
    public int LvBefore { get; private set; }

    [JsonInclude]
    public int LvAfter { get; private set; }

    [JsonInclude]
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
