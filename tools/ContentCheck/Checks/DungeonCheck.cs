/*
 * Checks the battles from two sides. Run first asks for those that have to exist, by fixed ranges
 * and by the ids that constants and feature unlocks name, and then examines each node and
 * first-win reward that the tables hold. Lookups by id go through Expect, while CheckNode and
 * CheckFirstReward judge the contents. The fields have to be set before either kind of check
 * starts.
 */
namespace Vitrail.ContentChecks;

/// <summary>Every battle exists, and what it names too.</summary>
public sealed class DungeonCheck : IContentCheck
{
    private ContentCheck check;
    private DungeonConfig dungeons;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        dungeons = check.Tables.GetConfig<DungeonConfig>();
        var firstRewards = check.Tables.GetConfig<DungeonFirstTimeRewardConfig>();
        // Maps 4 to 7 with 20 nodes each make 80 battles for every difficulty. A gap in the table
        // shows up here, which a walk over the existing nodes couldn't reveal.
        foreach (var difficulty in Enum.GetValues<Difficulty>())
            for (var map = 4; map <= 7; map++)
            for (var node = 1; node <= 20; node++)
            {
                ExpectBattle($"{map}_{node}_{difficulty}", "DungeonConfig", "dungeons");
                check.Expect(
                    firstRewards.GetFirstTimeReward(new(map, node, difficulty)) != null,
                    "DungeonFirstTimeRewardConfig",
                    $"{map}_{node}_{difficulty}",
                    "the first win pays nothing"
                );
            }
        // These ids lie outside the ranges above, so they are listed one by one.
        foreach (var battle in new[] { "0_2_Normal", "0_3_Normal", "99_0_Normal", "99_1_Normal", "99_2_Normal" })
            ExpectBattle(battle, "DungeonConfig", "dungeons");

        foreach (var (key, node) in dungeons.dungeons)
            CheckNode(key, node);
        foreach (var reward in firstRewards.GetAllRewards())
            CheckFirstReward(reward);

