/*
 * Feeds small JSON texts to the configuration tables of shops, offers, rewards, news and daily
 * deals and checks what their queries return. Each test loads a table with Load, which also runs
 * its mapping step, then asks it questions whose answers depend on sorting, defaults, duplicate
 * ids or unusable rows. Faulty input has two outcomes here: either an exception, or a message in
 * Problems while the remaining rows are kept. The exact content of Problems therefore matters as
 * much as the query results. The deal test at the end draws at random and needs a content run
 * around it.
 */
namespace Vitrail.Game.Tests;

public class ShopConfigTests : ConfigTest
{
    /// <summary>
    /// Matches the "character11" key in the enable maps below, so packs carrying that key are open
    /// to this hero.
    /// </summary>
    private static readonly CharacterId Davoziv = new(1, 1);

    [Fact]
    public void Card_packs_count_the_draws_of_rarities_that_wait_or_are_certain()
    {
        // The rows are deliberately out of id order, repeat a rarity and leave fields out, because
        // sorting, duplicates and defaults are what the assertions look at.
        var shop = Load<ShopCardConfig>(
            """
            {
              "packageInfos": {
                "a": { "id": 3, "packageCategory": "Weapon", "price": 10, "quantity": 10, "currency": "GoldenCard" },
                "b": { "id": 1, "packageCategory": "Weapon", "currency": "Free" }, "c": { "id": 2, "packageCategory": "Aeon", "currency": "Soul" }
              },
              "equipmentWeaponRate": { "a": { "rateType": 5, "equipmentType": "Weapon", "itemAvailable": " 101 ;; 103", "rateItem": "1;2" } },
              "drawCount": {
                "a": { "packageCategory": "Weapon", "rarity": "Rare", "guarantee": 10, "threshold": 0 },
                "b": { "packageCategory": "Weapon", "rarity": "Rare", "guarantee": 50 },
                "c": { "packageCategory": "Weapon", "rarity": "Magic", "threshold": 5 },
                "d": { "packageCategory": "Weapon", "rarity": "Common" },
                "e": { "packageCategory": "Wing", "rarity": "Ultimate", "guarantee": 99 }
              },
              "purchaseInfos": { "a": { "resource": "GoldenCard", "price": 30, "currency": "Soul" }, "b": { "resource": "GoldenCard", "price": 1, "currency": "Blood" } },
              "chest": { "a": { "itemType": "Soul", "weight": 1, "value": 2, "quantity": 3 }, "b": { "itemType": "Soul", "weight": 0 } }
            }
            """
        );

        // Sorted by id although the text lists 3 before 1; the Aeon package with id 2 is filtered
        // out.
        Assert.Equal([1, 3], shop.GetShopCardPackageInfos(ShopCardPackType.Weapon).Select(package => package.Id));
        // Rare has two rows but is listed once. Magic qualifies through its threshold alone,
        // Common has neither number, and the Ultimate row belongs to Wing.
        Assert.Equal([Rarity.Rare, Rarity.Magic], shop.GetRaritiesNeedCheckDrawCount(ShopCardPackType.Weapon));
        // The two Rare rows hold guarantees 10 and 50, so the higher and lower configuration must
        // pick different rows of the same rarity.
        Assert.Equal(
            (50, 10),
            (
                shop.GetHigherGuaranteeConfig(ShopCardPackType.Weapon).Element2,
                shop.GetLowerGuaranteeConfig(ShopCardPackType.Weapon).Element2
            )
        );
        (Rarity Rarity, int Guarantee, int Threshold)[] cases =
        [
            (Rarity.Rare, 10, 0),
            (Rarity.Magic, 0, 5),
            (Rarity.Common, 0, 0),
            (Rarity.Ultimate, -1, -1),
        ];
        // Rare answers 10, not 50, when rows repeat. A row without numbers gives 0, while a rarity
        // without a row in this pack gives -1, so callers can tell the two apart.
        foreach (var (rarity, guarantee, threshold) in cases)
            Assert.Equal(
                (guarantee, threshold),
                (
                    shop.GetGuaranteeEquipmentDraw(ShopCardPackType.Weapon, rarity),
                    shop.GetThresholdEquipmentDraw(ShopCardPackType.Weapon, rarity)
                )
            );

        // The list " 101 ;; 103" must lose its blanks and its empty part. Otherwise the rates
        // "1;2" would no longer line up with the ids.
        var slot = shop.GetEquipmentTypeRateConfigs(ShopCardPackType.Weapon)!.Single();
        Assert.Equal([(101, 1), (103, 2)], slot.VisualIds.Zip(slot.RateVisualID));
        // Two rows sell GoldenCard, for 30 Soul and for 1 Blood; the first one is the answer.
        Assert.Equal(30, shop.GetShopCardPurchaseInfo(ResourcesType.GoldenCard)?.Price);
        Assert.Null(shop.GetShopCardPurchaseInfo(ResourcesType.WingToken));
        // A pack type without a rate table yields null rather than an empty list, hence the
        // null-forgiving operator on the Weapon query above.
        Assert.Null(shop.GetEquipmentTypeRateConfigs(ShopCardPackType.Aeon));
        // The second chest row has weight 0 and is dropped, which is what lets Single succeed.
        Assert.Equal(
            (ItemType.Soul, 2, 3),
            shop.GetAllIPack()["chest"].Select(reward => (reward.ItemType, reward.Value, reward.Quantity)).Single()
        );
        // A table that holds no rewards still has its key, so the lookup returns an empty list
        // instead of throwing.
        Assert.Empty(shop.GetAllIPack()["drawCount"]);
        // An unknown rarity name such as "Rar" fails at load time and is not replaced by a
        // default.
        Assert.ThrowsAny<Exception>(() =>
            Load<ShopCardConfig>("""{ "drawCount": { "a": { "packageCategory": "Aeon", "rarity": "Rar" } } }""")
        );
    }

