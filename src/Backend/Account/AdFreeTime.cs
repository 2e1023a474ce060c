/*
 * Books bought packs and keeps, for each hero, the second at which the time without ads ends. A
 * purchase enters at BuyPack, which checks the pack against the game's table and the receipt
 * against those already booked, then lengthens the time through Extend. GiftCodes calls Extend
 * directly, so a code moves the end without adding a pack or a receipt.
 */
namespace Vitrail.Backend;

/// <summary>Keeps each hero's time without ads. Days add up.</summary>
public sealed class AdFreeTime(StateFile state, Calendar calendar) : IFunctionFamily
{
    private static readonly StateSection<Record> Section = new("adFreeTime");

    public Dictionary<string, Handler> Functions =>
        new() { ["adInterstitial-buyPack"] = BuyPack, ["adInterstitial-getPack"] = call => Reply(Of(call.UserId)) };

    /// <summary>Returns the new end time in UTC seconds.</summary>
    public long Extend(string userId, int days)
    {
        var record = Of(userId);
        // Counts from the later of the old end and now: with 2 days left, 7 more end 9 days from
        // now, but after a lapse only 7.
        return record.EndTime = Math.Max(record.EndTime, calendar.Now) + (long)days * Calendar.SecondsPerDay;
    }

    /// <summary>A receipt that was booked before only gets the reply again.</summary>
    private object BuyPack(FunctionCall call)
    {
        var (packId, days, receipt) = (call.Get<int>("packId"), call.Get<int>("day"), call.Get<string>("receipt"));
        if (!BackendContent.Table<RemoveAdsPackConfig>().GetRemoveAdsPack().Exists(pack => pack.Id == packId && pack.Time == days))
            throw new Refusal(ErrorCode.INVALID_ITEM);
        var record = Of(call.UserId);
        if (record.Receipts.Contains(receipt))
            return Reply(record);
        record.Receipts.Add(receipt);
        record.Packs.RemoveAll(pack => pack.id == packId);
        // This endTime is the hero's whole new end, including time left from before, not buyTime
        // plus days.
        record.Packs.Add(
            new()
            {
                id = packId,
                buyTime = calendar.Now,
                endTime = Extend(call.UserId, days),
            }
        );
        return Reply(record);
    }

    private Record Of(string userId) => state.Of(Section, userId);

    private static AdsInterstitialData Reply(Record record) => new() { endTime = record.EndTime, packIds = record.Packs };

    private sealed class Record
    {
        public long EndTime { get; set; }
        public List<PackTimeData> Packs { get; set; } = [];
        public List<string> Receipts { get; set; } = [];
    }
}
