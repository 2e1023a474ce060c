/*
 * Builds the localized names, descriptions, notices and sell question for equipment and its
 * materials. Most methods put an enum name into a term and send it through Text, so renaming an
 * enum member changes the term that is looked up. A piece's own name takes its term from the
 * visual table instead.
 */
namespace Vitrail.Collection;

/// <summary>What players read about equipment and its materials.</summary>
public static partial class EquipmentUtils
{
    public static string GetName(EquipmentConfigId piece, CharacterId characterId, ConfigManager configManager)
    {
        var looks = configManager.GetConfig<EquipmentVisualConfig>();
        // The visual is checked before its row is fetched; an unknown one gets a fixed text that
        // is not localized. The table's term is used without changing its case.
        return looks.IsFoundEquipmentVisualInfo(piece.equipmentType, piece.visualId)
            ? LocalizationText.GetString(looks.GetEquipmentVisualInfo(piece.equipmentType, piece.visualId).GetLocalizeName(characterId))
            : "Undifined";
    }

    public static string GetName(EquipmentEssenceId essence) => Text($"{essence.essenceType}_ESSENCE_NAME");

    public static string GetName(EquipmentCatalystId catalyst) => Text($"{catalyst.catalystType}_TYPE_CATALYST");

    /// <summary>Fragments are called by their group.</summary>
    public static string GetMaterialName(EquipmentType fragment) => Text($"FRAGMENT_{fragment.Group()}");

    /// <summary>
    /// Rarity and visual do not affect the name.
    /// </summary>
    public static string GetMaterialName(EquipmentFragmentID fragment) => GetMaterialName(fragment.equipmentType);

    public static string GetEquipmentEssenceDesc(EquipmentEssenceId essence) => Text($"{essence.essenceType}_TYPE_ESSENCE_INFO");

    public static string GetEquipmentCatalystDesc(EquipmentCatalystId catalyst) => Text($"{catalyst.catalystType}_TYPE_CATALYST_INFO");

    /// <summary>
    /// Two lookups: the localized category fills the placeholder of the localized sentence.
    /// </summary>
    public static string GetEquipmentFragmentDesc(EquipmentFragmentID fragment) =>
        string.Format(Text("EQUIPMENT_FRAGMENT_INFO_FORMAT"), Text($"{fragment.equipmentType.ToEquipmentCategory()}"));

    /// <summary>The term of the "received" notice; it has a placeholder for the amount, like the next.</summary>
    public static string GetNotify(EquipmentEssenceId essence) => Text($"OBTAINED_EQUIPMENT_ESSENCE_{essence.essenceType}_NOTIFY");

    public static string GetNotify(EquipmentCatalystId catalyst) => Text($"OBTAINED_EQUIPMENT_CATALYST_{catalyst.catalystType}_NOTIFY");

    /// <summary>Asks whether to sell a piece, and lists what its materials bring back.</summary>
    public static string GetSellQuestion(EquipmentCollectData piece, MainCharacterData hero, ConfigManager configManager)
    {
        var id = piece.equipmentConfigId;
        var name = Markup.Colored(GetName(id, hero.CharacterId(), configManager), id.rarity.ToColor());
        // The catalyst is appended after the merge, so it keeps a line of its own at the end.
        // Refunds of zero are dropped, which also decides whether the list appears at all.
        var refunds = RewardUtils
            .Merge(ReturnMaterialEquipment(piece, configManager))
            .Append(ReturnCatalystSell(piece, hero, configManager, returnBaseCatalyst: true))
            .Where(refund => refund.Quantity() > 0)
            .Select(refund =>
                $"{refund.NameText(hero.CharacterId(), configManager)} {Markup.Colored($"{refund.Quantity()}", Look.Shortage)}"
            )
            .ToArray();
        var question = string.Format(
            Text("DO_YOU_WANT_SELL_EQUIPMENT"),
            name,
            GetSellIncome(piece, hero, configManager).ToNumberQuantityFormat()
        );
        // Two refunds add three lines to the question: the heading and one for each refund.
        return refunds.Length == 0 ? question : string.Join('\n', [question, Text("SELL_ALSO_GET"), .. refunds]);
    }

    /// <summary>
    /// Terms are upper case, while enum names are not. The invariant culture keeps a Turkish
    /// system, for example, from turning "i" into a dotted capital that matches no term.
    /// </summary>
    private static string Text(string term) => LocalizationText.GetString(term.ToUpperInvariant());
}
