/*
 * Describes each kind of material as data, so that one page can serve them all. An instance pairs
 * the type names on offer with a factory that parses the chosen name back into an enum, so each
 * entry in Types must be a member name of the enum its factory parses.
 */
namespace Vitrail.Lobby;

/// <summary>A kind of material that <see cref="AddMaterialContainer"/> can add.</summary>
/// <param name="CreateReward">Takes the name of the type, the rarity, the visual id and the quantity.</param>
public sealed record AddMaterialLogic(string[] Types, bool IsEnableVisualId, Func<string, Rarity, int, int, AbsRewardLogic> CreateReward)
{
    /// <summary>
    /// Fragments belong to one particular look of a piece, so this kind turns the visual id on and
    /// passes it to the factory.
    /// </summary>
    public static AddMaterialLogic Fragment { get; } =
        new(
            [.. EquipmentUtils.EquipmentTypes.Select(type => $"{type}")],
            true,
            (type, rarity, visualId, quantity) =>
                new EquipmentFragmentRewardLogic(new(Enum.Parse<EquipmentType>(type), rarity, visualId), quantity)
        );

    /// <summary>
    /// The factory discards the visual id, for which AddMaterialContainer passes 0 when
    /// IsEnableVisualId is false.
    /// </summary>
    public static AddMaterialLogic Essence { get; } =
        new(
            [nameof(EquipmentEssenceType.Atk), nameof(EquipmentEssenceType.Def), nameof(EquipmentEssenceType.Hp)],
            false,
            (type, rarity, _, quantity) => new EquipmentEssenceRewardLogic(new(Enum.Parse<EquipmentEssenceType>(type), rarity), quantity)
        );

    public static AddMaterialLogic Catalyst { get; } =
        new(
            [nameof(EquipmentCatalystType.Atk), nameof(EquipmentCatalystType.Def), nameof(EquipmentCatalystType.Hp)],
            false,
            (type, rarity, _, quantity) => new EquipmentCatalystRewardLogic(new(Enum.Parse<EquipmentCatalystType>(type), rarity), quantity)
        );
}
