namespace Vitrail.Lobby;

/// <summary>What a battle can pay: currency, essences and equipment, as far as there is room.</summary>
public sealed class NodeDropsView : View
{
    [Child]
    private readonly List<ItemView> table_obtainable;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    private RewardConfig Rewards => ConfigManager.GetConfig<RewardConfig>();

    public void Show(DungeonConfig.Node node)
    {
        table_obtainable.ForEach(view => view.Hide());
        IEnumerable<Action<ItemView>> drops =
        [
            view => view.ShowWithTooltip(new BloodRewardLogic(node.blood), Hero, ConfigManager),
            .. Essences(node),
            .. Equipment(node),
        ];
        foreach (var (view, show) in table_obtainable.Zip(drops))
            show(view);
    }

    private static EssenceRewardType[] KindsOf(EssenceRewardInfo info) =>
        info.RewardType == EssenceRewardType.All ? [EssenceRewardType.Atk, EssenceRewardType.Def, EssenceRewardType.Hp] : [info.RewardType];

    private IEnumerable<Action<ItemView>> Essences(DungeonConfig.Node node) =>
        from info in node.essenseId.Select(Rewards.GetObscureEssenceInfo).OfType<EssenceRewardInfo>()
        from kind in KindsOf(info)
        orderby info.Rarity descending, kind
        select (Action<ItemView>)(view => ShowEssence(view, new(kind.ToEquipmentEssenceType(), info.Rarity), node.maxEssenseDrop));

    private void ShowEssence(ItemView view, EquipmentEssenceId id, List<int> range)
    {
        var reward = new EquipmentEssenceRewardLogic(id, range[0]);
        view.ShowRange(reward, range[0], range[Math.Min(1, range.Count - 1)], Hero.CharacterId(), ConfigManager);
        view.UpdateClickInfo(reward, Hero, ConfigManager);
    }

    /// <summary>Certain pieces come before random ones.</summary>
    private IEnumerable<Action<ItemView>> Equipment(DungeonConfig.Node node) =>
        from drop in node.equipmentId.Zip(node.maxEquipmentDrop)
        let info = Rewards.GetEquipmentRewardInfo(drop.First)
        where info != null
        orderby info.VisualId < 0
        select (Action<ItemView>)(view => view.ShowEquipmentItemViewIncludeRandom(drop.First, drop.Second, ConfigManager, Hero));
}