    [Fact]
    public void Packs_hold_the_products_that_exist_and_no_two_products_share_an_id()
    {
        // Pack 100 mixes a character, a non-number, an empty part, itself, a padded id and an
        // unknown id. The subscription with id 8 shares its number with a resource, which is
        // allowed here, unlike the clash at the end of this test.
        var store = Load<ShopResourceConfig>(
            """
            {
              "packItem": {
                "a": { "id": 100, "pack": "3;x;;100; 8;999", "sku": "three", "buyEnable": true, "enable": { "character11": true }, "icon": null },
                "b": { "id": 90, "pack": "8", "enable": { "character11": true } }
              },
              "baseCharacterItem": { "a": { "characterId": 3 } },
              "baseResouresItem": { "a": { "id": 8, "value": 500, "itemType": "Blood" } },
              "subscription": { "a": { "id": 8, "sku": "whole.id", "duration": 30 }, "b": { "id": 2 } }
            }
            """
        );

        // The order of the pack text is kept: 3 is the character with value 1, 100 is the pack
        // itself with value 0, and 8 resolves to the Blood resource, not to the subscription.
        Assert.Equal(
            [(3, ItemType.Character, 1), (100, ItemType.PackItem, 0), (8, ItemType.Blood, 500)],
            store.GetListItemInPack(100).Select(item => (item.Id, item.ItemType, item.Value))
        );
        // The unknown id 999 is reported, whereas "x" and the empty part are skipped without a
        // message.
        Assert.Equal(["Not found BaseItemProduct with id 999"], Problems);
        // Id 3 is a product but not a pack, so it contains nothing.
        Assert.Empty(store.GetListItemInPack(3));
        // Both packs are enabled for this hero; 90 is listed because its row lacks buyEnable.
        Assert.Equal([90], store.GetAllPackItemCantBuy(Davoziv).Select(pack => pack.Id));
        // Sorted by id. A subscription's sku is used as written and stays null when missing, while
        // a pack's sku gets a prefix.
        Assert.Equal([(2, null!), (8, "whole.id")], store.GetAllSubscriptionItemProducts().Select(product => (product.Id, product.Sku())));

        var pack = (PackItemProductInfo)store.GetItem(100)!;
        // "three" becomes "game.and.three", and a null icon is returned as an empty string.
        Assert.Equal(("game.and.three", ""), (pack.Sku(), pack.Icon(Davoziv)));
        // A pet and a resource with the same id share one lookup, so loading must fail rather than
        // let one hide the other.
        Assert.ThrowsAny<Exception>(() =>
            Load<ShopResourceConfig>("""{ "basePetItem": { "a": { "id": 8 } }, "baseResouresItem": { "a": { "id": 8 } } }""")
        );
    }

