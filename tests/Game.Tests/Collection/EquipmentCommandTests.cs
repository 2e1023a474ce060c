/*
 * Sends single equipment commands through their signals and compares the exact outcome: Blood,
 * materials, worn pieces and the messages collected in Told. A test arranges pieces with Add, Wear
 * and Grant, dispatches, and then reads the hero again. Merging is dispatched with a flag that
 * separates a preview from the real thing, and auto-equip takes a proposal built beforehand, so
 * several tests check that the promise and the deed agree. xUnit creates a new instance for each
 * case, so the fields here carry nothing from one test to the next.
 */
using static Vitrail.Collection.EquipmentUtils;

namespace Vitrail.Game.Tests;

public sealed class EquipmentCommandTests : EquipmentRun
{
    private const int Robe = 302;

    private static readonly EquipmentEssenceId Essence = new(EquipmentEssenceType.Atk, Rarity.Common);

    private (int Essence, int Fragments) Materials =>
        (
            Inventory.GetEquipmentEssenceCollectData(Essence).Quantity,
            Inventory.GetCountEquipmentFragmentCollectDataWithType(EquipmentType.Weapon)
        );

    /// <summary>
    /// The main hand comes first and the second hand after it; an empty hand is null.
    /// </summary>
    private (EquipmentCollectData?, EquipmentCollectData?) Weapons => (GetMainWeapon(Hero), GetSubWeapon(Hero));

    [Fact]
    public void Enhancing_takes_the_price_and_stops_where_an_evolution_is_due()
    {
        var reports = new ReportedMetrics(Binder).Received;
        var piece = Wear(Sabre, Rarity.Uncommon, level: 9);
        // The price has to be read at level 9, because it is the price of the next level and
        // changes once the piece grows.
        var price = GetEnhancePrice(piece, HeroId, Tables).Price;
        Hero.AddBlood(price - 1, AddReason.Developer);
        Send<EnhanceEquipmentSignal>(piece);
        Assert.Equal((9, price - 1), (piece.enhanceLevel, Hero.GetBlood()));

        // The hero holds price - 1, so this brings him to price + 1,000,000. One paid level leaves
        // exactly 1,000,000, and the second attempt, at level 10, must not take any of it.
        Hero.AddBlood(1_000_001, AddReason.Developer);
        Send<EnhanceEquipmentSignal>(piece);
        Send<EnhanceEquipmentSignal>(piece);
        Assert.Equal((10, 1_000_000), (piece.enhanceLevel, Hero.GetBlood()));

        // The level is set directly to reach the last refusal, which has its own message: at 10 an
        // evolution is due, at the maximum nothing more can come.
        piece.SetEnhanceLevel(GetMaxEnhanceLevel(piece, Tables));
        Send<EnhanceEquipmentSignal>(piece);
        Assert.Equal(1_000_000, Hero.GetBlood());
        Assert.Equal(["sources of Blood", "It can’t get stronger. Evolve it", "It can’t grow any further"], Told);

        Run.Step();
        // Four attempts were made and one succeeded, so a second record would mean that a refusal
        // had been counted.
        Assert.Single(reports, "UPGRADE_AN_EQUIPMENT EquipmentType:Weapon Rarity:Uncommon UpgradeNumber:10");
        Assert.Single(reports, $"CONSUME_BLOOD Number:{price}");
        Assert.True(Hero.FindByKey("metric_equipment_upgrade_count_Weapon_Uncommon", out var count) && count.IntValue == 1);
    }

