namespace Vitrail.Collection;

/// <summary>The widget that shows one of the two lists of the dismantle screen.</summary>
public interface IDissembleListView
{
    void Show(IReadOnlyList<ICollectData> pieces);

    /// <summary>Shows the piece's cell as selected.</summary>
    void Mark(EquipmentCollectData piece);

    void ClearMarks();
}
