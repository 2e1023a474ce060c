namespace Vitrail.Modes;

public static partial class NewArenaUtils
{
    private static readonly RunState<ArenaRankName> playerRankName = new(() => default);

    /// <summary>The player's rank in the running season; the lowest one until the server has told it.</summary>
    public static ArenaRankName PlayerRankName
    {
        get => playerRankName.Value;
        set => playerRankName.Value = value;
    }
}
