/*
 * Checks the rules behind equipment by calling the calculations, filters and text functions
 * directly, with commands used mainly to set the scene. Prices are mostly held to relations
 * between them, such as rising with the level, while texts, lists and set bonuses are compared
 * with exact results. Pieces come from Add and Wear, and the numbers from Tables, which two tests
 * alter in place before they read the outcome. ListView takes the place of the two lists on the
 * dismantling screen.
 */
using static Vitrail.Collection.EquipmentUtils;

namespace Vitrail.Game.Tests;

public sealed class EquipmentRuleTests : EquipmentRun
{
    [Fact]
    public void Each_level_costs_more_than_the_last_one_and_more_than_it_brings_back()
    {
        // The first price is the one for reaching level 1, while the sale prices start at level 0
        // and so number one more.
        var prices = Enumerable.Range(1, 10).Select(level => GetEnhancePrice(Id(Sabre), level, HeroId, Tables).Price).ToList();
        var sales = Enumerable.Range(0, 11).Select(level => GetSellPrice(Id(Sabre), level, HeroId, Tables)).ToList();
        // Equality with the sorted list without duplicates means that the prices rise strictly.
        Assert.Equal(prices.Distinct().Order(), prices);
        // Pairs the price of a level with the sale prices below and at that level. Each level must
        // add at least 100 to the sale, yet at least 100 less than it cost, so enhancing for
        // resale loses Blood.
        foreach (var (price, (plain, enhanced)) in prices.Zip(sales.Zip(sales.Skip(1))))
            Assert.InRange(enhanced - plain, 100, price - 100);
        Assert.All(prices.Concat(sales), price => Assert.Equal(0, price % 100));

        // A negative level asked for directly has no price at all, whereas a piece that carries
        // one is treated as level 0. In the same way 99 is cut to 10, the highest level of a
        // common piece.
        Assert.Equal(0, GetSellPrice(Id(Sabre), -1, HeroId, Tables));
        Assert.Equal(sales[10], GetSellPrice(Add(Sabre, level: 99), HeroId, Tables));
        Assert.Equal(sales[0], GetSellPrice(Add(Sabre, level: -3), HeroId, Tables));
    }

    [Theory]
    [InlineData(Rarity.Rare)]
    [InlineData(Rarity.Ultimate)]
    public void A_point_of_power_costs_about_the_same_in_every_slot(Rarity rarity)
    {
        var last = Tables.GetConfig<EquipmentUniversalConfig>().GetEquipmentMaxEnhanceInfo(rarity)!.MaxEnhance;
        var prices = new[] { Sabre, Helmet, ChestArmour, Greaves, Amulet, Ring, Wing }.ToDictionary(visual => visual, PriceOfPower);
        // The dearest slot must cost less than twice as much for a point of power as the cheapest.
        Assert.True(prices.Values.Max() < 2 * prices.Values.Min(), string.Join(' ', prices));

        int PriceOfPower(int visual)
        {
            // The piece is worn at level 0 before the power is read, so the difference comes from
            // its levels alone. Pieces of the earlier slots stay on. A slot whose levels added no
            // power would end in a division by zero.
            var piece = Wear(visual, rarity);
            var power = StatUtils.GetPower(Hero, Tables);
            piece.SetEnhanceLevel(last);
            var blood = Enumerable.Range(1, last).Sum(level => GetEnhancePrice(piece.equipmentConfigId, level, HeroId, Tables).Price);
            return blood / (StatUtils.GetPower(Hero, Tables) - power);
        }
    }

    /// <summary>Otherwise merging would pay or, worse, cost the player a rarer piece's worth.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void A_rarer_piece_sells_for_more_but_not_for_more_than_the_three_that_make_it(int hero)
    {
        foreach (var type in EquipmentTypes)
        {
            foreach (var look in Tables.GetConfig<EquipmentVisualConfig>().GetAllVisualIdForType(type))
            {
                var prices = Enum.GetValues<Rarity>()
                    .Order()
                    .Select(rarity => GetSellPrice(new EquipmentConfigId(type, rarity, look), 0, new(hero, 1), Tables))
                    .ToList();
                // Compares each rarity with the next. At a low price of 1000 the next one may cost
                // more than 1000 and up to 3000, which is what the three pieces for a merge would
                // bring.
                foreach (var (low, high) in prices.Zip(prices.Skip(1)))
                    Assert.True(low < high && high <= 3 * low, $"{type} {look}: {string.Join(' ', prices)}");
            }
        }
    }

