namespace Vitrail.Player;

/// <summary>Finds values that can be read but would fail later, when a screen or a battle needs them.</summary>
internal static class SaveRepair
{
    /// <summary>Takes pieces out of a hero's bag that the tables don't know.</summary>
    public static void SetAsideUnknown(MainCharacterData hero, ConfigManager configManager)
    {
        var known = EquipmentUtils.GetEquipmentGenerationConfig(new(hero.groupId, hero.subId), configManager);
        SetAside(hero, piece => known.IsKnown(piece.equipmentConfigId));
    }

    /// <summary>Takes unsound equipment out of a save. Throws an <see cref="InvalidDataException"/> for a hero of an unknown group.</summary>
    public static void Repair(UserData userData)
    {
        foreach (var hero in userData.mainCharacterDatas.OfType<MainCharacterData>())
        {
            if (hero.groupId < 1 || !hero.groupId.IsMainCharacter())
                throw new InvalidDataException($"The save has a hero of the unknown group {hero.groupId}");
            SetAside(hero, IsSound);
        }
    }

    private static void SetAside(MainCharacterData hero, Func<EquipmentCollectData, bool> isSound)
    {
        if (hero is not { inventoryData.equipmentCollectDatas: { } pieces, pvePresetData: { } worn })
            return;
        var unsound = pieces.Where(entry => !isSound(entry.Value)).ToList();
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
