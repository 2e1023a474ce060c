namespace Vitrail.Lobby;

/// <summary>All that the player has received at once. It appears piece by piece; if there is too much of it, the list scrolls.</summary>
public sealed class ReceivedList : View
{
    private const int MaxColumns = 7,
        MaxHeight = 470;

    /// <summary>Seconds from one thing to the next, and until the last one comes.</summary>
    private const float Pace = 0.06f,
        MaxSeconds = 1;

    private readonly List<RarityItemViewWrap> cells = [];

    [Child]
    private readonly GridFlow table;

    /// <summary>For templates.</summary>
    public static SceneObject Build(string name)
    {
        var list = Kit.List(name, Kit.Grid("table", MaxColumns).Align(Pivot.Center)).With(new ReceivedList());
        var flow = list.Get<ListFlow>()!;
        (flow.ShrinksToContent, flow.DefaultLength) = (true, MaxHeight);
        return list;
    }

    public void Show(List<AbsRewardLogic> rewards, CharacterId characterId, ConfigManager configManager)
    {
        var lines = Math.Max(1, (rewards.Count + MaxColumns - 1) / MaxColumns);
        table.Columns = Math.Max(1, (rewards.Count + lines - 1) / lines);
        var pace = MathF.Min(Pace, MaxSeconds / rewards.Count);
        cells.Fill(
            table.Owner,
            AssetPaths.RARITY_ITEM_VIEW_WRAP,
            rewards.Index(),
            (cell, each) => cell.Appear(each.Item, characterId, configManager, each.Index * pace)
        );
        Get<ScrollView>()!.ResetPosition();
    }
}