    /// <summary>Saves from before refunds were recorded hold such pieces.</summary>
    [Fact]
    public void A_piece_without_a_record_keeps_its_price_through_a_merge()
    {
        // The level is set without paying, so no refund is recorded for it and the price has to
        // follow from the level.
        var piece = Add(Sabre, level: 10);
        _ = (Add(Sabre), Add(Sabre));
        var price = GetSellPrice(piece, HeroId, Tables);
        Assert.Equal(GetSellPrice(Id(Sabre), 10, HeroId, Tables), price);

        Binder.GetInstance<MergeEquipmentSignal>().Dispatch(new(_ => { }, true));

        var plain = new[] { Rarity.Common, Rarity.Uncommon }.Select(rarity => GetSellPrice(Id(Sabre, rarity), 0, HeroId, Tables)).ToList();
        // The merge exchanges the base price and keeps what enhancing had added. A piece worth 500
        // on a base of 200 becomes worth 750 on a base of 450.
        Assert.Equal((Rarity.Uncommon, price - plain[0] + plain[1]), (piece.equipmentConfigId.rarity, GetSellPrice(piece, HeroId, Tables)));
    }

    /// <summary>
    /// The cut goes towards zero, so -2.5 gives -2. As a float 0.53 lies slightly below its decimal
    /// value and must still show 53%, not 52.99%. MobDamageScale is shown as a plain number, so
    /// 0.05 is cut to 0.
    /// </summary>
    [Theory]
    [InlineData(0.25f, StatType.AtkScale, "25%")]
    [InlineData(0.12345f, StatType.AtkScale, "12.34%")]
    [InlineData(0.53f, StatType.AtkScale, "53%")]
    [InlineData(0.05f, StatType.MobDamageScale, "0")]
    [InlineData(-2.5f, StatType.Atk, "-2")]
    public void Stats_are_cut_not_rounded(float value, StatType type, string text) => Assert.Equal(text, ShowLbStatValue(value, type));

    [Fact]
    public void Lists_filter_by_tab_rarity_lock_and_wear()
    {
        var (main, sub, worn) = (Wear(Sabre), Wear(LongSword), Wear(Helmet));
        var (spare, rare, locked) = (Add(LongSword), Add(Helmet, Rarity.Rare), Add(Helmet, Rarity.Magic));
        Send<ChangeEquipmentLockStatusSignal>(locked);

        // The worn LongSword has the same style but is left out, which leaves the spare one.
        Assert.Equal([spare], Tab(EquipmentCategory.Weapon, CharacterEquipmentSubTabType.WeaponStyle2));
        Assert.Equal([rare], Tab(EquipmentCategory.Armor, CharacterEquipmentSubTabType.Helmet, EquipmentRarityFilter.Rare));
        // With checkLock the locked Magic Helmet disappears as well, although its rarity is not
        // filtered.
        Assert.Equal([rare], Tab(EquipmentCategory.Armor, CharacterEquipmentSubTabType.AllArmor, checkLock: true));
        // The rule for selling leaves out worn and locked pieces. Sorting by id makes the
        // comparison independent of the order in the list.
        Assert.Equal(
            [spare, rare],
            Listed(
                    new GetAllEquipmentCanSellRule(
                        Hero,
                        [EquipmentCombinedType.Weapon, EquipmentCombinedType.Armor],
                        [.. Enum.GetValues<Rarity>()]
                    )
                )
                .OrderBy(piece => piece.CollectId)
        );

        // The sub tab All outweighs the Weapon category: the list holds helmets too, and worn
        // pieces besides.
        var all = Tab(EquipmentCategory.Weapon, CharacterEquipmentSubTabType.All);
        // Worn pieces come first, then the others from the rarest down: Rare, Magic, Common.
        Assert.Equal(
            [main, sub, worn, rare, locked, spare],
            FilterEquipmentInventory(all, EquipmentCategory.All, Hero, ignoreEquipped: false, ignoreLock: false)
        );
        Assert.Equal([rare, spare], FilterEquipmentInventory(all, EquipmentCategory.All, Hero, ignoreEquipped: true, ignoreLock: true));

        List<ICollectData> Tab(
            EquipmentCategory tab,
            CharacterEquipmentSubTabType subTab,
            EquipmentRarityFilter rarity = default,
            bool checkLock = false
        ) => Listed(new GetEquipmentByCategoryRule(tab, subTab, rarity, checkLock, Hero, Tables, getAllEquipment: false));

        List<ICollectData> Listed(IGetCollectDataRule rule) => Inventory.GetListEquipment(new EquipmentCollectDataComparer(), rule);
    }

