/*
 * Builds RewardConfig from the looks and potions listed here and the companions in Creatures. Make
 * calls Pieces twice, for whole pieces and for their fragments, so both sections always cover the
 * same equipment. Materials go through OfEach, which pairs their types with the rarities. Keys
 * come from RewardIds and must be unique within a section, or ToDictionary throws.
 */
namespace Vitrail.Tables;

/// <summary>The catalogue of rewards that tables name by number.</summary>
public sealed class Rewards : ITables
{
    /// <summary>
    /// Follows the enum: a new rarity adds rows for pieces, materials and companions without a
    /// change here.
    /// </summary>
    private static readonly Rarity[] Rarities = Enum.GetValues<Rarity>();

    /// <summary>The looks of each slot. Those of a slot share their hundreds.</summary>
    private static readonly Dictionary<EquipmentType, int[]> Looks = new()
    {
        [EquipmentType.Weapon] = [101, 102, 103, 104, 105, 106],
        [EquipmentType.Helmet] = [201, 202, 203, 204, 205],
        [EquipmentType.ChestArmor] = [301, 302, 303, 304, 305],
        [EquipmentType.Pant] = [401, 402, 403, 404, 405],
        [EquipmentType.Amulet] = [501, 502, 503, 504, 505],
        [EquipmentType.Ring] = [601, 602, 603, 604, 605],
        [EquipmentType.Wing] = [701, 702, 703, 704, 705],
    };

    /// <summary>
    /// RewardIds.Potion leaves two digits for the id, so one of 100 or more would run into the
    /// numbers of the next type.
    /// </summary>
    private static readonly (PotionType Type, int Id)[] Potions = [(PotionType.Health, 1), (PotionType.Health, 2), (PotionType.Health, 3), (PotionType.Resurrect, 1)];

    public IEnumerable<(string Name, object Table)> Make()
    {
        yield return ("RewardConfig", new
        {
            equipmentInfos = Pieces().ToDictionary(piece => $"{piece.Id}", piece => new { id = $"{piece.Id}", piece.type, subType = 0, piece.visualId, piece.rarity }),
            equipmentFragmentInfos = Pieces().ToDictionary(piece => $"{RewardIds.Shards(piece.Id)}",
                piece => new { id = $"{RewardIds.Shards(piece.Id)}", piece.type, piece.visualId, piece.rarity }),
            equipmentEssenceInfos = OfEach<EssenceRewardType>(RewardIds.Essence),
            catalystRewardInfo = OfEach<CatalystRewardType>(RewardIds.Catalyst),
            petInfos = (from companion in Creatures.Companions from rarity in Rarities select (companion, rarity)).ToDictionary(
                pet => $"{RewardIds.Pet(pet.companion.Group, pet.companion.Sub, pet.rarity)}",
                pet => new { groupId = pet.companion.Group, subId = pet.companion.Sub, pet.rarity }),
            potionInfos = Potions.ToDictionary(potion => $"{RewardIds.Potion(potion.Type, potion.Id)}",
                potion => new { id = $"{RewardIds.Potion(potion.Type, potion.Id)}", potionType = potion.Type, potionId = potion.Id }),
        });
    }

    /// <summary>
    /// For the rare weapons this gives 4009 for any piece, 4021 for any weapon and 4101 to 4106 for
    /// the looks. Looks start at 101, which keeps them above the two general kinds. The names type,
    /// visualId and rarity become the property names of the rows in Make.
    /// </summary>
    private static IEnumerable<(int Id, EquipmentRewardType type, int visualId, Rarity rarity)> Pieces()
    {
        foreach (var rarity in Rarities)
        {
            // The visual id -1 says that no look is fixed.
            yield return (RewardIds.AnyPiece(rarity), EquipmentRewardType.AllNew, -1, rarity);
            foreach (var (slot, looks) in Looks)
            {
                // The two enums are matched by name and not by number, so each slot in Looks needs
                // a reward type of the same name, or this throws.
                var type = Enum.Parse<EquipmentRewardType>(slot.ToString());
                yield return (RewardIds.AnyPiece(rarity, slot), type, -1, rarity);
                foreach (var look in looks) yield return (RewardIds.Piece(rarity, look), type, look, rarity);
            }
        }
    }

    /// <summary>
    /// The number is worked out once and serves as both key and id. The function has to give a
    /// different one for each pair of type and rarity, because a repeated key throws. The cast to
    /// object lets sections of different enums share one return type.
    /// </summary>
    private static Dictionary<string, object> OfEach<T>(Func<T, Rarity, int> idOf) where T : struct, Enum =>
        (from rarity in Rarities from type in Enum.GetValues<T>() select (Id: $"{idOf(type, rarity)}", type, rarity))
        .ToDictionary(info => info.Id, info => (object)new { id = info.Id, info.type, info.rarity });
}
