namespace Vitrail.Battle;

/// <summary>The buffs that a hero takes into the next battle, by the mode they were won in.</summary>
public sealed class BuffSkillCombatContainer
{
    private readonly Dictionary<EnterDungeonFrom, Dictionary<int, List<SkillId>>> container = new()
    {
        [EnterDungeonFrom.Arena] = [],
        [EnterDungeonFrom.BloodTower] = [],
        [EnterDungeonFrom.BossMode] = [],
    };

    public void Clear()
    {
        foreach (var heroes in container.Values)
            heroes.Clear();
    }

    /// <summary>Takes blessings alone, each once.</summary>
    public void AddBuff(EnterDungeonFrom dungeonFrom, SkillId skillId)
    {
        if (skillId.Category != SkillCategory.Buff || !container.TryGetValue(dungeonFrom, out var heroes))
            return;
        if (!heroes.TryGetValue(skillId.GroupId, out var skills))
            heroes[skillId.GroupId] = skills = [];
        if (!skills.Contains(skillId))
            skills.Add(skillId);
    }

    public SkillId[] GetAllBuff(EnterDungeonFrom dungeonFrom, int groupId) =>
        container.GetValueOrDefault(dungeonFrom)?.GetValueOrDefault(groupId)?.ToArray() ?? [];
}