    [Fact]
    public void Quick_selection_takes_the_weakest_free_pieces_up_to_the_limit()
    {
        var (worn, locked, best) = (Wear(Helmet), Add(Sabre), Add(Sabre, Rarity.Rare));
        Send<ChangeEquipmentLockStatusSignal>(locked);
        var plain = Enumerable.Range(0, 20).Select(_ => Add(Sabre)).ToList();
        ListView left = new(),
            right = new();
        // The trash is created first because its SelectEquipment is handed to the candidates,
        // which pass each selected piece on to it.
        var trash = new TrashDissembleInventoryView(new(), right);
        var candidates = new RecycleSelectionDissembleInventoryView(trash.SelectEquipment, left, Hero, Tables);

        candidates.UpdateInventory(CharacterEquipmentSubTabType.All, EquipmentCategory.Weapon);
        // Twenty plain Sabres and the rare one make 21; the locked Sabre is missing. The weakest
        // come first, so the rare one is last.
        Assert.Equal((21, best), (left.Shown.Count, left.Shown[^1]));
        Assert.DoesNotContain(worn, left.Shown);

        candidates.SelectEquipment(best);
        // The piece chosen by hand counts towards the limit of 15, so fourteen plain ones are
        // added. Asking again must not go beyond that.
        candidates.QuickSelectEquipment();
        candidates.QuickSelectEquipment();
        Assert.Equal((15, 14, best), (right.Shown.Count, left.Marks.Count(), right.Shown[^1]));

        // Selecting a chosen piece again takes it out, and what remains must consist of plain
        // Sabres.
        candidates.SelectEquipment(best);
        Assert.Subset(plain.ToHashSet(), trash.AllEquipmentSelect.ToHashSet());

        // Changing the tab of the trash empties its selection too, not just what is shown.
        trash.UpdateInventory(CharacterEquipmentSubTabType.WeaponStyle1, EquipmentCategory.Weapon);
        Assert.Equal((0, 0), (right.Shown.Count, trash.AllEquipmentSelect.Count));
        // The check receives the piece and Tables but not the hero, who holds the locks. The
        // Common Sabre is refused, the Uncommon and the Rare one are accepted.
        Assert.Equal(
            [false, true, true],
            new[] { locked, Add(Sabre, Rarity.Uncommon), best }.Select(piece => IsCanDissemble(piece, Tables))
        );
    }

    [Fact]
    public void Set_bonuses_open_at_two_three_and_five_pieces()
    {
        var counts = new List<int>();
        // Wears the set one element at a time and counts the open bonuses after each. The fourth
        // piece opens nothing, hence the 2 that appears twice.
        foreach (var (_, visualId) in SetEquipmentUtils.GetElementSet(1, Tables))
        {
            Wear(visualId);
            counts.Add(SetEquipmentUtils.GetAllActiveStatOfSet(Hero, 1, Tables).Count);
        }
        Assert.Equal([0, 1, 2, 2, 3], counts);

        var lines = SetEquipmentUtils
            .GetStatOfMainCharacter(Hero, Tables)
            .ConvertAll(bonus => $"{SetEquipmentUtils.GetTitleFromStat(bonus, Hero, Tables)}|{SetEquipmentUtils.GetValueFromStat(bonus)}");
        // A bonus with a number has its value after the bar; one that is told in a sentence has
        // nothing there.
        Assert.Equal("Attack|+ 5%", lines[0]);
        Assert.Matches(@"^Every blow burns on for \d+% of your attack\|$", lines[2]);
    }

