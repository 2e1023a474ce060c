/*
 * Two components hand the values from their initialisers to the ItemCell on the same object, once,
 * when they are created, so that object must carry an ItemCell.
 */
namespace Vitrail.Showroom;

/// <summary>Fills its cell when it is created.</summary>
internal sealed class GalleryItem : Component
{
    public string Icon { get; init; } = "";
    public int Rarity { get; init; }
    public int Level { get; init; }

    /// <summary>
    /// The last argument is one below the rarity, so rarity 1 passes 0.
    /// </summary>
    protected override void OnCreated() => Get<ItemCell>()!.Show(Icon, Rarity, $"+{Level}", Rarity - 1);
}

internal sealed class GalleryMark : Component
{
    public bool IsSelected { get; init; }
    public bool IsNew { get; init; }

    protected override void OnCreated()
    {
        var cell = Get<ItemCell>()!;
        (cell.IsSelected, cell.IsNew) = (IsSelected, IsNew);
    }
}
