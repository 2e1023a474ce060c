/*
 * Covers the extra stats of equipment: how they are drawn, raised for flux and shown. The
 * constructor gives the hero a legendary sword and records each successful raise in raised. Most
 * tests first fill the slots with ValidSubStats or by hand, then pay through Ascend and compare
 * slots, raises and remaining flux. Where exact prices or chances matter, WriteSmallTables must
 * run first, since cost and values are looked up in the tables on each call.
 */
namespace Vitrail.Game.Tests;

public sealed class SubStatTests : RewardRun
{
    private readonly EquipmentCollectData sword;
    private readonly List<SubStatsData> raised = [];

    public SubStatTests()
    {
        Binder.GetInstance<OnUpgradeSubStatSuccessSignal>().AddListener(raised.Add);
        sword = Hero.inventoryData.AddEquipment(new(EquipmentType.Weapon, Rarity.Legendary, 101));
    }

    /// <summary>
    /// Fetched anew on each read, and the tests write to the returned slots to change the sword.
    /// </summary>
    private List<SubStatsData> Slots => Hero.inventoryData.GetAllSubStat(sword);
    private EquipmentCatalystCollectData Flux =>
        Hero.inventoryData.GetEquipmentCatalystCollectData(new(EquipmentCatalystType.Atk, Rarity.Common));
    private int Cost => SubStatsUtils.GetUpgradeCost(sword.equipmentConfigId, Tables);

    [Fact]
    public void Draws_with_the_same_seed_are_the_same()
    {
        Assert.Equal(Draw(5), Draw(5));
        // Guards against a draw that ignores its seed, which would pass the line above.
        Assert.True(Enumerable.Range(1, 20).Select(Draw).Distinct().Count() > 5);

        string Draw(int seed)
        {
            // At -1 a slot counts as not open, so the call below draws for it again.
            foreach (var slot in Slots)
                slot.enhance = -1;
            SharedRandom.Seed(seed);
            SubStatsUtils.ValidSubStats(sword, Hero, Tables);
            return string.Join(" ", Slots.Select(slot => slot.statType));
        }
    }

    [Fact]
    public void Bonuses_for_companions_and_for_finds_can_be_drawn()
    {
        StatType[] expected =
        [
            StatType.AeonAtkUp,
            StatType.AeonAtkScale,
            StatType.EssenceScale,
            StatType.OculusScale,
            StatType.NectarScale,
            StatType.CoinScale,
        ];
        // Walks through each look of each slot at each rarity. Combinations without a pool add
        // nothing.
        var drawn =
            from slot in Enum.GetValues<EquipmentType>()
            from look in Tables.GetConfig<EquipmentVisualConfig>().GetAllVisualIdForType2(slot)
            from rarity in Enum.GetValues<Rarity>()
            from stat in Tables.GetConfig<SubStatsConfig>().FindStatPool(look, rarity)?.StatTypes ?? []
            select stat;
        Assert.Empty(expected.Except(drawn));
    }

    [Fact]
    public void Payments_raise_one_open_sub_stat_at_a_time_until_all_are_done()
    {
        SubStatsUtils.ValidSubStats(sword, Hero, Tables);
        // No flux has been added yet, so this attempt must not raise anything.
        Ascend();
        Assert.Empty(raised);

        Flux.Add(Cost * 1000, AddReason.GiftCode);
        // A payment may hit a slot that is already full, so the number needed varies; 500 keeps
        // the loop finite.
        for (var i = 0; i < 500 && EquipmentUtils.IsCanAscend(sword, Hero, Tables); i++)
            Ascend();
        // A legendary sword has four open slots. The fifth stays at -1 whatever is paid.
        var open = Slots.Take(4).ToArray();
        Assert.All(open, slot => Assert.Equal(SubStatsUtils.GetMaximumEnhanceLevel(sword, slot, Tables), slot.enhance));
        // Open slots start at 0 and each success adds one level, so the levels add up to the
        // number of reports.
        Assert.Equal(open.Sum(slot => slot.enhance), raised.Count);
        Assert.Equal(-1, Slots[4].enhance);
        // Payments without growth cost flux as well. With 40 raises and 10 misses, 950 prices are
        // left, which is below the 960 allowed.
        Assert.True(Flux.Quantity <= Cost * (1000 - raised.Count));

        // Common pieces have nothing to raise.
        var plain = Hero.inventoryData.AddEquipment(new(EquipmentType.Ring, Rarity.Common, 602));
        Assert.False(EquipmentUtils.IsCanAscend(plain, Hero, Tables));
    }