    [Fact]
    public void Skill_texts_show_values_and_the_gain_of_each_coming_level()
    {
        var skill = new EquipmentSkillVisualInfo(new(1, 1, 1, EquipmentType.Weapon));
        Assert.Equal("Crescent Cut", skill.SkillName(HeroId, Tables));
        Assert.Matches(@"^A cut like a rising moon: \d+% damage\.$", Markup.Strip(skill.SkillDesc(true, HeroId, Tables)));
        // A skill that is still locked keeps its description and gets the rarity that opens it
        // added at the end.
        Assert.EndsWith("(Opens at Common)", Markup.Strip(skill.SkillDesc(false, HeroId, Tables)));
        Assert.Equal("CHAR3_ACTIVE_SKILL2_STYLE3_DESC", GetSkillDescKey(new(2, 1, 3, EquipmentType.Weapon), 3, Tables));

        // Each level is compared with the one before. Damage goes from 0.1 to 0.15 at level 2,
        // which reads +5%; level 3 brings nothing new and gets no line; at level 4 the cooldown
        // value goes from 0.1 to 0.3, which reads −0.2 s.
        GetEquipmentGenerationConfig(HeroId, Tables).activeSkills = new()
        {
            ["1"] = new(1, 1, 1, 0.1, 0, 0, 0, 0, ""),
            ["2"] = new(1, 2, 1, 0.15, 0, 0, 0.1, 0, ""),
            ["3"] = new(1, 3, 1, 0.15, 0, 0, 0.1, 0, ""),
            ["4"] = new(1, 4, 1, 0.15, 0, 0, 0.3, 0, ""),
        };
        Assert.Equal(
            $"Lv.2: Damage +5% (Opens at {ShowLbRarity(Rarity.Uncommon)})\nLv.4: Cooldown −0.2\u00a0s (Opens at {ShowLbRarity(Rarity.Rare)})",
            Markup.Strip(skill.GetSkillLevelUpDesc(true, HeroId, Tables))
        );
    }

    [Fact]
    public void Every_skill_of_every_piece_has_complete_texts()
    {
        // Crosses the five heroes with every row of their equipment table and every skill of that
        // piece. The query is lazy and runs inside the assertion below.
        var skills =
            from groupId in Enumerable.Range(1, 5)
            let hero = UserDataUtils.CreateCharacter(groupId, 1, Tables)
            from row in GetEquipmentGenerationConfig(hero.CharacterId(), Tables).equipments.Values
            from skill in GetEquipmentSkillInfo(new(new(row.EquipmentType, Rarity.Common, row.VisualId), 1), hero, Tables)
            select (Id: hero.CharacterId(), View: new EquipmentSkillVisualInfo(skill));
        // Braces betray a value that was not filled in, and an underscore a text key shown in
        // place of its text. Markup is stripped first so that its own signs do not count.
        Assert.All(
            skills,
            skill =>
                Assert.DoesNotMatch(
                    @"[{}_\[\]]",
                    Markup.Strip(
                        skill.View.SkillName(skill.Id, Tables)
                            + skill.View.SkillType(skill.Id, Tables)
                            + skill.View.SkillDesc(true, skill.Id, Tables)
                            + skill.View.GetSkillLevelUpDesc(true, skill.Id, Tables)
                    )
                )
        );
    }

    [Fact]
    public void A_source_leads_to_its_screen_or_says_what_unlocks_it()
    {
        var opened = new List<string>();
        // Without the commands bound to these two signals, a click reaches the listeners below and
        // opens no real screen.
        GameContext.Latest.CommandBinder.Unbind<ShowShopResourceSignal>();
        GameContext.Latest.CommandBinder.Unbind<ShowNewBossModeTrialPopupSignal>();
        Binder.GetInstance<ShowShopResourceSignal>().AddListener(shop => opened.Add($"{shop.ShopTabType}"));
        Binder
            .GetInstance<ShowNewBossModeTrialPopupSignal>()
            .AddListener(_ => opened.Add($"trial {NewBossModeStaticDataManager.PickedTrial}"));
        var sources = GetLocationInfos(ItemType.EquipmentEssence, 3);
        Assert.Equal(
            ["Shop: Open", "Chapels: Still closed", "Caravan: Open"],
            sources.Select(place => $"{place.NameText}: {place.AvailableText(Hero, Tables)}")
        );
        // Clicks the open shop and the closed chapels. The first must open its tab, the second
        // must do nothing but say when it opens.
        sources[..2].ForEach(place => place.OnClick(Binder));
        Assert.Equal(["Essence"], opened);
        Assert.StartsWith("Opens at", Assert.Single(Told));

        // With the requirement gone, the same source object must lead on, so it has to check the
        // lock at each click. The trial is the 3 that the sources were asked for.
        Tables.GetConfig<FeatureUnlockConfig>().GetFeatureUnlockInfo(FeatureName.BossMode)!.dungeonRequire = "NULL";
        sources[1].OnClick(Binder);
        Assert.Equal(["Essence", "trial 3"], opened);
    }

