/*
 * Checks rewards from table entry to hero: how they are parsed, merged, drawn, granted, listed in
 * windows and described in tooltips. Grants without a window go through the inherited Grant and
 * are judged by the change in the hero's stock. Window tests dispatch a signal, step time until
 * the popup is up, then read its amounts or operate it by button, key or Back. Since many checks
 * compare before and after, balances are read immediately ahead of the action that changes them.
 */
namespace Vitrail.Game.Tests;

public sealed class RewardTests : RewardRun
{
    /// <summary>
    /// Ids as the tables use them. The tooltip test adds 10,000 to RareRing to reach the fragment
    /// entry for it.
    /// </summary>
    private const int RareRing = 4026,
        RareWeapon = 4021,
        AnyEssence = 30_014,
        FirstPack = 101;

    private InventoryData Bag => Hero.inventoryData;
    private PackItemProductInfo AnyPack => (PackItemProductInfo)Tables.GetConfig<ShopResourceConfig>().GetItem(FirstPack)!;

    [Fact]
    public void Every_reward_type_is_granted_and_can_be_shown()
    {
        // Each row below holds a reward, the gain it must cause and a way to count the stock. A
        // ring fragment is counted under Amulet because both types share one stock.
        var (essence, catalyst) = (
            new EquipmentEssenceId(EquipmentEssenceType.Hp, Rarity.Rare),
            new EquipmentCatalystId(EquipmentCatalystType.Def, Rarity.Magic)
        );
        var potion = new PotionConfigId(PotionType.Health, 2);
        // Takes the lowest costume id up to 100 that exists and suits this hero. First throws if
        // there is none, so the test cannot go on without a costume.
        var costume = Enumerable
            .Range(1, 100)
            .Select(Tables.GetConfig<CostumeConfig>().GetVisual)
            .First(visual => visual?.IsAvailable(HeroId) == true)!;
        (AbsRewardLogic Reward, int Gain, Func<long> Count)[] kinds =
        [
            (new BloodRewardLogic(7), 7, () => Hero.GetBlood()),
            (new BloodBonusAdsRewardLogic(7), 7, () => Hero.GetBlood()),
            (new SoulRewardLogic(7), 7, () => Hero.GetSoul()),
            (new NectarRewardLogic(7), 7, () => Hero.GetNectar()),
            (new AeonOculusRewardLogic(7), 7, () => Hero.GetOculus()),
            (new ArenaCoinRewardLogic(7), 7, () => Hero.GetArenaCoin()),
            (new GoldenCardRewardLogic(7), 7, () => Hero.GetGoldenCard()),
            (new VantleTicketRewardLogic(7), 7, () => Hero.GetVantleToken()),
            (new WingTokenRewardLogic(7), 7, () => Hero.GetWingToken()),
            (new StaminaKeyRewardLogic(7), 7, () => (long)Hero.StaminaKeyData.CurrentKeyNow()),
            (new ExpRewardLogic(7), 1, () => (long)MathF.Ceiling(Hero.level)),
            (new EquipmentEssenceRewardLogic(essence, 7), 7, () => Bag.GetEquipmentEssenceCollectData(essence).Quantity),
            (new EquipmentCatalystRewardLogic(catalyst, 7), 7, () => Bag.GetEquipmentCatalystCollectData(catalyst).Quantity),
            (
                new EquipmentFragmentRewardLogic(new(EquipmentType.Ring, Rarity.Rare), 7),
                7,
                () => Bag.GetCountEquipmentFragmentCollectDataWithType(EquipmentType.Amulet)
            ),
            (
                new NewEquipmentFragmentRewardLogic(EquipmentType.Weapon, 7),
                7,
                () => Bag.GetCountEquipmentFragmentCollectDataWithType(EquipmentType.Weapon)
            ),
            (new PotionRewardLogic(potion, 7), 7, () => Hero.potionData.GetPotion(potion)),
            (new EquipmentRewardLogic(new(EquipmentType.Weapon, Rarity.Rare, 102)), 1, () => Bag.GetAllEquipmentCollectDatas().Count),
            (new PetRewardLogic(new(204, Rarity.Magic, 1)), 1, () => Bag.GetAllPetCollectData().Count),
            (new CostumeRewardLogic(new(costume.GetCostumeType(HeroId), costume.ID), Tables), 1, () => Bag.GetAllCostume().Count),
            (new CharacterRewardLogic(Character.Morvak), 1, () => Player.GetUnlockedCharacters().Count),
            (
                new ObscureRewardLogic(Rarity.Rare, EquipmentType.Ring),
                1,
                () =>
                    Bag.GetAllEquipmentCollectDatas()
                        .Count(piece => piece.equipmentConfigId is { equipmentType: EquipmentType.Ring, rarity: Rarity.Rare })
            ),
            (new RandomEssenceRewardLogic(Rarity.Common, 7), 7, () => Bag.equipmentEssenceCollectDatas.Values.Sum(stack => stack.Quantity)),
            (
                new RandomCatalystRewardLogic(Rarity.Common, 7),
                7,
                () => Bag.equipmentCatalystCollectDatas.Values.Sum(stack => stack.Quantity)
            ),
            (
                new RandomEquipmentFragmentRewardLogic(Rarity.Rare, 7),
                7,
                () => Bag.equipmentFragmentCollectDatas.Values.Sum(stack => stack.Quantity)
            ),
            // Others count these.
            (new ArenaTagRewardLogic(7), 0, Everything),
            (new BossEntryKeyRewardLogic(7), 0, Everything),
            (new BloodTowerKeyRewardLogic(7), 0, Everything),
            (new RecurringTokenEventRewardLogic(7, "spring", ""), 0, Everything),
            (new RecurringSpinTicketRewardLogic(7, "spring", ""), 0, Everything),
            (new RecurringChallengePointRewardLogic(7, "spring", ""), 0, Everything),
            (new PackRewardLogic(AnyPack), 0, Everything),
        ];

        foreach (var (reward, gain, count) in kinds)
        {
            // Read anew for each row, because earlier rows leave their items behind; random
            // rewards, for instance, are summed over stacks that are already partly filled. For
            // experience the level is rounded up, so a gain of 1 means it has passed the previous
            // whole number.
            var before = count();
            var granted = Assert.Single(Grant(AddReason.GiftCode, reward));
            Assert.True(gain == count() - before, $"{reward.GetType().Name}: {before} became {count()}");

            // The granted reward is asked, not the one handed in, since a random reward has become
            // a concrete item by now.
            var (icon, name) = (granted.IconName(HeroId, Tables), granted.NameText(HeroId, Tables));
            // Recurring event rewards are left out of the picture check. For the others a missing
            // atlas gives null, which fails just like a missing icon.
            if (granted is not RecurringRewardLogic)
                Assert.True(
                    Atlas.Find(granted.AtlasName())?.Contains(icon),
                    $"{reward.GetType().Name}: no picture \"{icon}\" in {granted.AtlasName()}"
                );
            // A name has to be filled in and free of underscores, which would look like a key and
            // not like words for a player.
            Assert.True(name != "" && !name.Contains('_'), $"{reward.GetType().Name} is called \"{name}\"");
        }
        Assert.True(IsSaved());
        Assert.Empty(Problems);

        // Stands in as the count for rewards the hero does not store: a gain of 0 means that the
        // hero's written data has the same length before and after.
        long Everything() => Json.Write(Hero).Length;
    }

