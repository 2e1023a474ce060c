/*
 * Pairs the archetypes of TreeCatalog with tags and yields each behaviour tree as text under the
 * path of its tag, with guards drawn from the boss entries through AsGuard.
 */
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
            .. Assets(TreeCatalog.Monsters.ToDictionary(foe => foe.Key, foe => InPack(foe.Value)), group => $"MONSTER_{group}"),
            .. Assets(TreeCatalog.Bosses, group => $"MONSTER_{group}"),
            .. Assets(guards.Keys.ToDictionary(group => group, group => TreeCatalog.Bosses[group].AsGuard()), group => Tables.MonsterTables.TreeTag(guards[group])),
            .. Tables.MonsterCatalog.Pets.Select(pet => Asset(Tables.PetTables.TreeTag(pet), pet.Group, TreeCatalog.Pets[pet.Id])),
            .. Assets(TreeCatalog.Heroes, HeroTemplate.ShowAITag),
        ];
    }

    public bool Owns(string path) => path.StartsWith($"{AIUtils.AI_PATH}/");

    /// <summary>
    /// The copy keeps its runtime type, so a Ranged or Support shares its target too, while a
    /// Turret passes unchanged.
    /// </summary>
    private static Archetype InPack(Archetype foe) => foe is Melee walker ? walker with { IsInPack = true } : foe;

    private static IEnumerable<(string, object)> Assets(Dictionary<int, Archetype> catalog, Func<int, string> tagOf) =>
        catalog.Select(entry => Asset(tagOf(entry.Key), entry.Key, entry.Value));

    /// <summary>
    /// The group has to be set before Build, because casts take their skill ids from it: "Skill1"
    /// in group 1100 becomes "1100_Skill1_1".
    /// </summary>
    private static (string, object) Asset(string tag, int group, Archetype archetype) =>
        (AIUtils.PathOf(tag), TreeText.Of(new BehaviourTree { Root = (archetype with { Group = group }).Build() }));
}