    [Fact]
    public void Evolving_takes_all_its_materials_once_and_selling_returns_them()
    {
        var piece = Add(Sabre, level: 10);
        Send<EvolveEquipmentSignal>(piece);
        Grant(AddReason.Developer, new EquipmentEssenceRewardLogic(Essence, 12));
        Send<EvolveEquipmentSignal>(piece);
        // Essence alone is not enough. The evolution must check all its materials before it takes
        // the first, or these 12 would shrink without a result.
        Assert.Equal((12, 0), Materials);

        Grant(AddReason.Developer, new EquipmentFragmentRewardLogic(new(EquipmentType.Weapon, Rarity.Rare), 7));
        // The first attempt takes 5 essence and 3 fragments, which leaves 7 and 4. The second
        // finds the piece already evolved at this level and must take nothing.
        Send<EvolveEquipmentSignal>(piece);
        Send<EvolveEquipmentSignal>(piece);
        Assert.Equal((1, (7, 4)), (piece.evolveCount, Materials));
        Assert.Equal(["sources of EquipmentEssence", "This piece can’t evolve right now"], Told);

        // Both signals that can show rewards add to one counter, so a total of 1 also rules out
        // that the same sale is announced through each of them.
        var windows = 0;
        Binder.GetInstance<ShowMultiRewardReceiveSignal>().AddListener(shown => windows += shown.Rewards.Count);
        Binder.GetInstance<RecurringEventShowAllRewardSignal>().AddListener(_ => windows++);
        Binder.GetInstance<SellEquipmentSignal>().Dispatch(new(piece, true, ShowReward: true));
        // The hero had no Blood before, so his Blood is the price alone. The materials are back at
        // 12 and 7, the amounts from before the evolution.
        Assert.Equal((GetSellPrice(piece, HeroId, Tables), (12, 7)), (Hero.GetBlood(), Materials));
        Assert.Equal(1, windows);
    }

    [Fact]
    public void Worn_bonuses_raise_the_dust_of_sales_and_merges_as_promised_but_no_materials()
    {
        const int amulet = 501;
        var (worn, merged) = (Wear(amulet, Rarity.Rare), Wear(Ring, Rarity.Rare));
        foreach (var piece in (EquipmentCollectData[])[worn, merged])
            Inventory.ReplaceSubStats(
                piece,
                [
                    new(Rarity.Uncommon) { statType = StatType.BloodShardBonus, enhance = 7 },
                    new(Rarity.Magic) { statType = StatType.EssenceScale, enhance = 5 },
                ]
            );
        const double oneBonus = 0.04;

        var sold = Add(Sabre, level: 10);
        // The evolution is entered by hand and not paid for, which is enough to make the sale hand
        // back essence.
        sold.evolveCount = 1;
        var (price, essence) = (
            GetSellPrice(sold, HeroId, Tables),
            GetSellRewards(sold, Hero, Tables).OfType<EquipmentEssenceRewardLogic>()
        );
        // Both sums must be taken before the piece is dismantled, since they are the promise that
        // the sale is held to.
        var (promised, returned) = (GetSellIncome(sold, Hero, Tables), essence.Sum(each => each.Quantity()));
        Assert.True(returned > 3);
        Binder.GetInstance<DissembleEquipmentSignal>().Dispatch([sold]);
        Assert.Equal((promised, returned), (Hero.GetBlood(), Materials.Essence));
        // Two worn pieces add 0.04 each, so the plain price is multiplied by 1.08. The essence was
        // compared without any factor, although the same pieces carry EssenceScale.
        Assert.Equal(price * (1 + 2 * oneBonus), promised, tolerance: 1);

        // The kept ring draws its bonuses anew before the refunds are paid.
        for (var i = 0; i < 2; i++)
            Add(Ring, Rarity.Rare, level: 9);
        var before = Hero.GetBlood();
        var results = new List<AbsRewardLogic>();
        Binder.GetInstance<MergeEquipmentSignal>().Dispatch(new(results.AddRange, ForceInvoke: false));
        // The last ring added is one of the two that will be used up, and both are alike, so its
        // refund counts twice. It must be read while the ring is still owned.
        var plain = 2 * GetRefund(Inventory.GetAllEquipmentCollectDatas()[^1], HeroId, Tables).blood;
        Binder.GetInstance<MergeEquipmentSignal>().Dispatch(new(_ => { }, ForceInvoke: true));
        Assert.Equal(results.OfType<BloodRewardLogic>().Single().Quantity(), Hero.GetBlood() - before);
        // The factor is 1.04 and not 1.08: the amulet still gives its bonus, while the ring that
        // was kept has lost the one it had.
        Assert.Equal(plain * (1 + oneBonus), Hero.GetBlood() - before, tolerance: 1);
    }

