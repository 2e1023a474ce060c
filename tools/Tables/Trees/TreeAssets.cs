namespace Vitrail.Battle.AI.Authoring;

/// <summary>Writes the behaviour tree of every tag.</summary>
public sealed class TreeAssets : Tables.ITableGenerator
{
    public IEnumerable<(string Name, object Table)> Generate()
    {
        AITypes.Define();
        var guards = Tables.MonsterCatalog.Guards.ToDictionary(guard => guard.Group);
        return
        [
            .. Assets(TreeCatalog.Monsters, group => $"MONSTER_{group}"),
            .. Assets(TreeCatalog.Bosses, group => $"MONSTER_{group}"),
            .. Assets(guards.Keys.ToDictionary(group => group, group => TreeCatalog.Bosses[group].AsGuard()), group => Tables.MonsterTables.TreeTag(guards[group])),
            .. Assets(TreeCatalog.Pets, group => $"PET_{group}"),
            .. Assets(TreeCatalog.Heroes, HeroTemplate.ShowAITag),
        ];
    }

    private static IEnumerable<(string, object)> Assets(Dictionary<int, Archetype> catalog, Func<int, string> tagOf) =>
        from entry in catalog
        let tree = new BehaviourTree { Root = (entry.Value with { Group = entry.Key }).Build() }
        select (AIUtils.PathOf(tagOf(entry.Key)), (object)TreeText.Of(tree));
}