    /// <summary>
    /// The two lists follow different rules. With hero 3 unlocked, packs 12 ("2;3") and 13 ("4;3")
    /// leave the offer because 3 is their last hero, yet both remain character bundles since 2 or 4
    /// is still missing. With 2 and 3 unlocked, bundle 12 has nothing left to give and goes too,
    /// while 13 still holds hero 4.
    /// </summary>
    [Theory]
    [InlineData(new int[0], new[] { 10, 11, 12, 13 }, new[] { 12, 13 })]
    [InlineData(new[] { 2 }, new[] { 11, 12, 13 }, new[] { 12, 13 })]
    [InlineData(new[] { 3 }, new[] { 10, 11 }, new[] { 12, 13 })]
    [InlineData(new[] { 2, 3 }, new[] { 11 }, new[] { 13 })]
    public void Packs_of_heroes_are_offered_until_their_last_hero_is_there(int[] unlocked, int[] offered, int[] bundles)
    {
        var store = Load<ShopResourceConfig>(
            """
            {
              "packItem": {
                "a": { "id": 12, "pack": "2;3", "packType": "AllCharacter" }, "b": { "id": 13, "pack": "4;3", "packType": "AllCharacter" },
                "c": { "id": 11, "pack": "8", "packType": "Set" }, "d": { "id": 10, "pack": "2;8", "packType": "Character" }
              }
            }
            """
        );
        var player = new UserData { charactersUnlock = [.. unlocked] };

        // Results come back sorted by id, although the table lists 12, 13, 11, 10.
        Assert.Equal(offered, store.GetPackItem(player, new()).Select(pack => pack.Id));
        Assert.Equal(bundles, store.GetCharacterPacksFromConfig(player, new()).Select(pack => pack.Id));
        // Looking up a single pack must agree with the offer, not with the bundle list: with hero
        // 3 unlocked, pack 12 is a bundle but is not found here.
        Assert.Equal(offered.Contains(12), store.GetSpecificPackItem(player, new(), 12) != null);
    }

    /// <summary>
    /// Difficulty outranks map, and map outranks node. 4_4_Normal lies just before the first unlock
    /// at 4_5_Normal, so it has no sheet. 4_1_Hard comes after 5_1_Normal but before 4_2_Hard, and
    /// therefore still gets the second sheet.
    /// </summary>
    [Theory]
    [InlineData("4_4_Normal", null)]
    [InlineData("4_5_Normal", "first")]
    [InlineData("4_9_Normal", "first")]
    [InlineData("5_3_Normal", "second")]
    [InlineData("4_1_Hard", "second")]
    [InlineData("4_2_Hard", "third")]
    public void The_vendor_stock_follows_the_furthest_battle(string battle, string? sheet)
    {
        // Only the first sheet has product rows; the other two are named by unlock rows but do not
        // exist as tables.
        var vendor = Load<ShopVendorConfig>(
            """
            {
              "refreshInfo": { "a": { "soul": 1 }, "b": { "maxShopVenderRefresh": 3 } }, "freeTokenRefresh": { "a": { "cooldown": 60 } },
              "itemUnlockInfos": {
                "a": { "mapId": 4, "nodeId": 5, "difficulty": "Normal", "itemSheet": "first" }, "b": { "mapId": 5, "nodeId": 1, "difficulty": "Normal", "itemSheet": "second" },
                "c": { "mapId": 4, "nodeId": 2, "difficulty": "Hard", "itemSheet": "third" }
              },
              "first": { "a": { "productId": 1, "weight": 0 }, "b": { "productId": 2, "weight": 4, "price": 7, "currency": "Soul", "itemType": "Blood" } }
            }
            """
        );

        var id = new DungeonId(battle);
        Assert.Equal(sheet, vendor.GetShopVendorItemUnlockInfo(id)?.ItemSheet);
        // Product 1 has weight 0 and is left out, and a sheet without a table gives an empty list
        // instead of an error.
        Assert.Equal(sheet == "first" ? [2] : [], vendor.GetListShopVendorProductInfos(id).Select(product => product.ProductId));
        // The row with weight 0 cannot be looked up by its id either.
        Assert.Null(vendor.GetProductInfo(id, 1));
        // The last refresh row counts as a whole. Its missing fields take the defaults 999 and
        // 999,999; the soul price 1 from the first row is not merged in.
        Assert.Equal(
            (3, 999, 999_999, 60),
            (
                vendor.GetShopVendorRefreshInfo().MaxShopVendorRefresh,
                vendor.GetShopVendorRefreshInfo().Soul,
                vendor.GetShopVendorRefreshInfo().Cooldown,
                vendor.GetFreeTokenCoolDown()
            )
        );

        // The hero's stock keeps the row through saving.
        var kept = Json.Copy(new ShopVendorItemData { productInfo = vendor.GetListShopVendorProductInfos("first")[0] }).productInfo;
        // The row is read from keys such as "currency" and must come back from its own written
        // form with the same values, weight included.
        Assert.Equal(
            (2, 4, 7, ResourcesType.Soul, ItemType.Blood),
            (kept.ProductId, kept.Weight, kept.Price, kept.ResourcesType, kept.ItemType)
        );
    }