    /// <summary>
    /// The exact totals 112.5, 4.5, 1.5 and 6.5 are expected as 112, 5, 1 and 6. Neither rounding
    /// every total down nor rounding every half up satisfies all these rows, so a change to the
    /// arithmetic or its number types can show here.
    /// </summary>
    [Theory]
    [InlineData(12.5, 100, 112)]
    [InlineData(50, 3, 5)]
    [InlineData(50, 1, 1)]
    [InlineData(30, 5, 6)]
    [InlineData(0, 100, 100)]
    public void Equipment_bonuses_increase_rewards(double percent, int amount, int expected)
    {
        // Replaces the sub stat table by a single entry whose base value is the percentage under
        // test. This comes before the ring gets its sub stat, so that the bonus is worked out from
        // this value.
        Tables.OverrideConfig(
            Json.Write(
                new
                {
                    upgradeInfos = new Dictionary<string, object>
                    {
                        ["1"] = new
                        {
                            stat = "BloodShardBonus",
                            baseValue = percent,
                            maxEnhance = "1;1;1;1;1",
                        },
                    },
                }
            ),
            "SubStatsConfig"
        );
        var ring = Bag.AddEquipment(new(EquipmentType.Ring, Rarity.Uncommon, 602));
        // The ring's own sub stats are replaced, which leaves the blood bonus as the only one it
        // carries.
        Bag.ReplaceSubStats(ring, [new(Rarity.Uncommon) { statType = StatType.BloodShardBonus, enhance = 1 }]);
        Hero.pvePresetData.EquipEquipment(ring);
        var (blood, soul) = (Hero.GetBlood(), Hero.GetSoul());

        // Soul gets the same amount in the same grant and must arrive unchanged, which shows that
        // the bonus is tied to blood.
        Grant(AddReason.DailyLogin, new BloodRewardLogic(amount), new SoulRewardLogic(amount));
        Assert.Equal((expected, amount), (Hero.GetBlood() - blood, Hero.GetSoul() - soul));
        // The reason decides whether the bonus applies. With 12.5 percent and 100, the daily login
        // adds 112 and this purchase the bare 100, so the total gain is 212.
        Grant(AddReason.BuyFirstPurchase, new BloodRewardLogic(amount));
        Assert.Equal(expected + amount, Hero.GetBlood() - blood);
    }

