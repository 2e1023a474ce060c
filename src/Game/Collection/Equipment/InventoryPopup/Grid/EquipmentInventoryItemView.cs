/*
 * Draws one owned piece in a grid cell and opens the compare panel on a click. OnShow may run
 * again for the same piece or for another one, so it sets every mark afresh. The new dot needs
 * memory: the global list of obtained pieces gives up its entry at the first show, and the cell
 * remembers the piece from then on.
 */
namespace Vitrail.Collection;

/// <summary>One piece in a grid. A click opens its panel, unless a subclass decides otherwise.</summary>
public class EquipmentInventoryItemView : AbsInventoryItemView
{
    [Child]
    private readonly SceneObject sp_equipped;

    [Child]
    private readonly SceneObject sp_locked;

    [Child]
    private readonly List<SkillView> wgSkills;

    /// <summary>
    /// The piece whose new dot this cell still shows, or null.
    /// </summary>
    private EquipmentCollectData? newPiece;

    public EquipmentCollectData? equipmentCollectData => collectData as EquipmentCollectData;

    [Inject]
    protected MainCharacterData MainCharacterData { get; private set; }

    [Inject]
    protected ConfigManager ConfigManager { get; private set; }

    [Inject]
    private GlobalData GlobalData { get; set; }

    [Inject]
    private ShowEquipmentComparePopupSignal ShowEquipmentComparePopupSignal { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Get<Button>()!.Clicked += OnClickEquipment;
    }

    protected override void OnShow(ICollectData data)
    {
        var piece = (EquipmentCollectData)data;
        BeforeOnShow();
        cell.ShowPiece(piece, MainCharacterData, ConfigManager);
        sp_equipped.Active = EquipmentUtils.IsEquipEquipment(piece, MainCharacterData);
        sp_locked.Active = EquipmentUtils.IsLocked(piece, MainCharacterData);
        EquipmentUtils.ShowSkillInfo(wgSkills, piece, MainCharacterData, ConfigManager);

        // Showing a new piece counts as having seen it, so its dot appears only once. It outlasts a refresh.
        if (GlobalData.ListEquipmentObtained.Remove(piece))
            newPiece = piece;
        else if (newPiece != piece)
            newPiece = null;
        // The first show of a piece takes it off the list and keeps it here. A refresh with the
        // same piece finds nothing to remove but still matches, so the dot stays, while a
        // different piece clears it.
        cell.IsNew = newPiece != null;
    }

    /// <summary>
    /// The list entry is already gone, so once this is cleared the dot does not return.
    /// </summary>
    protected override void OnDeactivated() => newPiece = null;

    /// <summary>
    /// Runs before the piece is drawn, and a subclass can override it to treat the selection
    /// differently.
    /// </summary>
    protected virtual void BeforeOnShow() => cell.IsSelected = false;

    protected virtual void OnClickEquipment() =>
        ShowEquipmentComparePopupSignal.Dispatch(new(null, equipmentCollectData, MainCharacterData));
}
