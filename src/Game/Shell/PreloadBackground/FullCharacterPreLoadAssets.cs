namespace Vitrail.Shell;

/// <summary>Characters with all their skills. The first one waits longer, while the lobby is still coming up.</summary>
public sealed class FullCharacterPreLoadAssets(HeroAndMonsterConfig hamc) : BasePreloadAsset
{
    private bool firstLoad;

    protected override float Delay => firstLoad ? 0.125f : 0.25f;

    protected override void Execute(string character)
    {
        firstLoad = true;
        var id = new CharacterId(character);
        Load(CharacterTemplateLoader.Load(id));
        foreach (var skill in hamc.ListAllSortedSkillStatsOf(id))
            if (skill.ToSkillPath(id) is var path && Resources.Exists(path))
                Load(ResourceLoaderPromise.Load<SkillFrameConfig>(path, ResourceContext.Dungeon, ResourceLoadMode.Async));
    }
}