    [Fact]
    public void The_list_shows_what_has_grown_and_the_button_what_it_costs()
    {
        SubStatsUtils.ValidSubStats(sword, Hero, Tables);
        // Enough for exactly one ascension, so the price must show a shortage right after the
        // press.
        Flux.Add(Cost, AddReason.GiftCode);
        var list = ShowList();
        var button = new AscendSubStatButtonLogic().InitButtonView(CameraUtils.GetCamera(CameraGroup.UI_1));
        button.Init(sword, Hero, EquipmentInfoContext.CharacterEquip);
        Assert.Contains("Ultimate", TextsOf(list)[4]);
        Step(0.3);

        Interface.Press(button.Owner);
        Step(0.1);
        var slot = Assert.Single(raised);
        // Rows follow the rarities from Uncommon on, so the distance to it is the row: Rare is row
        // 2.
        Assert.StartsWith($"{LocalizationText.GetString($"STAT_{slot.statType}")} + ", TextsOf(list)[slot.rarity - Rarity.Uncommon]);
        Assert.Equal((Look.Shortage, 0), (button.Owner.FindNearest("lb_price")!.Get<Label>()!.Color, Flux.Quantity));
        button.Init(sword, Hero, EquipmentInfoContext.Info);
        Assert.False(button.Owner.Active);
    }

    /// <summary>Older pieces have bonuses that battles do not count.</summary>
    [Fact]
    public void A_faded_bonus_stays_on_its_piece_but_neither_grows_nor_promises()
    {
        // Drawing comes first, because the lines below replace the types of two slots that are
        // already open.
        SubStatsUtils.ValidSubStats(sword, Hero, Tables);
        (Slots[0].statType, Slots[0].enhance) = (StatType.BossDamageResistScale, 0);
        (Slots[1].statType, Slots[1].enhance) = (StatType.PvPResistScale, 4);
        var list = ShowList();

        Assert.All(TextsOf(list)[..2], text => Assert.Equal(LocalizationText.GetString("STAT_FADED"), text.Trim()));
        // Even the faded slot at level 0 does not count as open. The fifth is missing because the
        // sword's rarity has not opened it.
        Assert.Equal(Slots[2..4], SubStatsUtils.GetOpenSubStats(sword, Hero, Tables));
    }

    /// <summary>
    /// One string per row, made of its labels, so a test can address a row by its index.
    /// </summary>
    private static string[] TextsOf(SubStatsContainer list) =>
        [
            .. list
                .Owner.GetAllInChildren<SubStatsItemView>()
                .Select(row => string.Join(" ", row.Owner.GetAllInChildren<Label>().Select(label => label.Text))),
        ];

    private SubStatsContainer ShowList()
    {
        var screen = CameraUtils.GetCamera(CameraGroup.UI_1);
        var list = TemplateUtils.InstantiateTemplate(screen, AssetPaths.SUB_STATS_CONTAINER)!.Get<SubStatsContainer>()!;
        list.Show(sword);
        return list;
    }

    private void Ascend() => Binder.GetInstance<UpgradeSubStatSignal>().Dispatch(sword);

    /// <summary>Uncommon swords draw attack or health; a bonus begins at 2 and grows by a half.</summary>
    private void WriteSmallTables() =>
        Tables.OverrideConfig(
            """
            {
              "upgradeInfos": {
                "1": { "stat": "Atk", "baseValue": 2, "upValue": 0.5, "maxEnhance": "3;5;7;10;15" },
                "2": { "stat": "Hp", "baseValue": 2, "upValue": 0.5, "maxEnhance": "3;5;7;10;15" }
              },
              "statEquipments": { "1": { "equipmentId": 101, "rarity": "Uncommon", "poolStat": "Atk;Hp" }, "2": { "equipmentId": 101, "rarity": "Magic", "poolStat": "Def" } },
              "costInfos": {
                "1": { "equipmentType": "Weapon", "baseCosts": "1;1;1;1;1;1", "costs": "2;3;5;8;13" },
                "2": { "equipmentType": "Ring", "baseCosts": "1;1;1;1;1;1", "costs": "1;1;1;1;4" }
              }
            }
            """,
            nameof(SubStatsConfig)
        );