    [Fact]
    public void Keys_end_at_their_maximum()
    {
        // Both pairs end at the maximum of 10 set up in RewardRun: 8 and 5 would make 13, and 12
        // is above it before anything is given.
        foreach (var (held, given) in new[] { (8, 5), (12, 1) })
        {
            Hero.goldenCardData.SetCurrentKey(held);
            Grant(AddReason.GiftCode, new GoldenCardRewardLogic(given));
            Assert.Equal(10, Hero.GetGoldenCard());
        }
        var max = Tables.GetConfig<KeyConfig>().GetStaminaKeyConfig().Max;
        // The bonus of 50 would leave room for the 20 extra keys. The hero still ends at the
        // configured maximum, so granted keys do not make use of the bonus.
        Hero.StaminaKeyData.AddBonusKeyMax(50);
        Grant(AddReason.GiftCode, new StaminaKeyRewardLogic(max + 20));
        Assert.Equal(max, Hero.StaminaKeyData.CurrentKeyNow());
    }

    [Fact]
    public void A_failing_reward_does_not_block_the_others()
    {
        var soul = Hero.GetSoul();
        List<string> order = [];
        // The equipment reward has no id and fails when granted. It stands first, so the soul
        // arrives only if the failure is contained to its own reward.
        Binder
            .GetInstance<AddRewardFromItemInfoSignal>()
            .Dispatch(
                new AddRewardParameter(
                    [new EquipmentRewardLogic(null!), new SoulRewardLogic(5)],
                    () => order.Add("finish"),
                    false,
                    AddReason.GiftCode
                ).ListenRewardAfterGenerate(granted => order.Add(string.Join(", ", granted.Select(reward => reward.GetType().Name))))
            );

        Assert.Equal(soul + 5, Hero.GetSoul());
        // Without a window the finish callback runs first and the list of granted rewards follows.
        // The failed reward is absent from that list and leaves one entry in the log.
        Assert.Equal(["finish", nameof(SoulRewardLogic)], order);
        Assert.Single(Problems);
    }

