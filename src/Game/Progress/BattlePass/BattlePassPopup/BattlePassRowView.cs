namespace Vitrail.Progress;

/// <summary>One level of both tracks.</summary>
public sealed class BattlePassRowView : AbsBattlePassView
{
    [Child]
    private readonly BattlePassItemView free;

    [Child]
    private readonly BattlePassItemView premium;

    [Child]
    private readonly Label lbLevel;

    public BattlePassRowData? rowData { get; private set; }

    /// <param name="isPreview">A click on a reward explains it instead of claiming it.</param>
    public void Show(BattlePassRowData row, bool isPreview = false)
    {
        rowData = row;
        lbLevel.Text = $"{row.level}";
        lbLevel.Color = row.level <= CurrentLevel ? Look.Gold : Look.Pale;
        free.Show(row.ItemFree, row.level, isPremium: false, isPreview);
        premium.Show(row.ItemPremium, row.level, isPremium: true, isPreview);
    }
}
