using Vitrail.Tables;

namespace Vitrail.ContentChecks;

/// <summary>Each day of the week has news that give no money away, and proposed names fit.</summary>
public sealed class NewsCheck : IContentCheck
{
    private const int MaxNameLength = 12;

    private const string Exchange = nameof(NewsPopupTabType.ResourcesCompensation);

    private static readonly string[] PagesWithoutTab = ["Chapter", "RefineEquipment"];

    public void Run(ContentCheck check)
    {
        var news = check.Tables.GetConfig<NewsPopupConfig>();
        for (var day = 1; day <= 7; day++)
        {
            if (news.GetNewsInfo(day) is not { } info)
                check.AddFault("NewsPopupConfig", $"day {day}", "there are no news");
            else
                foreach (var page in info.OrderValue)
                    check.Expect(
                        Enum.IsDefined(typeof(NewsPopupTabType), page) || PagesWithoutTab.Contains(page),
                        "NewsPopupConfig",
                        $"day {day}",
                        $"there is no page {page}"
                    );
        }

        var shard = new GoodsPrices(check).Of(ItemType.Obscure, RewardIds.Fragments(RewardIds.AnyPiece(Rarity.Common)), 1);
        check.Expect(
            shard >= ConvertResourcesToSoulCmd.SoulPerFragment
                || !Enumerable.Range(1, 7).Any(day => news.GetNewsInfo(day)?.OrderValue.Contains(Exchange) == true),
            "NewsPopupConfig",
            Exchange,
            $"it pays {ConvertResourcesToSoulCmd.SoulPerFragment} Sapphires for a shard that the caravan sells for {shard:0.#}"
        );

        var names = check.Tables.GetConfig<RandomDisplayNameConfig>().GetFirstNames();
        check.Expect(names.Count > 0, "RandomDisplayNameConfig", "firstNames", "the list is empty");
        foreach (var name in names)
            check.Expect(
                name.firstName.Length is >= 2 and <= MaxNameLength - 2,
                "RandomDisplayNameConfig",
                name.firstName,
                "with a number of two digits it doesn't fit"
            );
    }
}
