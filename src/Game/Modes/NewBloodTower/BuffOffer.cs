namespace Vitrail.Modes;

/// <summary>Draws the buffs that are offered before a room, and keeps them in the hero's tower record.</summary>
public sealed class BuffOffer(MainCharacterData hero, int floor, ConfigManager configManager)
{
    private BloodTowerData Data => hero.newBloodTowerData;

    /// <summary>Draws an offer, unless one is stored: that stays, and a pick that was made from it is taken back.</summary>
    public void LoadBuffRandom()
    {
        if (Data.ChooseBuffCache.HasBuff)
            Data.RemoveBuffInListLastSelected();
        else
            Store([]);
        Data.ClearBuffInListSelected();
    }

    /// <summary>Draws again. The first buff is one that the old offer lacked, if there is any.</summary>
    public void RefreshBuff() => Store(GenerateBuffRandom(excluded: Data.ChooseBuffCache.GetAllBuff()) is { } first ? [first] : []);

    private void Store(List<SkillId> batch)
    {
        while (batch.Count < NewBloodTowerUtils.COUNT_BUFF_CHOOSE && GenerateBuffRandom(excluded: batch) is { } drawn)
            batch.Add(drawn);
        Data.ChooseBuffCache.ClearAllBuff();
        Data.ChooseBuffCache.AddBuffs(batch);
    }

    /// <summary>A new kind while the floor allows one, or the next level of a held buff. Null if nothing is left.</summary>
    private SkillId? GenerateBuffRandom(List<SkillId> excluded)
    {
        var held = Data.BuffData.GetAllBuff();
        var details = BuffUtils.DetailsOf(hero, configManager);
        List<SkillId> ignored = [.. excluded, .. held.Where(buff => NewBloodTowerUtils.IsBuffLevelMax(buff, details))];
        var hasRoom = held.Count < NewBloodTowerUtils.GetTotalBuffTypeOfFloor(floor, configManager);
        var pool = (hasRoom ? NewBloodTowerUtils.GetBuffSkillIdsForFloor(configManager, hero) : held)
            .DistinctBy(buff => buff.MinorId)
            .Where(buff => !ignored.Exists(buff.CompareBuff))
            .ToList();
        if (pool.Count == 0)
            return null;

        var pick = pool[SharedRandom.Range(0, pool.Count)];
        return new(pick.GroupId, pick.Category, pick.MinorId, (held.Find(pick.CompareBuff)?.Level ?? 0) + 1);
    }
}