    [Fact]
    public void Bonuses_are_drawn_from_the_pool_of_their_rarity_and_grow_in_even_steps()
    {
        WriteSmallTables();
        var slot = new SubStatsData(Rarity.Uncommon);
        var drawn = Enumerable
            .Range(0, 1000)
            .Select(_ =>
            {
                SubStatsUtils.AddRandomSubStat(slot, 101, Tables);
                return slot.statType;
            })
            .CountBy(type => type)
            .ToDictionary();
        Assert.Equal(1000, drawn[StatType.Atk] + drawn[StatType.Hp]);
        // Two equal chances give about 500 with a spread of about 16, so 70 either way leaves
        // ample room.
        Assert.InRange(drawn[StatType.Atk], 430, 570);
        // Level 0 is worth nothing, level 1 gives the base of 2, and each further level adds 0.5:
        // 2 + 2 * 0.5 = 3 at level 3.
        Assert.Equal(
            [0, 2, 2.5f, 3],
            Enumerable
                .Range(0, 4)
                .Select(enhance =>
                    SubStatsUtils.GetSubStatValue(new(Rarity.Uncommon) { statType = StatType.Atk, enhance = enhance }, Tables, out _)
                )
        );
    }

    [Theory]
    [InlineData(EquipmentType.Weapon, Rarity.Uncommon, 2, EquipmentCatalystType.Atk)]
    [InlineData(EquipmentType.Weapon, Rarity.Legendary, 8, EquipmentCatalystType.Atk)]
    [InlineData(EquipmentType.Ring, Rarity.Ultimate, 4, EquipmentCatalystType.Hp)]
    [InlineData(EquipmentType.Pant, Rarity.Rare, -1, EquipmentCatalystType.Def)]
    public void Ascending_is_paid_by_slot_and_rarity(EquipmentType type, Rarity rarity, int cost, EquipmentCatalystType flux)
    {
        WriteSmallTables();
        var id = new EquipmentConfigId(type, rarity, 101);
        // The price list begins at Uncommon: 2 is its first entry for weapons, and Legendary takes
        // the fourth, 8. Pants have no row in the small table and get -1. The kind of flux follows
        // from the slot alone.
        Assert.Equal((cost, flux), (SubStatsUtils.GetUpgradeCost(id, Tables), SubStatsUtils.GetResourceUpgradeForSubStat(id).catalystType));
    }

    /// <summary>With one of four bonuses left to grow, four tries find it in 1 - (3/4)^4 = 68 % of the cases.</summary>
    [Fact]
    public void An_ascension_may_pick_only_sub_stats_at_their_maximum_and_says_so()
    {
        const int payments = 600;

        WriteSmallTables();
        var failures = 0;
        Binder
            .GetInstance<ShowTooltipPopupSignal>()
            .AddListener(toast => failures += toast.text == LocalizationText.GetString("ASCEND_WITHOUT_GROWTH") ? 1 : 0);
        // A legendary weapon costs 8 in the small tables, so this pays for all the attempts with
        // nothing left over.
        Flux.Add(8 * payments, AddReason.GiftCode);
        for (var i = 0; i < payments; i++)
        {
            // Each round starts from the same state: three slots at 10, the legendary maximum, and
            // only the third able to grow.
            foreach (var (index, slot) in Slots.Take(4).Index())
                (slot.statType, slot.enhance) = (StatType.Atk, index == 2 ? 0 : 10);
            Ascend();
        }
        // About 410 of 600 are expected, and the bounds allow 372 to 444.
        Assert.InRange(raised.Count, payments * 0.62, payments * 0.74);
        Assert.All(raised, slot => Assert.Equal(Rarity.Rare, slot.rarity));
        // Each payment ends in either a raise or the notice, and both cost the full price.
        Assert.Equal((payments, 0), (raised.Count + failures, Flux.Quantity));
    }
}
