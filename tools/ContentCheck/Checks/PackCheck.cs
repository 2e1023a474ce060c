/*
 * Checks the bundle config for broken references, missing texts and pictures, and values that
 * contradict each other. Run goes through groups, bundles, conditions and reward rows in turn and
 * ends with the video bundles of each category. Ids are followed in both directions: groups must
 * name existing bundles and conditions, while bundles must belong to a group and reward rows to a
 * bundle. The methods share check and offers, which Run sets first.
 */
namespace Vitrail.ContentChecks;

/// <summary>Every bundle is in a group, holds something, and has a name, pictures and a price.</summary>
public sealed class PackCheck : IContentCheck
{
    private const string File = "PackConfig";

    private ContentCheck check;
    /// <summary>
    /// The parsed config. Raw rows from check.Rows are used beside it where the table's own keys or
    /// value lists matter.
    /// </summary>
    private PackConfig offers;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        offers = check.Tables.GetConfig<PackConfig>();
        // The value is thrown away; reading it is the test, as an unreadable info sheet shows
        // itself here.
        check.Try(File, "info", () => _ = offers.ConfigVersion.MainId);
        foreach (var group in offers.GetAllGroupBundle())
            CheckGroup(group, $"group {group.GroupId}");
        foreach (var bundle in offers.GetAllProductBundle())
            CheckBundle(bundle, $"bundle {bundle.Id}");
        foreach (var (key, row) in check.Rows(File, "conditions"))
        {
            // Compared as text, so a key "07" for id 7 is a fault although both are the same
            // number.
            check.Expect(
                key == $"{(int)row["id"]!}",
                File,
                $"condition {key}",
                "conditions are found by their key, which has to be the id"
            );
            // The condition is looked up inside the lambda, so a null result or a malformed value
            // falls within Try, and the loop can go on to the next row.
            check.Try(File, $"condition {key}", () => CheckCondition(offers.GetCondition(key.ToInt())!, $"condition {key}"));
        }
        foreach (var (key, row) in check.Rows(File, "rewards"))
            check.Expect(offers.GetBundleProductBy((int)row["bundleId"]!) != null, File, $"reward {key}", "there is no such bundle");
        foreach (var category in Enum.GetValues<PackCategory>())
            CheckLadders(category);
    }

    private void CheckGroup(BundleGroupInfo group, string key)
    {
        foreach (var id in group.PackIds)
            check.Expect(offers.GetBundleProductBy(id) != null, File, key, $"there is no bundle {id}");
        // Both separators are cut alike, since only the ids matter here: "3;4_5" refers to
        // conditions 3, 4 and 5. Empty parts are dropped, so a group may leave a condition out.
        foreach (var text in new[] { group.OnCondition, group.OffCondition, group.ShowCondition })
        foreach (var id in text.Split(';', '_').Where(id => id != ""))
            check.Expect(
                int.TryParse(id, out var number) && check.Rows(File, "conditions").Any(row => row.Key == $"{number}"),
                File,
                key,
                $"there is no condition {id}"
            );
        check.Expect(group.OnCondition != "", File, key, "without a condition it is never offered");
    }

    private void CheckBundle(BundleProductInfo bundle, string key)
    {
        // The group is needed below for the name and the button picture, so a bundle without one
        // is reported and not examined further.
        if (offers.GetBundleGroupBy(bundle) is not { } group)
        {
            check.AddFault(File, key, "it is in no group");
            return;
        }
        var rewards = offers.GetAllRewardOfBundle(bundle.Id);
        check.Expect(rewards.Count > 0, File, key, "it is empty");
        // One entry of the list is drawn, so each of them must be a valid prize. The double cast
        // accepts a value written as 5.0, which would not convert to int directly.
        foreach (var (_, row) in check.Rows(File, "rewards").Where(row => (int)row.Row["bundleId"]! == bundle.Id))
        foreach (var value in row["value"]!.AsArray())
            RewardCheck.ExpectPrize(check, File, key, (string)row["rewardType"]!, (int)(double)value!);
        check.ExpectText(NameOf(bundle, group), File, key);
        // A negative limit passes; only 0 is refused.
        check.Expect(bundle.Limit != 0 && bundle.VFXId > 0, File, key, "limit and vfxId count from 1");
        if (bundle.ShopFilter)
            check.ExpectResource($"Pictures/ShopIcon/{bundle.IconName}", File, key);
        if (bundle.ShopType is not (ShopItemType.Free or ShopItemType.Ad))
            check.Expect(bundle.Price > 0, File, key, "it has no price");
        // The stated percentage may be off by rounding, but not more. A price of 4.99 beside 9.99
        // saves 50.05 percent, so 50 passes and 51 does not. A FakeSale of 0 is skipped, which
        // also avoids dividing by it.
        if (bundle.FakeSale > 0)
            check.Expect(
                Math.Abs(bundle.Sale - 100 * (1 - bundle.Price / bundle.FakeSale)) <= 0.5,
                File,
                key,
                "its discount is not that of the prices beside it"
            );
        // What follows is asked only of bundles sold for money: a description and the large
        // pictures.
        if (bundle.ShopType != ShopItemType.Money)
            return;

        check.ExpectText(bundle.LocalizationDescPack, File, key);
        check.ExpectResource($"Pictures/UI/Pack/{bundle.IconName}", File, key);
        check.ExpectResource($"Pictures/UI/Pack/{bundle.BgSprite}", File, key);
        // The button picture is required only when the group has a condition that ends the offer.
        if (group.OffCondition != "")
            check.ExpectResource($"Pictures/CostumeIcon/{bundle.ButtonIconName}", File, key);
    }

    /// <summary>Names of shop items end in an amount, which is shown separately.</summary>
    private static string NameOf(BundleProductInfo bundle, BundleGroupInfo group)
    {
        if (group.PackCategory is PackCategory.Started or PackCategory.Offer)
            return bundle.LocalizationNamePack;
        // Removes the digits and then the separator before them: "GEMS_100" becomes "GEMS_" and
        // then "GEMS". Digits elsewhere in the name go too.
        var letters = string.Concat(bundle.LocalizationNamePack.Where(letter => !char.IsDigit(letter)));
        // The slice needs at least one character, so a very short remainder is returned as it is.
        return letters.Length < 2 ? letters : letters[..^1];
    }

    /// <summary>
    /// The type decides how many parts the value has and what they refer to. A missing part throws
    /// at its index, which the Try around the call is there for.
    /// </summary>
    private void CheckCondition(BundleCondition condition, string key)
    {
        var values = condition.Value.Split(';');
        switch (condition.Type.Parse<PackConditionCategory>())
        {
            case PackConditionCategory.AlwaysTrue or PackConditionCategory.LoopLose:
                break;
            case PackConditionCategory.TryMap or PackConditionCategory.LoseMap:
                DungeonCheck.Expect(check, File, key, values[0]);
                _ = values[1].ToInt();
                break;
            case PackConditionCategory.WinMap:
                DungeonCheck.Expect(check, File, key, values[0]);
                break;
            case PackConditionCategory.UnlockMapAndBuyPack:
                DungeonCheck.Expect(check, File, key, values[0]);
                ExpectBundles(values[1], key);
                break;
            case PackConditionCategory.ConsumeStaminaAfterBuyPack
            or PackConditionCategory.ConsumeStaminaAfterExpiredPack
            or PackConditionCategory.ConsumeStaminaAfterOfferPack:
                ExpectBundles(values[0], key);
                _ = values[1].ToInt();
                break;
            // Other types need a number in their first part; the result is discarded because only
            // the conversion is tested.
            default:
                _ = values[0].ToInt();
                break;
        }
    }

    /// <summary>
    /// Takes ids joined by an underscore, as in "12_13". Unlike CheckGroup it does not drop empty
    /// parts.
    /// </summary>
    private void ExpectBundles(string ids, string key)
    {
        foreach (var id in ids.Split('_'))
            check.Expect(offers.GetBundleProductBy(id.ToInt()) != null, File, key, $"there is no bundle {id}");
    }

    /// <summary>Bundles for a video take turns; one alone is never shown.</summary>
    private void CheckLadders(PackCategory category)
    {
        // Bundles without rewards are filtered out first, because the grouping below takes the
        // first reward of each.
        var steps = offers
            .GetAllProductBundleBy(category)
            .Where(bundle => bundle is { ShopFilter: true, ShopType: ShopItemType.Ad } && offers.GetAllRewardOfBundle(bundle.Id).Count > 0);
        // Groups by the type of the first reward within one category. Two bundles that give one
        // type pass, while a third that alone gives another type is reported.
        foreach (var ladder in steps.GroupBy(bundle => offers.GetAllRewardOfBundle(bundle.Id)[0].Reward.RewardType))
            check.Expect(
                ladder.Count() > 1,
                File,
                $"bundle {ladder.First().Id}",
                $"the only one in its tab that gives {ladder.Key} for a video is never shown"
            );
    }
}