    [Fact]
    public void Bundles_are_found_through_their_groups()
    {
        // Bundle 3 belongs to two groups, group 5 names a missing bundle 88, and reward 13 points
        // to a missing bundle 99. These overlaps and gaps drive the assertions below.
        var offers = Load<PackConfig>(
            """
            {
              "info": { "a": { "bigId": 1, "mainId": 4 } }, "conditions": { "7": { "id": 7, "type": "AlwaysTrue" } },
              "packs": { "a": { "id": 2, "sku": "two", "buyType": "Money" }, "b": { "id": 1 }, "c": { "id": 3 } },
              "groups": {
                "a": { "groupId": 9, "category": "Soul", "packIds": "1;3" }, "b": { "groupId": 5, "category": "Soul", "packIds": "3;2;88" }, "c": { "groupId": 6, "category": "Offer", "packIds": "2" }
              },
              "rewards": {
                "a": { "id": 12, "bundleId": 3, "rewardType": "Soul", "value": [2.9, -1.5], "quantity": [1] }, "b": { "id": 11, "bundleId": 3, "rewardType": "Blood", "value": [1], "quantity": [4.9], "enableVfx": 1 },
                "c": { "id": 13, "bundleId": 99, "rewardType": "Blood", "value": [1], "quantity": [1] }
              }
            }
            """
        );

        // Groups are walked by ascending id: group 5 gives 3 and 2 and drops 88, then group 9 adds
        // 1, while its 3 is already there.
        Assert.Equal([3, 2, 1], offers.GetAllProductBundleBy(PackCategory.Soul).Select(bundle => bundle.Id));
        // Of the groups 5 and 9 that hold bundle 3, the one with the lower id is returned.
        Assert.Equal(5, offers.GetBundleGroupBy(offers.GetBundleProductBy(3)!)?.GroupId);
        // Bundle 2 lies in groups 5 and 6, bundle 3 in 5 and 9; the shared group 5 appears once.
        Assert.Equal(
            [5, 6, 9],
            offers.GetBundleGroupBy([offers.GetBundleProductBy(2)!, offers.GetBundleProductBy(3)!]).Select(group => group.GroupId)
        );
        var rewards = offers.GetAllRewardOfBundle(3);
        // Rewards are sorted by their id, the number 1 reads as true, and fractions are cut off:
        // 4.9 gives 4 and 2.9 gives 2.
        Assert.Equal(
            [(11, true, 1, 4), (12, false, 2, 1)],
            rewards.Select(reward => (reward.RewardId, reward.EnableVfx, reward.Reward.GetVale(0), reward.Reward.GetQuantity(0)))
        );
        // Cutting goes towards zero, so -1.5 becomes -1; rounding down would give -2.
        Assert.Equal(-1, rewards[1].Reward.GetVale(1));
        // An existing bundle without rewards is empty, but an unknown bundle throws even when a
        // reward row refers to it.
        Assert.Empty(offers.GetAllRewardOfBundle(1));
        Assert.ThrowsAny<Exception>(() => offers.GetAllRewardOfBundle(99));

        Assert.NotNull(offers.GetCondition(7));
        // Id -1 stands for having no condition and returns null quietly. The unknown id 8 also
        // returns null but leaves the one message checked below.
        Assert.Null(offers.GetCondition(-1));
        Assert.Null(offers.GetCondition(8));
        Assert.Equal(["Not found condition id 8"], Problems);
        Assert.Equal(
            ("game.and.two", ShopItemType.Money, 4),
            (offers.GetBundleProductBy(2)!.Sku, offers.GetBundleProductBy(2)!.ShopType, offers.ConfigVersion.MainId)
        );

        // Here an empty part between separators is an error, unlike in the card and pack lists,
        // which skip it.
        Assert.ThrowsAny<Exception>(() => Json.Read<BundleGroupInfo>("""{ "packIds": "3;;4" }""")!.PackIds);
        // A reward without quantities stops the load, and the last message ends with the reward's
        // id so that the row can be found.
        Assert.ThrowsAny<Exception>(() => Load<PackConfig>("""{ "rewards": { "a": { "id": 5, "rewardType": "Soul", "value": [1] } } }"""));
        Assert.EndsWith("\nmaxQuantityItem at: 5", Problems[^1]);
    }