        var constant = check.Tables.GetConfig<GameConfigConstant>().constant;
        ExpectBattle(constant.MapUnlockWhenInit.StringValue, "GameConfigConstant", "mapUnlockWhenInit");
        ExpectBattle(constant.HighestMapPlayable.StringValue, "GameConfigConstant", "highestMapPlayable");
        foreach (var feature in Enum.GetValues<FeatureName>())
        {
            // Without an entry there is nothing for the lines below to read, so the loop goes on
            // to the next feature.
            if (check.Tables.GetConfig<FeatureUnlockConfig>().GetFeatureUnlockInfo(feature) is not { } unlock)
            {
                check.AddFault("FeatureUnlockConfig", $"{feature}", "it stays locked for ever");
                continue;
            }
            // The text NULL in capitals means that no battle is required; anything else is looked
            // up as a battle id.
            if (unlock.dungeonRequire != "NULL")
                ExpectBattle(unlock.dungeonRequire, "FeatureUnlockConfig", $"{feature}");
            check.ExpectText(unlock.localizeFeatureName, "FeatureUnlockConfig", $"{feature}");
            check.ExpectResource($"Pictures/AtlasElement/{unlock.icon}", "FeatureUnlockConfig", $"{feature}");
        }
    }

    /// <summary>Returns whether a battle that a table names exists.</summary>
    public static void Expect(ContentCheck check, string file, string key, string id) =>
        check.Try(file, key, () => check.Tables.GetConfig<DungeonConfig>().FindNode(new DungeonId(id)));

    /// <summary>
    /// Passes on this run's checker. Expect itself is static and fetches the config anew, so it can
    /// be called without an instance whose fields are set.
    /// </summary>
    private void ExpectBattle(string id, string file, string key) => Expect(check, file, key, id);

    private void CheckNode(string key, DungeonConfig.Node node)
    {
        check.Expect(node.StatsScale().Length == 3, "DungeonConfig", key, "statsScale needs three numbers");
        // Only adventure maps have their objectives read. The part before the first dot has to
        // parse as a GoalType, and an objective without a dot is taken whole. Parsing is the test,
        // so the values are dropped.
        if (node.mapId.IsAdventure())
            check.Try(
                "DungeonConfig",
                key,
                () =>
                    dungeons
                        .GetListDungeonObjective(node.mapId, node.nodeId, node.ShowDifficulty())
                        .ForEach(objective => objective.Split('.')[0].Parse<GoalType>())
            );
        ExpectDrops(key, "equipment", node.equipmentDropChance.Count, node.equipmentId, node.maxEquipmentDrop.Count);
        ExpectDrops(key, "essense", node.essenseDropChance.Count, node.essenseId, node.maxEssenseDrop.Count);
        ExpectDrops(key, "fragment", node.fragmentDropChance.Count, node.fragmentId, node.maxFragmentDrop.Count);
        // The four lists describe one bonus by shared position. EquipmentCheck.CheckUses indexes
        // the type list by the position in bonusEquipment and so relies on equal lengths.
        check.Expect(
            node.bonusEquipment.Count == node.bonusStatType.Count
                && node.bonusEquipment.Count == node.bonusEquipmentType.Count
                && node.bonusEquipment.Count == node.bonusAmount.Count,
            "DungeonConfig",
            key,
            "the bonus lists differ in length"
        );
        // The converted values here and in the next loop are dropped; converting the table's text
        // is what is tested.
        foreach (var stat in node.bonusStatType)
            check.Try("DungeonConfig", key, () => stat.ToCombatStatType());
        foreach (var type in node.bonusEquipmentType)
            check.Try("DungeonConfig", key, () => type.ToEquipmentType());

        var folder = $"Maps/Map{node.mapId}";
        check.ExpectResource($"{folder}/Camera/{node.camera}", "DungeonConfig", key);
        check.ExpectResource($"{folder}/Terrain/{node.terrain}", "DungeonConfig", key);
        check.ExpectResource($"{folder}/TerrainCollider/{node.terrainCollider}", "DungeonConfig", key);
    }

    private void ExpectDrops(string key, string kind, int chances, List<int> ids, int counts)
    {
        // Three empty lists pass, so a node may drop nothing of a kind. Two chances with two ids
        // and one count are reported.
        check.Expect(chances == ids.Count && counts == ids.Count, "DungeonConfig", key, $"the {kind} lists differ in length");
        // The ids are checked even when the lengths differ, since this loop reads no other list.
        foreach (var id in ids)
            RewardCheck.Expect(check, "DungeonConfig", key, nameof(ItemType.Obscure), id);
    }

    private void CheckFirstReward(DungeonFirstTimeRewardInfo reward)
    {
        const string File = "DungeonFirstTimeRewardConfig";
        var key = $"{reward.MapId}_{reward.NodeId}_{reward.Difficulty}";
        // Returning here protects the code below, which reads Value by the index of RewardType and
        // takes the last type with ^1; a short or empty list would throw there.
        if (
            reward.RewardType.Count == 0
            || reward.Value.Count != reward.RewardType.Count
            || reward.Quantity.Count != reward.RewardType.Count
        )
        {
            check.AddFault(File, key, "the reward lists are empty or differ in length");
            return;
        }
        foreach (var (i, type) in reward.RewardType.Index())
            RewardCheck.Expect(check, File, key, type, reward.Value[i]);
        // With two rewards a PreviewReward of 2 passes and 3 is reported.
        check.Expect(reward.PreviewReward <= reward.RewardType.Count, File, key, $"there is no reward {reward.PreviewReward} to show");
        // The type is compared as text, so it has to be spelled exactly like the enum member.
        // Appending a reward changes which one is last and can break this rule.
        check.Expect(
            reward.RewardType[^1] is nameof(ItemType.Blood) or nameof(ItemType.Soul),
            File,
            key,
            "a video multiplies the value of the last reward, so that has to be an amount"
        );
    }
}
