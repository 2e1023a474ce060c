using Vitrail.Game.Tests.Lobby;

namespace Vitrail.Game.Tests.Collection;

public sealed class SubStatTests : RewardRun
{
    private readonly EquipmentCollectData sword;
    private readonly List<SubStatsData> raised = [];

    public SubStatTests()
    {
        Binder.BindShared(new Metrics());
        Binder.GetInstance<OnUpgradeSubStatSuccessSignal>().AddListener(raised.Add);
        sword = Hero.inventoryData.AddEquipment(new(EquipmentType.Weapon, Rarity.Legendary, 101));
    }

    private List<SubStatsData> Slots => Hero.inventoryData.GetAllSubStat(sword);
    private EquipmentCatalystCollectData Flux => Hero.inventoryData.GetEquipmentCatalystCollectData(new(EquipmentCatalystType.Atk, Rarity.Common));
    private int Cost => SubStatsUtils.GetUpgradeCost(sword.equipmentConfigId, Tables);

    [Fact]
    public void Draws_with_the_same_seed_are_the_same()
    {
        Assert.Equal(Draw(5), Draw(5));
        Assert.True(Enumerable.Range(1, 20).Select(Draw).Distinct().Count() > 5);

        string Draw(int seed)
        {
            foreach (var slot in Slots) slot.enhance = -1;
            SharedRandom.Seed(seed);
            SubStatsUtils.ValidSubStats(sword, Hero, Tables);
            return string.Join(" ", Slots.Select(slot => slot.statType));
        }
    }

    [Fact]
    public void Each_payment_raises_one_open_sub_stat_until_all_are_done()
    {
        SubStatsUtils.ValidSubStats(sword, Hero, Tables);
        Ascend();
        Assert.Empty(raised);

        Flux.Add(Cost * 1000, AddReason.GiftCode);
        for (var i = 0; i < 500 && EquipmentUtils.IsCanAscend(sword, Hero, Tables); i++) Ascend();
        var open = Slots.Take(4).ToArray();
        Assert.All(open, slot => Assert.Equal(SubStatsUtils.GetMaximumEnhanceLevel(sword, slot, Tables), slot.enhance));
        Assert.Equal(open.Sum(slot => slot.enhance), raised.Count);
        Assert.Equal(-1, Slots[4].enhance);
        Assert.True(Flux.Quantity <= Cost * (1000 - raised.Count));

        // Common pieces have nothing to raise.
        var plain = Hero.inventoryData.AddEquipment(new(EquipmentType.Ring, Rarity.Common, 602));
        Assert.False(EquipmentUtils.IsCanAscend(plain, Hero, Tables));
    }

    [Fact]
    public void The_list_shows_what_has_grown_and_the_button_what_it_costs()
    {
        SubStatsUtils.ValidSubStats(sword, Hero, Tables);
        Flux.Add(Cost, AddReason.GiftCode);
        var screen = CameraUtils.GetCamera(CameraGroup.UI_1);
        var list = TemplateUtils.InstantiateTemplate(screen, AssetPaths.SUB_STATS_CONTAINER)!.Get<SubStatsContainer>()!;
        var button = new AscendSubStatButtonLogic().InitButtonView(screen);
        list.Show(sword);
        button.Init(sword, Hero, EquipmentInfoContext.CharacterEquip);
        Assert.Contains("Ultimate", Texts()[4]);
        Step(0.3);

        Interface.Press(button.Owner);
        Step(0.1);
        var slot = Assert.Single(raised);
        Assert.StartsWith($"{LocalizationText.GetString($"STAT_{slot.statType}")} + ", Texts()[slot.rarity - Rarity.Uncommon]);
        Assert.Equal((Look.Shortage, 0), (button.Owner.FindNearest("lb_price")!.Get<Label>()!.Color, Flux.Quantity));
        button.Init(sword, Hero, EquipmentInfoContext.Info);
        Assert.False(button.Owner.Active);

        string[] Texts() => [.. list.Owner.GetAllInChildren<SubStatsItemView>().Select(row => string.Join(" ", row.Owner.GetAllInChildren<Label>().Select(label => label.Text)))];
    }

    private void Ascend() => Binder.GetInstance<UpgradeSubStatSignal>().Dispatch(sword);
}
