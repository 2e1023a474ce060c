namespace Vitrail.Battle;

/// <summary>
/// Computes what a clear of a node earns without playing it. It grants nothing, so random pieces are still to be drawn, and the reward
/// command is still to add what the hero's equipment brings.
/// </summary>
public sealed class InstantClearLogic(MainCharacterData hero, ConfigManager configManager, DungeonConfig.Node node)
{
    /// <summary>Its own, because purchases reseed the shared generator.</summary>
    private readonly RandomSource random = new(SharedRandom.Range(0, int.MaxValue));

    private readonly float itemDropRate = hero
        .pvePresetData.GetAllEquipEquipment()
        .Select(id => hero.inventoryData.GetEquipment(new(id)))
        .Sum(piece => StatUtils.GetEquipmentStat(piece, hero.CharacterId(), configManager, hero).ItemDropRate.GetFinalValue());

    private RewardConfig Rewards => configManager.GetConfig<RewardConfig>();

    /// <summary>Three stars, the node's blood, and essences and equipment by chance.</summary>
    public DungeonWinParameter Calculate()
    {
        IDungeonGetStarRule[] rules =
        [
            new DamageTakenStarRule(0, true),
            new ClearWithinTimeStarRule(0, true),
            new CompleteAllObjectiveStarRule(true),
        ];
        return new(rules, 0, 0, hero.level, hero.level, 0)
        {
            rewards = [new BloodRewardLogic(node.blood), .. GetEssenceRandom(), .. GetEquipmentRandom()],
        };
    }

    public int GetExpObtained() => ClearEarnings.GetExp(hero, node, configManager);

    public List<AbsRewardLogic> GetEquipmentRandom() =>
        Draw(
            node.equipmentDropChance,
            node.equipmentId,
            node.maxEquipmentDrop,
            (id, count) => [.. Enumerable.Range(0, count).SelectMany(_ => Find(id, 1))]
        );

    /// <summary>They are drawn here, because equipment raises only essences of a certain type.</summary>
    public List<AbsRewardLogic> GetEssenceRandom() =>
        Draw(
            node.essenseDropChance,
            node.essenseId,
            node.maxEssenseDrop,
            (id, count) =>
                Rewards.GetObscureEssenceInfo(id) is { RewardType: not EssenceRewardType.All } essence
                    ?
                    [
                        new EquipmentEssenceRewardLogic(
                            new(essence.RewardType.ToEquipmentEssenceType() ?? AnyEssence(), essence.Rarity),
                            count
                        ),
                    ]
                    : []
        );

    /// <summary>Fragments are no part of an instant clear's rewards.</summary>
    public List<AbsRewardLogic> GetFragmentRandom() =>
        Draw(
            node.fragmentDropChance,
            node.fragmentId,
            node.maxFragmentDrop,
            (id, count) => Rewards.GetObscureFragmentInfo(id) is { RewardType: not EquipmentRewardType.All } ? Find(id, count) : []
        );

    private EquipmentEssenceType AnyEssence()
    {
        var types = Enum.GetValues<EquipmentEssenceType>();
        return types[random.Range(0, types.Length)];
    }

    private List<AbsRewardLogic> Find(int id, int count) => RewardUtils.FindReward(id, count, configManager) is { } reward ? [reward] : [];

    /// <summary>Draws each row of a drop table once. A row that cannot be built does not cost the player the others.</summary>
    private List<AbsRewardLogic> Draw(List<double> chances, List<int> ids, List<int> counts, Func<int, int, List<AbsRewardLogic>> build)
    {
        var drawn = new List<AbsRewardLogic>();
        foreach (var (chance, id, count) in chances.Zip(ids, counts))
        {
            var rate = chance * (1 + itemDropRate);
            if (rate <= 0 || random.Range(0f, 1f) > rate)
                continue;
            try
            {
                drawn.AddRange(build(id, count));
            }
            catch (Exception error)
            {
                DLog.LogError($"IGNORE: {error}");
            }
        }
        return drawn;
    }
}
