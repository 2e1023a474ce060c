/*
 * Builds RewardConfig, in which a reward's number leads to what it stands for. The numbers come
 * from RewardIds, so other tables can name a reward without reading this one. Pieces lists the
 * equipment once for both whole pieces and their fragments, and OfEach covers the materials that
 * are numbered by type. A number that occurs twice within a section makes ToDictionary throw,
 * which stops the run.
 */
namespace Vitrail.Tables;

/// <summary>The catalogue of rewards that tables name by number.</summary>
public sealed class RewardTables : ITableGenerator
{
    /// <summary>
    /// RewardIcons draws its potions from this list too, so an entry added here gets both its
    /// number and its icon.
    /// </summary>
    public static readonly (PotionType Type, int Id, string Color)[] Potions =
        [(PotionType.Health, 1, "e2485a"), (PotionType.Health, 2, "d8437f"), (PotionType.Health, 3, "b03fd0"), (PotionType.Resurrect, 1, "f2c14e")];

    public IEnumerable<(string Name, object Table)> Generate()
    {
        yield return ("RewardConfig", new
        {
            equipmentInfos = Pieces().ToDictionary(piece => $"{piece.Id}", piece => new { id = $"{piece.Id}", piece.type, subType = 0, piece.visualId, piece.rarity }),
            equipmentFragmentInfos = Pieces().ToDictionary(piece => $"{RewardIds.Fragments(piece.Id)}",
                piece => new { id = $"{RewardIds.Fragments(piece.Id)}", piece.type, piece.visualId, piece.rarity }),
            equipmentEssenceInfos = OfEach<EssenceRewardType>((type, _) => RewardIds.Essence(type), [Rarity.Common]),
            catalystRewardInfo = OfEach<CatalystRewardType>(RewardIds.Catalyst, EquipmentCatalog.Rarities),
            petInfos = (from companion in MonsterCatalog.Pets from rarity in EquipmentCatalog.Rarities select (companion, rarity)).ToDictionary(
                pet => $"{RewardIds.Pet(pet.companion.Group, pet.companion.Sub, pet.rarity)}",
                pet => new { groupId = pet.companion.Group, subId = pet.companion.Sub, pet.rarity }),
            potionInfos = Potions.ToDictionary(potion => $"{RewardIds.Potion(potion.Type, potion.Id)}",
                potion => new { id = $"{RewardIds.Potion(potion.Type, potion.Id)}", potionType = potion.Type, potionId = potion.Id }),
        });
    }

    /// <summary>
    /// The lower-case names matter: the anonymous rows in Generate take their property names from
    /// them. A visual id of -1 stands for any look.
    /// </summary>
    private static IEnumerable<(int Id, EquipmentRewardType type, int visualId, Rarity rarity)> Pieces()
    {
        // These fixed numbers, 3001 to 3013, must stay clear of those computed below, which end in
        // 009 or start at 021 within a thousand.
        yield return (RewardIds.TutorialWeapon, EquipmentRewardType.Weapon, -1, Rarity.Magic);
        foreach (var (id, visualId) in RewardIds.FirstWeapons) yield return (id, EquipmentRewardType.Weapon, visualId, Rarity.Common);
        foreach (var rarity in EquipmentCatalog.Rarities)
        {
            yield return (RewardIds.AnyPiece(rarity), EquipmentRewardType.AllNew, -1, rarity);
            foreach (var slot in EquipmentCatalog.Slots)
            {
                // Matched by name, so a slot without a namesake among the reward types throws
                // here.
                var type = Enum.Parse<EquipmentRewardType>(slot.ToString());
                yield return (RewardIds.AnyPiece(rarity, slot), type, -1, rarity);
                foreach (var look in EquipmentCatalog.Of(slot)) yield return (RewardIds.Piece(rarity, look.Id), type, look.Id, rarity);
            }
        }
    }

    /// <summary>
    /// Essence numbers ignore the rarity, so their caller passes a single one; with two, the same
    /// key would come up twice and ToDictionary would throw.
    /// </summary>
    private static Dictionary<string, object> OfEach<T>(Func<T, Rarity, int> idOf, IEnumerable<Rarity> rarities) where T : struct, Enum =>
        (from rarity in rarities from type in Enum.GetValues<T>() select (Id: $"{idOf(type, rarity)}", type, rarity))
        .ToDictionary(info => info.Id, info => (object)new { id = info.Id, info.type, info.rarity });
}