    [Fact]
    public void One_window_shows_all_rewards_with_equal_ones_added_up()
    {
        List<string> order = [];
        AddRewardParameter parameter = new(
            [new SoulRewardLogic(1000), new GoldenCardRewardLogic(2), new SoulRewardLogic(234)],
            () => order.Add("finish"),
            true,
            AddReason.GiftCode
        );
        // The listener gets the rewards before equal ones are added up, hence 1000 here while the
        // window shows 1000 + 234 as 1,234.
        parameter.ListenRewardAfterGenerate(granted => order.Add($"granted {granted[0].Quantity()}"));
        Binder.GetInstance<AddRewardFromItemInfoSignal>().Dispatch(parameter);
        Step(2);
        Assert.Equal(["2", "1,234"], AmountsIn<RewardPopup>());
        Assert.True(Scenes.Find("BlackMaskPopup")!.ActiveInScene);
        // With a window, the order is the reverse of a silent grant: the rewards are reported at
        // once, while the finish callback waits for the window to be closed.
        Assert.Equal(["granted 1000"], order);
        Back();
        Assert.Equal(["granted 1000", "finish"], order);
        Assert.False(Scenes.FindFirst<RewardPopup>() is { IsActive: true } || Scenes.FindFirst<BlackMaskPopup>() is { IsActive: true });

        // What was drawn is listed as it was drawn, and the caller does not wait for the window to close.
        parameter = new(
            [.. Enumerable.Range(1, 20).Select(count => new SoulRewardLogic(count))],
            () => order.Add("never"),
            true,
            AddReason.GiftCode
        );
        // This show type opens the other popup, which keeps the 20 soul rewards apart and in order
        // instead of showing one sum of 210.
        Binder.GetInstance<AddRewardFromItemInfoSignal>().Dispatch(parameter.SetShowType(ShowRewardType.AllItem));
        Step(2);
        Assert.Equal(Enumerable.Range(1, 20).Select(count => $"{count}"), AmountsIn<AllRewardPopup>());
        Press("btnCancel");
        // The count stays at the two entries from the first window: the second request has no
        // listener for its rewards, and its finish callback must not run even after the close.
        Assert.Equal(2, order.Count);

        // The one window comes up over whichever screen asks for it, also after one further down.
        foreach (var group in (CameraGroup[])[CameraGroup.UI_2, CameraGroup.UI_4])
        {
            Binder.GetInstance<ShowRewardPopupSignal>().Dispatch(new(new SoulRewardLogic(1)) { cameraGroup = group });
            // A window left over from the previous group has to move to the layer of the new
            // group's camera, as it is not closed in between.
            Assert.Equal(CameraUtils.GetCamera(group).Layer, Scenes.FindFirst<RewardPopup>()!.Owner.Layer);
        }
    }

    [Fact]
    public void A_long_list_of_rewards_can_be_read_to_its_end_without_a_pointer()
    {
        // Sixty pieces make the list longer than its view, so its end is reached only by
        // scrolling.
        var pieces = Enumerable
            .Range(0, 60)
            .Select(_ => (AbsRewardLogic)new EquipmentRewardLogic(new(EquipmentType.Ring, Rarity.Rare, 602)));
        Binder.GetInstance<ShowMultiRewardReceiveSignal>().Dispatch(new([.. pieces]));
        Step(2);
        var list = Scenes.FindFirst<ReceivedList>()!.Get<ScrollView>()!;
        // The first press shows the frame.
        Tap(Key.PadUp);
        Tap(Key.PadUp);
        // The key is held for five seconds instead of tapped, so the list has to keep moving while
        // it is down. The last item is then expected to be visible.
        Input.Feed(Key.PadDown, true);
        Step(5);
        Input.Feed(Key.PadDown, false);
        Assert.True(list.IsInView(Scenes.FindAll<RarityItemViewWrap>()[^1].Owner));
        // The window must also close from the far end of the list by a key alone.
        Tap(Key.PadSouth);
        Assert.Null(Scenes.FindFirst<RewardPopup>());
    }

    [Fact]
    public void The_second_half_of_a_double_click_closes_no_reward()
    {
        Binder.GetInstance<ShowMultiRewardReceiveSignal>().Dispatch(new([new SoulRewardLogic(1)]));
        // The first press comes 0.2 seconds after opening and is ignored; the second, a further
        // second later, closes the window. Press itself confirms that the button was hit both
        // times, so it is the window that holds back.
        foreach (var (seconds, isOpen) in (ReadOnlySpan<(double, bool)>)[(0.2, true), (1, false)])
        {
            Step(seconds);
            Press("btn_anywhere");
            Assert.Equal(isOpen, Scenes.FindFirst<RewardPopup>() != null);
        }
    }

