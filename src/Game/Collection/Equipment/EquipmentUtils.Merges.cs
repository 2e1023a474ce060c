namespace Vitrail.Collection;

/// <summary>Three equal pieces that can become one of the next rarity.</summary>
/// <param name="Kept">The piece that is raised.</param>
public sealed record EquipmentMerge(EquipmentCollectData Kept, List<EquipmentCollectData> UsedUp);

public static partial class EquipmentUtils
{
    public const int PiecesOfMerge = 3;

    public static string NothingToMerge => string.Format(Text("MERGE_NOTICE_1"), PiecesOfMerge);

    /// <summary>
    /// All merges that are possible now. Of equal pieces the worn, then the locked, then the most enhanced ones are kept, and those that
    /// matter least are used up. A locked piece is never used up.
    /// </summary>
    public static List<EquipmentMerge> FindMerges(MainCharacterData hero, ConfigManager configManager)
    {
        var maxRarity = MaxRarity(configManager);
        return
        [
            .. hero
                .inventoryData.equipmentCollectDatas.Values.Where(piece => piece.equipmentConfigId.rarity < maxRarity)
                .OrderBy(piece => piece.equipmentConfigId.equipmentType)
                .GroupBy(piece => (piece.equipmentConfigId.equipmentType, piece.equipmentConfigId.rarity))
                .SelectMany(group => group.GroupBy(piece => piece.equipmentConfigId.visualId))
                .SelectMany(equal => FindMerges([.. equal], hero)),
        ];
    }

    private static IEnumerable<EquipmentMerge> FindMerges(List<EquipmentCollectData> equal, MainCharacterData hero)
    {
        if (equal.Count < PiecesOfMerge)
            return [];
        equal = [.. equal.OrderByDescending(piece => WorthKeeping(piece, hero))];
        for (var count = equal.Count / PiecesOfMerge; count > 0; count--)
        {
            var spare = equal.Skip(count).Where(piece => !IsLocked(piece, hero)).TakeLast(count * (PiecesOfMerge - 1)).ToList();
            if (spare.Count == count * (PiecesOfMerge - 1))
                return equal.Take(count).Zip(spare.Chunk(PiecesOfMerge - 1), (kept, usedUp) => new EquipmentMerge(kept, [.. usedUp]));
        }
        return [];
    }

    private static (bool, bool, bool, int, int) WorthKeeping(EquipmentCollectData piece, MainCharacterData hero) =>
        (IsEquippedEquipment(hero, piece), IsEquipEquipment(piece, hero), IsLocked(piece, hero), piece.enhanceLevel, piece.evolveCount);
}
