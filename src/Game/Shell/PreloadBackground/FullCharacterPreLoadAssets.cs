namespace Vitrail.Shell;

/// <summary>Characters with all their skills. The first one waits longer, while the lobby is still coming up.</summary>
public sealed class FullCharacterPreLoadAssets(HeroAndMonsterConfig hamc) : BasePreloadAsset
{
    /// <summary>The skills of each character in their order, and the weapon style that each belongs to.</summary>
    private readonly Dictionary<string, (List<SkillId> Skills, Dictionary<SkillId, int> PlayStyles)> dictionary = [];
    private bool firstLoad;

    protected override float Delay => firstLoad ? 0.125f : 0.25f;

    protected override void OnAdd(string character)
    {
        var skills = hamc.ListAllSortedSkillStatsOf(new(character));
        var playStyles = new Dictionary<SkillId, int>();
        foreach (var skill in skills) playStyles[skill.SkillId] = skill.playStyle;
        dictionary[character] = ([.. skills.Select(skill => skill.SkillId)], playStyles);
    }

    protected override void Execute(string character)
    {
        firstLoad = true;
        throw NotBuilt.Yet();
    }
}