    [Fact]
    public void Merging_keeps_the_pieces_that_matter_most_and_refunds_the_others()
    {
        var (worn, spare) = (Wear(Sabre), Wear(Sabre, level: 1));
        // Together with the two worn ones this makes seven equal Sabres, enough for two merges.
        // Each keeps a worn Sabre and uses up two others: the three plain ones and the one at
        // level 2. The one at level 4 is left over.
        var (plain, enhanced) = (new[] { Add(Sabre), Add(Sabre), Add(Sabre) }, new[] { Add(Sabre, level: 4), Add(Sabre, level: 2) });
        enhanced[1].evolveCount = 1;
        // Two LongSwords are one short of a merge, and the Ultimate rings stay as they are
        // although there are three.
        List<EquipmentCollectData> untouched =
        [
            Add(LongSword),
            Add(LongSword),
            Add(Ring, Rarity.Ultimate),
            Add(Ring, Rarity.Ultimate),
            Add(Ring, Rarity.Ultimate),
        ];
        var (preview, power) = (new List<AbsRewardLogic>(), StatUtils.GetPower(Hero, Tables));
        var paidBack = GetRefund(enhanced[1], HeroId, Tables).blood;

        Binder.GetInstance<MergeEquipmentSignal>().Dispatch(new(preview.AddRange, false));
        Assert.Equal(
            [$"Blood {paidBack}", "EquipmentEssence 5", "EquipmentFragment 3", "Equipment 1", "Equipment 1"],
            preview.Select(reward => $"{reward.GetRewardType()} {reward.Quantity()}")
        );
        // The preview has named its rewards, yet all twelve pieces are still there and no Blood
        // has been paid.
        Assert.Equal((12, 0), (Inventory.equipmentCollectDatas.Count, Hero.GetBlood()));

        Binder.GetInstance<MergeEquipmentSignal>().Dispatch(new(_ => { }, true));
        Assert.Equal([worn, spare, enhanced[0], .. untouched], Inventory.GetAllEquipmentCollectDatas());
        Assert.Equal((Rarity.Uncommon, 0), (worn.equipmentConfigId.rarity, Inventory.GetSubStat(worn, Rarity.Uncommon)!.enhance));
        // The amounts are those of the preview, and both hands still hold the same objects, raised
        // in rarity and not replaced by new ones.
        Assert.Equal((paidBack, (5, 3), (worn, spare)), (Hero.GetBlood(), Materials, Weapons));
        Assert.True(StatUtils.GetPower(Hero, Tables) > power);
        Assert.DoesNotContain(plain[0], Inventory.GetAllEquipmentCollectDatas());
    }

    /// <summary>w: worn, L: locked, a digit: the level.</summary>
    [Theory]
    [InlineData("5 w0 L0", "", "")]
    [InlineData("L0 5 w0", "", "")]
    [InlineData("L0 5 0", "L0", "5 0")]
    [InlineData("L0 L0 0 0", "L0", "0 0")]
    [InlineData("L0 L0 L0 0", "", "")]
    [InlineData("7 0 3 0 0", "7", "0 0")]
    [InlineData("L0 L0 0 0 0 0", "L0 L0", "0 0 0 0")]
    [InlineData("L0 L0 L0 0 0 0", "L0", "0 0")]
    public void A_merge_never_uses_up_a_locked_piece(string owned, string kept, string usedUp)
    {
        // The key selector does the work: it runs once for each name, in order, and creates, wears
        // or locks the piece that becomes the key. The name is the value, so a merge can be
        // written back in the notation of the cases.
        var names = owned
            .Split(' ')
            .ToDictionary(name =>
            {
                var piece = Add(Helmet, level: name[^1] - '0');
                if (name[0] == 'w')
                    Send<EquipEquipmentSignal>(piece);
                if (name[0] == 'L')
                    Send<ChangeEquipmentLockStatusSignal>(piece);
                return piece;
            });

        // A merge needs two pieces to use up that are neither worn nor locked. In "5 w0 L0" just
        // the 5 is free, so nothing happens. In "L0 L0 L0 0 0 0" the three free ones suffice for
        // one merge, not for two.
        var merges = FindMerges(Hero, Tables);

        Assert.Equal(
            (kept, usedUp),
            (
                string.Join(' ', merges.Select(merge => names[merge.Kept])),
                string.Join(' ', merges.SelectMany(merge => merge.UsedUp).Select(piece => names[piece]))
            )
        );
    }

