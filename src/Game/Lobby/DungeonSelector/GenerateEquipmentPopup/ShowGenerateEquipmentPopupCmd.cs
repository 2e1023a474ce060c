/*
 * Carries a request for the equipment popup from a signal to the screen. The parameter holds what
 * to choose from and where the result goes, and the command names the asset and the camera.
 */
namespace Vitrail.Lobby;

public sealed class ShowGenerateEquipmentPopupSignal : Signal<ShowGenerateEquipmentPopupParameter>;

/// <param name="hero">Decides names and icons.</param>
public sealed class ShowGenerateEquipmentPopupParameter(EquipmentType type, MainCharacterData hero, bool isPet) : AbsShowPopupParameter
{
    public EquipmentType EquipmentType { get; } = type;
    public MainCharacterData MainCharacterData { get; } = hero;
    public bool IsPet { get; } = isPet;
    /// <summary>
    /// Both callbacks are required, but IsPet decides which one is called; for a pet, EquipmentType
    /// is not used.
    /// </summary>
    public required Action<EquipmentConfigId> OnGenerate { get; init; }
    public required Action<PetConfigId> OnGeneratePet { get; init; }
}

public sealed class ShowGenerateEquipmentPopupCmd
    : AbsShowPopupCmd<DungeonSelectorGenerateEquipmentPopup, ShowGenerateEquipmentPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.DUNGEON_SELECTOR_GENERATE_EQUIPMENT_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