    [Fact]
    public void A_window_that_is_closed_twice_finishes_once()
    {
        var finished = 0;
        Binder.GetInstance<ShowMultiRewardReceiveSignal>().Dispatch(new([new SoulRewardLogic(1)], () => finished++));
        Step(1);
        var window = Scenes.FindFirst<RewardPopup>()!;
        // The window is kept in a variable because it could no longer be looked up after the first
        // Hide. The second call must not run the callback again.
        window.Hide();
        window.Hide();
        Assert.Equal(1, finished);
    }

    [Fact]
    public void A_list_of_rewards_takes_up_another_and_both_are_finished()
    {
        List<string> closed = [];
        // The second request arrives while the first list is still open and is added to it. Each
        // has its own close callback, and a single Back has to run both in the order of the
        // requests.
        foreach (var count in (int[])[1, 2])
        {
            Binder
                .GetInstance<RecurringEventShowAllRewardSignal>()
                .Dispatch(new([new SoulRewardLogic(count)], CameraGroup.UI_4) { OnClose = () => closed.Add($"{count}") });
            Step(2);
        }
        Assert.Equal(["1", "2"], AmountsIn<AllRewardPopup>());
        Back();
        Assert.Null(Scenes.FindFirst<AllRewardPopup>());
        Assert.Equal(["1", "2"], closed);
    }

    /// <summary>
    /// Time passes after the press and again after the release, so each change is seen by a step of
    /// its own and two taps in a row stay separate.
    /// </summary>
    private void Tap(Key key)
    {
        Input.Feed(key, true);
        Step(0.1);
        Input.Feed(key, false);
        Step(0.1);
    }

    /// <summary>
    /// Reads the labels in the order of the window's children. The window must already be open,
    /// otherwise the lookup yields null and the test ends with an exception.
    /// </summary>
    private static IEnumerable<string> AmountsIn<T>()
        where T : AbsPopup => Scenes.FindFirst<T>()!.Owner.GetAllInChildren<ItemView>().Select(view => view.lb_quantity.Text);

    [Fact]
    public void What_is_shown_is_what_is_paid()
    {
        var rewards = Tables.GetConfig<RewardConfig>();
        // Tries the first 50,000 ids and keeps those known to at least one of the six reward
        // tables, so new table rows in this range are covered without a change here.
        var numbers = Enumerable
            .Range(1, 50_000)
            .Where(id =>
                rewards.GetObscureFragmentInfo(id) != null
                || rewards.GetEquipmentRewardInfo(id) != null
                || rewards.GetObscureEssenceInfo(id) != null
                || rewards.GetObscureCatalystInfo(id) != null
                || rewards.GetPetRewardInfo(id) != null
                || rewards.GetPotionRewardInfo(id) != null
            )
            .ToList();
        SharedRandom.Seed(42);
        // The number that follows seed 42 when nothing else has drawn. Inside the loop it reveals
        // whether finding or describing a reward has used the generator.
        var next = SharedRandom.Range(0, int.MaxValue);
        foreach (var id in numbers)
        {
            SharedRandom.Seed(42);
            var reward = RewardUtils.FindReward(id, 3, Tables)!;
            var look = LookOf(reward);
            // A second lookup of the same id has to look the same, so what is shown does not
            // depend on when it is asked for.
            Assert.Equal(look, LookOf(RewardUtils.FindReward(id, 3, Tables)!));
            Assert.True(next == SharedRandom.Range(0, int.MaxValue), $"{id} is drawn by looking at it");

            var paid = Assert.Single(Grant(AddReason.GiftCode, reward));
            // The look is taken again after payment to show that paying has not altered the
            // announced reward. Quantity and rarity must be those promised, even when the item
            // itself was drawn.
            Assert.Equal((look, reward.Quantity(), reward.Rarity()), (LookOf(reward), paid.Quantity(), paid.Rarity()));
            // A plain reward is handed over as the same object. A random one pays a different
            // object, whose name must be among the announced chances if its description lists
            // percentages.
            if (reward is not RandomRewardLogic)
                Assert.Same(reward, paid);
            else if (reward.Desc(HeroId, Tables) is var chances && chances.Contains('%'))
                Assert.Contains($"{paid.NameText(HeroId, Tables)}: ", chances);
        }
        Assert.Empty(Problems);

        // Each payment draws for itself, from everything that was announced.
        var essence = new RandomEssenceRewardLogic(Rarity.Common, 5);
        // The same reward object is paid 50 times and must yield three different items, so a draw
        // is not remembered in it.
        Assert.Equal(3, Enumerable.Range(0, 50).Select(_ => LookOf(Grant(AddReason.GiftCode, essence)[0])).Distinct().Count());
        // The shares are sevenths: 1, 3, 2 and 1 of 7 give 14.3, 42.9, 28.6 and 14.3. Each is
        // rounded by itself, which is why they add up to 100.1.
        Assert.Equal(
            "Weapon Shard: 14.3 %\nArmour Shard: 42.9 %\nJewel Shard: 28.6 %\nWing Shard: 14.3 %",
            new RandomEquipmentFragmentRewardLogic(Rarity.Rare, 1).Desc(HeroId, Tables)
        );

        // Joins picture, name, type and description into one text, so that a difference in any of
        // them shows up in a single comparison.
        string LookOf(AbsRewardLogic reward) =>
            string.Join(
                '|',
                reward.AtlasName(),
                reward.IconName(HeroId, Tables),
                reward.NameText(HeroId, Tables),
                reward.RewardType(),
                reward.Desc(HeroId, Tables)
            );
    }

