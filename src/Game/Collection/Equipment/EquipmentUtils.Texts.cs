namespace Vitrail.Collection;

/// <summary>What players read about equipment and its materials.</summary>
public static partial class EquipmentUtils
{
    public static string GetName(EquipmentConfigId piece, CharacterId characterId, ConfigManager configManager)
    {
        var looks = configManager.GetConfig<EquipmentVisualConfig>();
        return looks.IsFoundEquipmentVisualInfo(piece.equipmentType, piece.visualId)
            ? LocalizationText.GetString(looks.GetEquipmentVisualInfo(piece.equipmentType, piece.visualId).GetLocalizeName(characterId))
            : "Undifined";
    }

    public static string GetName(EquipmentEssenceId essence) => Text($"{essence.essenceType}_ESSENCE_NAME");

    public static string GetName(EquipmentCatalystId catalyst) => Text($"{catalyst.catalystType}_TYPE_CATALYST");

    /// <summary>Fragments are called by their group.</summary>
    public static string GetMaterialName(EquipmentType fragment) => Text($"FRAGMENT_{fragment.Group()}");

    public static string GetMaterialName(EquipmentFragmentID fragment) => GetMaterialName(fragment.equipmentType);

    public static string GetEquipmentEssenceDesc(EquipmentEssenceId essence) => Text($"{essence.essenceType}_TYPE_ESSENCE_INFO");

    public static string GetEquipmentCatalystDesc(EquipmentCatalystId catalyst) => Text($"{catalyst.catalystType}_TYPE_CATALYST_INFO");

    public static string GetEquipmentFragmentDesc(EquipmentFragmentID fragment) =>
        string.Format(Text("EQUIPMENT_FRAGMENT_INFO_FORMAT"), Text($"{fragment.equipmentType.ToEquipmentCategory()}"));

    /// <summary>The term of the "received" notice; it has a placeholder for the amount, like the next.</summary>
    public static string GetNotify(EquipmentEssenceId essence) => Text($"OBTAINED_EQUIPMENT_ESSENCE_{essence.essenceType}_NOTIFY");

    public static string GetNotify(EquipmentCatalystId catalyst) => Text($"OBTAINED_EQUIPMENT_CATALYST_{catalyst.catalystType}_NOTIFY");

    private static string Text(string term) => LocalizationText.GetString(term.ToUpperInvariant());
}
