namespace Vitrail.Player;

/// <summary>Finds values that can be read but would fail later, when a screen or a battle needs them.</summary>
internal static class SaveRepair
{
    /// <summary>Takes unsound equipment out of a save. Throws an <see cref="InvalidDataException"/> for a hero of an unknown group.</summary>
    public static void Repair(UserData userData)
    {
        foreach (var hero in userData.mainCharacterDatas.OfType<MainCharacterData>())
        {
            if (hero.groupId < 1 || !hero.groupId.IsMainCharacter())
                throw new InvalidDataException($"The save has a hero of the unknown group {hero.groupId}");
            if (hero is { inventoryData.equipmentCollectDatas: { } pieces, pvePresetData: { } worn })
                SetAsideUnsound(pieces, worn);
        }
    }

    private static void SetAsideUnsound(OrderedDictionary<string, EquipmentCollectData> pieces, SkillAndEquipmentPresetData worn)
    {
        var unsound = pieces.Where(entry => !IsSound(entry.Value)).ToList();
        foreach (var (key, piece) in unsound)
        {
            pieces.Remove(key);
            Log.Warning($"The piece {key} is of no known kind and was set aside: {Json.Write(piece)}");
        }
        if (unsound.Count > 0)
            worn.TakeOffMissing([.. pieces.Values.Select(piece => piece.collectId)]);
    }

    /// <summary>A null entry is damage of another kind, and refuses the save.</summary>
    private static bool IsSound(EquipmentCollectData? piece) =>
        piece == null || piece is { equipmentConfigId: { } id } && Enum.IsDefined(id.equipmentType) && Enum.IsDefined(id.rarity);
}
