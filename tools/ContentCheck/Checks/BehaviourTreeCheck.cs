/*
 * Checks behaviour trees from both ends. Run first gathers the tags that monsters, pets and heroes
 * name and looks for a tree behind each, then goes through the trees in the resources, whether or
 * not a tag leads to them. CheckTree reads a tree and visits its nodes, and CheckNode looks for
 * the sub-tree or skill that a node refers to.
 */
using Vitrail.Battle.AI;

namespace Vitrail.ContentChecks;

/// <summary>Every tag has a tree, and every tree loads, links and names only skills and sub-trees that exist.</summary>
public sealed class BehaviourTreeCheck : IContentCheck
{
    private ContentCheck check;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        // Many creatures can share a tag, so Distinct reports a missing tree once for each table.
        // The null tag means no tree and is skipped.
        foreach (var (table, tag) in NamedTags().Distinct().Where(named => named.Tag != AIUtils.NULL_AI_TAG))
            check.Try(table, tag, () => check.Expect(Resources.Exists(AIUtils.PathOf(tag)), table, tag, "there is no such tree"));
        foreach (var path in Resources.PathsBelow(AIUtils.AI_PATH))
            check.Try(path, "", () => CheckTree(path));
    }

    private IEnumerable<(string Table, string Tag)> NamedTags()
    {
        // The sheet names are taken from the raw file, so a new sheet is covered without a change
        // here. A row without "ai" gets the null tag, which Run filters out.
        var monsterTags =
            from sheet in Json.Parse(Resources.Text("Config/General/MonsterConfig")!)!.AsObject()
            from row in check.Rows(nameof(MonsterConfig), sheet.Key)
            select (nameof(MonsterConfig), (string?)row.Row["ai"] ?? AIUtils.NULL_AI_TAG);
        var petTags = check.Tables.GetConfig<PetConfig>().GetAllPets().Select(pet => (nameof(PetConfig), pet.AI));
        var heroes = check.Tables.GetConfig<HeroConfig>().constantStat.Values;
        return [.. monsterTags, .. petTags, .. heroes.Select(hero => (nameof(HeroConfig), HeroTemplate.ShowAITag(hero.groupId)))];
    }

    private void CheckTree(string path)
    {
        var asset = Resources.Load<AIAsset>(path)!;
        // Not through the asset, which would hide the reason behind an empty tree.
        var tree = Json.Read<BehaviourTree>(string.Concat(asset.serializedData))!;
        // The tree was read by hand, so this step has to be called by hand too, before the nodes
        // are walked.
        tree.OnAfterDeserialize(asset);
        foreach (var node in tree.Root.SelfAndDescendants())
            check.Try(path, node.Title, () => CheckNode(path, node));
    }

    private void CheckNode(string path, AINode node)
    {
        if (node is RunBehaviour subtree)
            check.Expect(subtree.BehaviourTreeAsset != null, path, node.Title, "its sub-tree is missing or contains this tree");
        // Nodes that name no skill give null and pass.
        if (SkillOf(node) is { } skill)
            check.Expect(
                check.Tables.GetConfig<HeroAndMonsterConfig>().FindSkillStats(skill, out _),
                path,
                node.Title,
                $"there is no skill {skill}"
            );
    }

    /// <summary>
    /// A cast names its skill as one text, a cooldown test by its four parts; both become a
    /// SkillId, so one lookup serves them.
    /// </summary>
    private static SkillId? SkillOf(AINode node) =>
        node switch
        {
            CastSkillAction cast => new(cast.skillName ?? ""),
            IsSkillCooldownCondition test => new(test.groupId, test.category, test.minorId, test.level),
            _ => null,
        };
}
