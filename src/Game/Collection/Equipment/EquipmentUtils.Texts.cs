namespace Vitrail.Collection;

public static partial class EquipmentUtils
{
    public static string GetName(EquipmentEssenceId essence) => Text($"{essence.essenceType}_ESSENCE_NAME");
    public static string GetName(EquipmentCatalystId catalyst) => Text($"{catalyst.catalystType}_TYPE_CATALYST");

    private static string Text(string key) => LocalizationText.GetString(key.ToUpperInvariant());
}
