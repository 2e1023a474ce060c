/*
 * Fills one row of the pass with a level number and two cells, sending each entry of rows to the
 * premium or the free cell by its pack name.
 */
namespace Vitrail.Modes;

/// <summary>One level of both tracks.</summary>
public sealed class PassRowItemView : View
{
    [Child]
    private readonly PassItemView free;

    [Child]
    private readonly PassItemView premium;

    [Child]
    private readonly Label lbLevel;

    /// <summary>The level.</summary>
    public int Id { get; private set; }

    public void Show(int curLevel, PassData data, List<PassItemData> rows, Action<string, int> claim)
    {
        // All entries are taken to share one level, so the first gives the number; an empty list
        // throws here.
        Id = rows[0].IdOfItem;
        lbLevel.Text = $"{Id}";
        lbLevel.Color = curLevel >= Id ? Look.Gold : Look.Pale;
        foreach (var row in rows)
            (row.PackName == nameof(PassType.Premium) ? premium : free).Show(data, row, claim);
    }
}