    [Fact]
    public void Ad_free_packs_come_with_their_rewards()
    {
        var packs = Load<RemoveAdsPackConfig>(
            """
            {
              "packs": { "a": { "id": 2, "sku": "plain" }, "b": { "id": 1 } },
              "rewards": { "a": { "id": 1, "bundleId": 2, "rewardType": "Soul", "value": [3.9], "quantity": [2.0, 5.0] } }
            }
            """
        );

        // These packs keep the order of the table, and their sku gets no prefix.
        Assert.Equal([(2, "plain"), (1, null!)], packs.GetRemoveAdsPack().Select(pack => (pack.Id, pack.Sku())));
        // The first entry of each array counts, without its fraction: 3.9 gives 3, and of 2.0 and
        // 5.0 the quantity is 2.
        Assert.Equal(
            (ItemType.Soul, RewardType.Soul, 3, 2),
            packs.GetRewardInfoByPackId(2)!.Select(reward => (reward.ItemType, reward.RewardType, reward.Value, reward.Quantity)).Single()
        );
        // A known pack without rewards gives an empty list; an unknown pack gives null.
        Assert.Empty(packs.GetRewardInfoByPackId(1)!);
        Assert.Null(packs.GetRewardInfoByPackId(7));
    }

    [Fact]
    public void The_board_of_free_rewards_has_levels_and_tiers()
    {
        var board = Load<IAAConfig>(
            """
            {
              "freeRewards": { "a": { "step": 2, "intervalInSeconds": 60, "currency": "Ads" } },
              "rewardInfos": { "a": { "tierId": 2, "rewardId": 21, "weight": 3 }, "b": { "tierId": 1, "rewardId": 11, "weight": 5 }, "c": { "tierId": 2, "rewardId": 20 } },
              "rewardPools": { "a": { "level": 2 }, "b": { "level": 1, "tier2": 50, "tier4": 50, "milestoneId": 6 } },
              "milestones": { "a": { "milestoneId": 6, "quantity": 9 } }
            }
            """
        );

        Assert.Equal(ResourcesType.Ads, board.GetConfigAtStep(2)?.Currency);
        Assert.Null(board.GetConfigAtStep(1));
        // Weighted pairs keep the order of the table, and a missing weight reads as 0.
        Assert.Equal([(21, 3), (20, 0)], board.GetTupleRewardIdWeightsOfTier(2));
        // A pool lists tiers 1 to 5 even when its row names two of them, so a tier's place in the
        // list does not depend on the row.
        Assert.Equal([(1, 0), (2, 50), (3, 0), (4, 50), (5, 0)], board.GetRewardPool(1).TierRates);
        Assert.Equal((2, 2, 9), (board.GetMaxLevelPool(), board.GetTierOfRewardId(20), board.GetMilestone(6).Quantity));
        // An unknown reward throws, whereas an unknown step above returns null.
        Assert.Throws<KeyNotFoundException>(() => board.GetRewardInfo(5));
        // A repeated level would make the pool lookup ambiguous, so it fails at load; so does an
        // unknown currency name.
        Assert.ThrowsAny<Exception>(() => Load<IAAConfig>("""{ "rewardPools": { "a": { "level": 1 }, "b": { "level": 1 } } }"""));
        Assert.ThrowsAny<Exception>(() => Load<IAAConfig>("""{ "freeRewards": { "a": { "currency": "Gold" } } }"""));
    }

