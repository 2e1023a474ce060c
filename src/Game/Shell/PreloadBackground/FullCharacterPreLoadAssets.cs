namespace Vitrail.Shell;

/// <summary>Characters with all their skills. The first one waits longer, while the lobby is still coming up.</summary>
public sealed class FullCharacterPreLoadAssets(HeroAndMonsterConfig hamc) : BasePreloadAsset
{
    private bool firstLoad;

    protected override float Delay => firstLoad ? 0.125f : 0.25f;

    protected override void Execute(string character)
    {
        firstLoad = true;
        Load(ResourcePreload.Load(ResourcePreload.Request.AllSkillsOf(new(character), hamc)));
    }
}