    [Fact]
    public void Reward_lists_merge_equal_items()
    {
        // The numbers are quantities, not ids: "Potion 2" is potion 1 listed twice, and "Potion 1"
        // is potion 2. This method keeps the two packs apart.
        Assert.Equal(["Blood 5", "PackItem 1", "PackItem 1", "Soul 30", "Potion 1", "Potion 2"], Shown(RewardUtils.StackThenSoft(Mixed())));
        // Here the items keep the order of their first appearance, and the two equal packs become
        // one whose quantity remains 1.
        Assert.Equal(["Soul 30", "Blood 5", "Potion 2", "Potion 1", "PackItem 1"], Shown(RewardUtils.Merge(Mixed())));
        // Random rewards of different rarity must not be joined into one of 5. Their order is not
        // part of the check, so the quantities are sorted.
        AbsRewardLogic[] random = [new RandomCatalystRewardLogic(Rarity.Common, 2), new RandomCatalystRewardLogic(Rarity.Rare, 3)];
        Assert.Equal([2, 3], RewardUtils.Merge([.. random]).Select(reward => reward.Quantity()).Order());

        // Builds new objects on each call, so one merge cannot influence the input of the next.
        List<AbsRewardLogic> Mixed() =>
            [
                new SoulRewardLogic(10),
                new BloodRewardLogic(5),
                new SoulRewardLogic(20),
                Potion(1),
                Potion(2),
                Potion(1),
                new PackRewardLogic(AnyPack),
                new PackRewardLogic(AnyPack),
            ];
        static PotionRewardLogic Potion(int id) => new(new(PotionType.Health, id), 1);
        static IEnumerable<string> Shown(IEnumerable<AbsRewardLogic> rewards) =>
            rewards.Select(reward => $"{reward.GetRewardType()} {reward.Quantity()}");
    }

