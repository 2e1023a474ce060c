namespace Vitrail.Battle;

/// <summary>Finds the creatures that skills bring into a battle, which its spawner does not list.</summary>
public static class Summons
{
    /// <summary>How many of each id appear if every summoner uses each of its summons once.</summary>
    public static Dictionary<string, int> Count(Dictionary<string, int> summonerCounts, HeroAndMonsterConfig characters)
    {
        var counts = new Dictionary<string, int>();
        foreach (var (summoner, count) in summonerCounts)
        foreach (var action in ActionsOf(new(summoner), characters))
        foreach (var group in action.useMultipleSpawn ? action.multipleGroupIds : [action.groupId])
        {
            var id = action.Summoned(group, new(summoner)).StringValue;
            counts[id] = counts.GetValueOrDefault(id) + count * Math.Max(1, action.spawnCount);
        }
        return counts;
    }

    private static IEnumerable<SpawnCharacterAction> ActionsOf(CharacterId id, HeroAndMonsterConfig characters) =>
        characters
            .ListAllSortedSkillStatsOf(id)
            .SelectMany(skill => SkillLibrary.Load(id.GroupId, skill.SkillId, skill.playStyle).eventCollection)
            .SelectMany(phase => phase.events)
            .Select(skillEvent => skillEvent.action)
            .OfType<SpawnCharacterAction>();
}