    [Fact]
    public void News_follow_the_day_and_names_are_read_as_far_as_possible()
    {
        var news = Load<NewsPopupConfig>(
            """{ "news": { "a": { "id": 1, "order": "Featured;Costume;5;Chapter" }, "b": { "id": 1, "order": "Blood" } } }"""
        );
        // The four parts of the first row yield three tabs, and the second row with the same id
        // adds its Blood tab after them.
        Assert.Equal(
            [NewsPopupTabType.Featured, NewsPopupTabType.Costume, NewsPopupTabType.CommunityEvent, NewsPopupTabType.Blood],
            news.GetListTab(1)
        );
        Assert.Empty(news.GetListTab(2));

        var names = Load<RandomDisplayNameConfig>(
            """{ "firstNames": { "9": { "firstName": "Wick" }, "1": { "firstName": "Ash" }, "2": {}, "3": { "firstName": "Moth" } } }"""
        );
        // Reading follows the text, not the keys, and ends at the row without a name. "Moth" comes
        // after that row and is lost, but the names before it survive.
        Assert.Equal(["Wick", "Ash"], names.GetFirstNames().Select(name => name.firstName));
        Assert.Empty(Load<RandomDisplayNameConfig>("{}").GetFirstNames());
        Assert.Equal("config null!", Problems[0]);
        // Neither the broken row nor the empty table throws; the failures show up as messages, two
        // of this kind over both loads.
        Assert.Equal(2, Problems.Count(problem => problem.StartsWith("parse random name config error: ", StringComparison.Ordinal)));
    }
}

public class DailyDealConfigTests : ContentRun
{
    [Fact]
    public void Deals_are_drawn_by_their_rates()
    {
        // The value is discarded: the property is read for what it sets up, before the deals are
        // loaded and drawn.
        _ = Run;
        // "Slot" maps to a plain number rather than to a product, and must not disturb the reading
        // of the sheets.
        var deals = Load<DailyDealConfig>(
            """
            {
              "Slot": { "a": 1 }, "spring": { "a": { "id": 1, "rate": 1 }, "b": { "id": 2, "rate": 0 }, "c": { "id": 3, "rate": 3 }, "d": { "id": -1, "rate": 100 } },
              "autumn": { "a": { "id": 5, "itemtype": "Soul", "sku": "x" }, "b": { "id": 6 } }
            }
            """
        );

        // Rates 1 and 3 make id 3 come up about 300 times in 400, with a standard deviation near
        // 9, so the range 250 to 350 leaves ample room for chance. Id -1 would dominate with its
        // rate of 100 if it were not left out.
        var drawn = Enumerable.Range(0, 400).Select(_ => deals.RandomItemByRate("spring").Id).CountBy(id => id).ToDictionary();
        Assert.Equal([1, 3], drawn.Keys.Order());
        Assert.InRange(drawn[3], 250, 350);
        // When no row of a sheet has a rate, the draw gives the first row instead of failing. The
        // key "itemtype" is matched despite its lower-case t.
        Assert.Equal((5, ItemType.Soul), (deals.RandomItemByRate("autumn").Id, deals.GetProductInfo("autumn", 5)!.ItemType));
        Assert.Null(deals.GetProductInfo("spring", -1));
        // An unknown sheet can be listed as empty, but drawing from it throws because there is
        // nothing to return.
        Assert.Empty(deals.GetItemShopDailyDeal("winter"));
        Assert.ThrowsAny<Exception>(() => deals.RandomItemByRate("winter"));
    }
}