    [Theory]
    [InlineData(701, StatType.AetherGainUpScale)]
    [InlineData(702, StatType.BossDamageScale)]
    [InlineData(703, StatType.DamageReductionScale)]
    [InlineData(704, StatType.DamageUpScale)]
    [InlineData(705, StatType.HpScale)]
    public void The_heros_stats_show_what_his_wings_add(int wings, StatType type)
    {
        // Health is read before the wings are put on, as the base for the 8%.
        var health = StatUtils.GetFinalHp(Hero, Tables);
        Wear(wings, Rarity.Rare);

        var bonus = Assert.Single(StatUtils.GetBonusStatFromPassiveSkill(Hero, Tables));

        Assert.Equal((type, 0.08f), (bonus.Key, bonus.Value));
        // Wings of the other four kinds must leave health as it was, so their bonus does not leak
        // into it.
        Assert.Equal(type == StatType.HpScale ? health * 1.08f : health, StatUtils.GetFinalHp(Hero, Tables), 0.1f);
    }

    [Fact]
    public void The_achievements_are_a_source_of_exactly_what_they_pay()
    {
        var paid = Tables.GetConfig<AchievementConfig>().ListAllAchievements().Select(item => item.RewardType).ToHashSet();
        // The comparison works both ways: a type that is paid must list the achievements as a
        // source, and one that is not paid must not.
        foreach (var type in (ItemType[])[ItemType.Blood, ItemType.Nectar, ItemType.Oculus])
            Assert.Equal(paid.Contains(type), GetLocationInfos(type, 1).Exists(source => source is QuestLocationInfo));
    }

    [Fact]
    public void Potions_and_amulets_say_how_much_health_they_give()
    {
        var amulet = GetEquipmentSkillInfo(Add(502, Rarity.Magic), Hero, Tables)[0];
        Assert.Contains("with 56% of your health", Markup.Strip(GetSkillDesc(amulet, isUnlock: true, HeroId, Tables)));
        // Single throws unless exactly one word ends in a percent sign, so a text with no share or
        // with two of them fails as well.
        Assert.Equal(
            ["25%", "40%", "60%"],
            Enumerable
                .Range(1, 3)
                .Select(id => new PotionRewardLogic(new(PotionType.Health, id), 1).Desc(HeroId, Tables))
                .Select(text => text.Split(' ').Single(word => word.EndsWith('%')))
        );
    }

    [Fact]
    public void A_material_row_shows_held_and_needed_amounts()
    {
        var piece = Add(Wing, level: 10);
        // The evolution asks for 5 essence and 3 fragments. With 4 fragments and no essence the
        // row reads 0/5 and 4/3, which shows that held amounts are not cut to the need.
        Grant(AddReason.Developer, new EquipmentFragmentRewardLogic(new(EquipmentType.Wing, Rarity.Rare), 4));
        var row = SceneObject.Create("row");
        var views = Enumerable
            .Range(0, 3)
            .Select(_ => TemplateUtils.InstantiateTemplate(row, AssetPaths.ITEM_VIEW)!.Get<ItemView>()!)
            .ToList();
        // Two materials meet three views. As hideEmpty is false, the third stays visible with a
        // picture but without a number. The null-forgiving mark relies on level 10, where an
        // evolution is due.
        ShowMaterials(piece, views, GetDueEvolveInfo(piece, Tables)!.GetMaterials(), Hero, Tables, hideEmpty: false);
        Assert.Equal(["0/5", "4/3", ""], views.Select(view => Markup.Strip(view.lb_quantity.Text)));
        Assert.All(views, view => Assert.True(view.sp_icon.HasPicture));
    }

    /// <summary>
    /// Keeps the list it was last given instead of drawing it, so that a test can read what the
    /// screen would show.
    /// </summary>
    private sealed class ListView : IDissembleListView
    {
        public IReadOnlyList<ICollectData> Shown { get; private set; } = [];
        public DissembleEquipmentContainer Marks { get; } = new();

        public void Show(IReadOnlyList<ICollectData> pieces) => Shown = pieces;

        public void Mark(EquipmentCollectData piece) => Marks.SetActiveSelect(piece, true);

        public void ClearMarks() => Marks.Clear();
    }
}