    [Fact]
    public void Weapons_fill_both_hands_and_auto_equip_wears_the_strongest()
    {
        var (first, second) = (Wear(Sabre, Rarity.Rare, level: 15), Wear(LongSword));
        Binder.GetInstance<SwapWeaponSignal>().Dispatch();
        Assert.Equal((second, first), Weapons);
        // With both hands full, a new weapon takes the main hand; the LongSword there comes off
        // and the Sabre in the second hand stays.
        var third = Wear(GreatSword);
        Assert.Equal((third, first), Weapons);

        var (best, _, newer) = (Add(Sabre, Rarity.Legendary), Wear(Helmet), Add(Helmet));
        // The listener is added before the dispatch, and shown starts at zeros, so a change that
        // was not announced fails the last comparison.
        var (powerBefore, shown) = (StatUtils.GetPower(Hero, Tables), (0, 0));
        Binder.GetInstance<ShowStatChangeToolTipPopupSignal>().AddListener(change => shown = (change.cpBefore, change.cpAfter));
        Binder.GetInstance<AutoEquipEquipmentSignal>().Dispatch(Proposal());
        Assert.Equal(((best, first), newer), (Weapons, GetEquippedEquipment(Hero, EquipmentType.Helmet)));
        Assert.Equal((powerBefore, StatUtils.GetPower(Hero, Tables)), shown);
    }

    [Fact]
    public void Auto_equip_promises_what_it_does()
    {
        var (weak, strong) = (Wear(Sabre), Wear(LongSword, Rarity.Rare));
        // The stronger weapon sits in the second hand, so the first proposal merely has to
        // exchange the two. The next one must then find nothing to do.
        Assert.Equal((weak, strong), Weapons);
        AssertPromise(isChange: true);
        Assert.Equal((strong, weak), Weapons);
        AssertPromise(isChange: false);

        // Two pieces of a set, a companion and a bonus for its attack.
        var set = SetEquipmentUtils.GetElementSet(SetEquipmentUtils.AllSetId(Character.Davoziv, Tables)[0], Tables);
        // Integer division leaves the hundreds of the id, so 302 gives 3. This picks the elements
        // of the set from two groups of looks.
        foreach (var element in set.Where(element => element.VisualId / 100 is 2 or 3))
            Add(element.VisualId, Rarity.Magic);
        var pet = Inventory.AddPet(new(201, Rarity.Common, 1));
        Hero.pvePresetData.EquipPet(pet);
        var bonus = Inventory.GetSubStat(Add(Ring, Rarity.Ultimate), Rarity.Uncommon)!;
        (bonus.statType, bonus.enhance) = (StatType.AeonAtkUp, 5);
        AssertPromise(isChange: true);

        void AssertPromise(bool isChange)
        {
            // Proposal and current stats are both taken before the dispatch. Afterwards StatAfter
            // must equal what is computed for the hero as he then stands, set, companion and bonus
            // included.
            var (proposal, before) = (Proposal(), StatUtils.GetFinalStats(Hero, Tables));
            Binder.GetInstance<AutoEquipEquipmentSignal>().Dispatch(proposal);
            Assert.Equal((before, StatUtils.GetFinalStats(Hero, Tables)), (proposal.StatBefore, proposal.StatAfter));
            Assert.Equal((isChange, isChange), (!proposal.ChangesNothing, before != proposal.StatAfter));
        }
    }

    [Fact]
    public void A_piece_that_is_gone_is_refused_although_another_has_its_id()
    {
        var (spare, gone) = (Add(Helmet), Add(Sabre, Rarity.Rare));
        // The proposal has to be made while the Sabre is still owned, so that it names a piece
        // which is gone when it is carried out.
        var proposal = Proposal();
        Send<RemoveEquipmentSignal>(gone);
        // The new LongSword receives the id that has just become free. A check by id would
        // therefore find a piece and act on the wrong one.
        Assert.Equal(gone.collectId, Wear(LongSword).collectId);
        // Enough Blood, so that enhancing is not refused for want of it before the missing piece
        // is noticed.
        Hero.AddBlood(1_000_000, AddReason.Developer);
        Action[] actions =
        [
            () => Send<EquipEquipmentSignal>(gone),
            () => Send<UnequipEquipmentSignal>(gone),
            () => Send<EnhanceEquipmentSignal>(gone),
            () => Send<EvolveEquipmentSignal>(gone),
            () => Send<UpgradeSubStatSignal>(gone),
            () => Send<ChangeEquipmentLockStatusSignal>(gone),
            () => Send<RemoveEquipmentSignal>(gone),
            () => Binder.GetInstance<SellEquipmentSignal>().Dispatch(new(gone, true, true)),
            () => Binder.GetInstance<SellAllEquipmentSignal>().Dispatch([spare, gone]),
            () => Binder.GetInstance<DissembleEquipmentSignal>().Dispatch([spare, gone]),
            () => Binder.GetInstance<AutoEquipEquipmentSignal>().Dispatch(proposal),
        ];
        // The whole hero is compared as text. The spare Helmet in the two lists must survive too,
        // so one missing piece refuses the complete list.
        var before = Json.Write(Hero);
        Array.ForEach(actions, action => action());
        Assert.Equal(before, Json.Write(Hero));
        Assert.Equal(actions.Select(_ => "You no longer have this piece"), Told);
    }