    /// <summary>
    /// For blood and arena coins the value is an amount and is multiplied, as in 50 times 3 giving
    /// 150. For essences and potions it is an id, and only the last number counts. ParseRewardLogic
    /// returns null for arena coins and for character 1, while character 3 gives a reward.
    /// </summary>
    [Fact]
    public void Tables_name_rewards_in_two_ways()
    {
        (AbsRewardLogic? Made, string? Expected)[] cases =
        [
            (RewardUtils.ParseToRewardInfo(ItemType.Blood, 50, 3, Tables), "BloodRewardLogic 150"),
            (RewardUtils.ParseToRewardInfo(ItemType.EquipmentEssence, 30_010, 2, Tables), "EquipmentEssenceRewardLogic 2"),
            (RewardUtils.ParseToRewardInfo(ItemType.ArenaCoin, 2, 2, Tables), "ArenaCoinRewardLogic 4"),
            (RewardUtils.ParseToRewardInfo(ItemType.Obscure, AnyEssence, 2, Tables), "RandomEssenceRewardLogic 2"),
            (RewardUtils.ParseToRewardInfo(ItemType.Potion, 40_001, 2, Tables), "PotionRewardLogic 2"),
            (RewardUtils.ParseRewardLogic(ItemType.ArenaCoin, 1, 4, Tables), null),
            (RewardUtils.ParseRewardLogic(ItemType.Character, 1, 1, Tables), null),
            (RewardUtils.ParseRewardLogic(ItemType.Character, 3, 1, Tables), "CharacterRewardLogic 1"),
            (RewardUtils.ParseRewardLogic(ItemType.Soul, 1, 4, Tables), "SoulRewardLogic 4"),
            (
                RewardUtils.ParseRewardLogicRecurringEvent(ItemType.RecurringEventToken, 1, 4, Tables, Hero, "spring", "leaf"),
                "RecurringTokenEventRewardLogic 4"
            ),
        ];
        Assert.Equal(
            cases.Select(each => each.Expected),
            cases.Select(each => each.Made == null ? null : $"{each.Made.GetType().Name} {each.Made.Quantity()}")
        );
    }

    [Fact]
    public void Tooltips_show_how_much_the_hero_has()
    {
        var (pressed, sprites) = (new SceneObject("pressed"), new ItemSprites(null, null, null, null));
        // Adds the difference to the present balance, so the hero ends with exactly 12,345
        // whatever the start was.
        Hero.AddSoul(12_345 - Hero.GetSoul(), AddReason.GiftCode);
        Bag.GetEquipmentFragmentCollectData(new(EquipmentType.Ring, Rarity.Common)).Add(3, AddReason.GiftCode);
        var potion = new PotionConfigId(PotionType.Health, 1);
        Hero.potionData.AddPotion(potion, 4);
        // Both entries are called "Jewel Shard", but only the second shows the stock of 3; the
        // first leaves the quantity blank.
        var (anyRing, thatRing) = (
            Tables.GetConfig<RewardConfig>().GetObscureFragmentInfo(10_000 + RareRing)!,
            Tables.GetConfig<RewardConfig>().GetObscureFragmentInfo(10_000 + 4602)!
        );
        ShowItemTooltipParameter[] tooltips =
        [
            new(pressed, new SoulRewardLogic(5), Hero, Tables, showQuantity: true),
            new(pressed, new SoulRewardLogic(5), Hero, Tables, showQuantity: false),
            new(pressed, sprites, new SoulRewardLogic(5), Hero, Tables),
            new(pressed, sprites, anyRing, Hero),
            new(pressed, sprites, thatRing, Hero),
            RewardUtils.GetTooltipParameter(RareWeapon, Tables, pressed),
            new(pressed, new PotionRewardLogic(potion, 5), Hero, Tables, showQuantity: true),
            new(pressed, new ExpRewardLogic(5), Hero, Tables, showQuantity: true),
        ];
        // The quantity is what the hero holds, so the potion shows 4 although the reward is for 5.
        // It stays blank when it is not asked for and for experience. Name and type come from
        // SimpleInfo where the tooltip has none of its own.
        Assert.Equal(
            [
                "Sapphire, Sapphire: 12,345",
                "Sapphire, Sapphire: ",
                "Sapphire, Currency: 12,345",
                "Jewel Shard, Shard: ",
                "Jewel Shard, Shard: 3",
                "Rare Weapon Card, Card: ",
                "Small Healing Potion, Small Healing Potion: 4",
                "Exp, Exp: ",
            ],
            tooltips.Select(each =>
                $"{each.name ?? each.SimpleInfo!.ItemName}, {each.type ?? each.SimpleInfo!.ItemType}: {each.quantityText}"
            )
        );
    }

    /// <summary>
    /// Compares the object that took the press with the intended button, so a press that lands
    /// elsewhere or nowhere fails the test.
    /// </summary>
    private static void Press(string button) => Assert.Equal(button, Interface.Press(Scenes.Find(button)!)?.Name);
}