    [Fact]
    public void A_list_is_sold_completely_although_the_screen_clears_it_meanwhile()
    {
        List<EquipmentCollectData> selection = [Add(Sabre), Add(Sabre), Add(Sabre)];
        // The same piece stands in the list twice, yet three prices are expected and not four.
        selection.Add(selection[0]);
        var price = GetSellPrice(Id(Sabre), 0, HeroId, Tables);
        // Clearing the list during the sale is what a screen may do in answer to the signal; the
        // command must not lose the remaining pieces by it.
        Binder.GetInstance<OnSellEquipmentSignal>().AddListener(_ => selection.Clear());
        Binder.GetInstance<DissembleEquipmentSignal>().Dispatch(selection);
        Assert.Equal((0, 3 * price), (Inventory.equipmentCollectDatas.Count, Hero.GetBlood()));
        Assert.Empty(Told);
    }

    [Fact]
    public void Part_of_a_stack_is_sold_but_never_more_than_it_holds()
    {
        Grant(AddReason.Developer, new EquipmentEssenceRewardLogic(Essence, 5));
        var stack = new EquipmentEssenceItemLogic(Inventory.GetEquipmentEssenceCollectData(Essence), HeroId);
        // Of 5 units the first order sells 3. The second asks for 3 of the remaining 2 and is
        // refused with a message, and -1 is refused without one.
        foreach (var quantity in new[] { 3, 3, -1 })
            Binder.GetInstance<SellStorageItemSignal>().Dispatch(new(stack, quantity));
        Assert.Equal((2, 3 * stack.GetSellPrice(Tables)), (stack.GetQuantity(), Hero.GetBlood()));
        Assert.Equal(["Not enough Essence"], Told);
    }

    /// <summary>The added pieces are rarer than those that are worn.</summary>
    [Theory]
    [InlineData(new[] { Sabre }, new[] { LongSword }, "")]
    [InlineData(new[] { Sabre, LongSword }, new[] { GreatSword }, "")]
    [InlineData(new[] { Sabre, LongSword }, new[] { Sabre, Sabre }, "Straight Thrust, Mirror Parry")]
    [InlineData(new[] { Robe }, new[] { Robe + 1 }, "")]
    [InlineData(new[] { Sabre, Robe }, new[] { GreatSword, GreatSword, ChestArmour }, "Battle Heat")]
    public void Auto_equip_names_the_skills_that_go_without_successors(int[] worn, int[] added, string lost)
    {
        Array.ForEach(worn, piece => Wear(piece));
        Array.ForEach(added, piece => Add(piece, Rarity.Rare));

        // The proposal is read and not carried out. Two rare Sabres in place of a Sabre and a
        // LongSword drop the two skills named in that case.
        Assert.Equal(lost, string.Join(", ", Proposal().LostSkills));
    }

    [Fact]
    public void Only_the_first_spending_after_a_top_up_is_recorded()
    {
        var spend = Binder.GetInstance<ConsumeSoulSignal>();
        // This spending comes before the top-up and must not be recorded; of the two that follow
        // it, the second must not overwrite the first.
        spend.Dispatch(1, ConsumeReason.BuyShop);
        Player.metricData.RecognizeTopUpSoul();
        spend.Dispatch(1, ConsumeReason.BuyStaminaKey);
        spend.Dispatch(1, ConsumeReason.BuyShopCard);
        Assert.Equal("BuyStaminaKey", Player.metricData.ShowFirstActionAfterTopUpSoul());
    }

    /// <summary>
    /// Reflects the hero at the moment of the call, so a proposal goes stale once his pieces
    /// change.
    /// </summary>
    private AbsAutoEquipEquipmentToCharacterParameter Proposal() =>
        new(GetListEquipmentStrongerThanCurrentEquippedEquipment(Hero, Tables), Hero, Tables);
}
