namespace Vitrail.Backend;

/// <summary>Each hero's mails, newest first. A new hero is welcomed, and each turn of the season brings a gift.</summary>
public sealed class Mailbox(StateFile state, Calendar calendar, Tickets tickets, IEnumerable<IVisited> visited) : IFunctionFamily, IVisited
{
    private static readonly StateSection<Record> Section = new("mail");

    private const int LifetimeSeconds = 28 * Calendar.SecondsPerDay;

    public Dictionary<string, Handler> Functions =>
        new()
        {
            ["mailbox-listMailbox"] = ListPage,
            ["mailbox-claimReward"] = Claim,
            ["mailbox-claimAllReward"] = ClaimAll,
            ["mailbox-mailboxCache"] = _ => new { },
        };

    /// <summary>So that a hero gets the gift of each season that he plays in, even if he never opens the mailbox.</summary>
    public void Visit(string userId) => CatchUp(userId);

    /// <summary>Sends several letters if one can't show all the rewards.</summary>
    /// <param name="letter">A key of <see cref="Letter.All"/>.</param>
    public void Send(string userId, string letter, IEnumerable<MailBoxRewardData> rewards)
    {
        var record = CatchUp(userId);
        foreach (var part in rewards.Chunk(MailBoxItemData.MaxRewards))
            Post(record, letter, part);
    }

    /// <summary>Sends what a hero has left in an ended event, without the items that only count there.</summary>
    public void SendLeft(string userId, string letter, IEnumerable<RecurringEventRewardData> rewards)
    {
        MailBoxRewardData[] left =
        [
            .. from reward in rewards
            where
                reward.type
                    is not (
                        nameof(ItemType.RecurringEventToken)
                        or nameof(ItemType.RecurringSpinTicket)
                        or nameof(ItemType.RecurringChallengePoint)
                    )
            group reward.amount by (reward.type, reward.variant) into same
            select new MailBoxRewardData
            {
                type = same.Key.type,
                variant = same.Key.variant,
                amount = same.Sum(),
            },
        ];
        if (left.Length > 0)
            Send(userId, letter, left);
    }

    private MailBoxData ListPage(FunctionCall call)
    {
        // The day's visit may still be to come, and bring mails of an event that has ended.
        foreach (var family in visited)
            family.Visit(call.UserId);
        var mails = MailsOf(call.UserId);
        var (page, limit) = (call.Get<int>("page"), call.Get<int>("limit"));
        if (page < 1 || limit < 1 || (page > 1 && (page - 1) * limit >= mails.Count))
            throw new Refusal(ErrorCode.FETCH_NEW_MAIL_FAIL);

        // When mails have come or gone, the pages that the game holds no longer line up: it starts over at the first.
        string[] ids = [.. mails.Select(mail => mail.Id)];
        var isStale = !call.Has("cacheIds") || !call.Get<string[]>("cacheIds").SequenceEqual(ids);
        page = isStale ? 1 : page;
        return new()
        {
            mailbox = [.. mails.Skip((page - 1) * limit).Take(limit).Select(Describe)],
            currentPage = page,
            nextPage = page + 1,
            canNextPage = page * limit < mails.Count,
            cache = isStale,
            cacheIds = ids,
            claimCacheIds = isStale ? ids : [],
        };
    }

    private ClaimMailBoxResponseData Claim(FunctionCall call)
    {
        var id = call.Get<string>("id");
        var mail = MailsOf(call.UserId).Find(each => each.Id == id) ?? throw new Refusal(ErrorCode.INVALID_ITEM);
        if (mail.IsClaimed)
            throw new Refusal(ErrorCode.ALREADY_CLAIM_REWARD);
        Pay(call.UserId, mail);
        return new()
        {
            id = id,
            isClaimed = true,
            rewards = mail.Rewards,
        };
    }

    private ClaimAllMailBoxResponseData ClaimAll(FunctionCall call)
    {
        var unclaimed = MailsOf(call.UserId).FindAll(mail => !mail.IsClaimed);
        foreach (var mail in unclaimed)
            Pay(call.UserId, mail);
        return new() { rewards = [.. unclaimed.SelectMany(mail => mail.Rewards)], claimedIds = unclaimed.ConvertAll(mail => mail.Id) };
    }

    private void Pay(string userId, Mail mail)
    {
        mail.IsClaimed = true;
        if (mail.Rewards.Count > 0)
            mail.SentAt = calendar.Now;
        foreach (var reward in mail.Rewards)
            tickets.AddIfTicket(userId, reward.type, reward.amount);
    }

    /// <summary>Without those that are over. Unclaimed ones are kept, because a date that was wrong may be set right.</summary>
    private List<Mail> MailsOf(string userId) => CatchUp(userId).Mails.FindAll(mail => !IsOver(mail));

    private bool IsOver(Mail mail) => EndOf(mail) <= calendar.Now;

    /// <summary>Goods wait until they are claimed.</summary>
    private static int EndOf(Mail mail) =>
        mail is { IsClaimed: false, Rewards.Count: > 0 } ? MailBoxItemData.Endless : mail.SentAt + LifetimeSeconds;

    private Record CatchUp(string userId)
    {
        var record = state.Of(Section, userId);
        var season = calendar.Begin(userId, Cycle.Mail).Number;
        if (record.Sent == 0)
        {
            Post(record, Letter.LocalPost);
            Post(record, Letter.Welcome);
        }
        if (record.Season != 0 && record.Season != season)
            Post(record, Letter.Season);
        record.Season = season;
        record.Mails.RemoveAll(mail => mail.IsClaimed && IsOver(mail));
        return record;
    }

    private void Post(Record record, string letter, IEnumerable<MailBoxRewardData>? rewards = null) =>
        record.Mails.Insert(
            0,
            new()
            {
                Id = $"{letter}-{++record.Sent}",
                Letter = letter,
                SentAt = calendar.Now,
                Rewards = [.. rewards ?? Letter.All[letter].Rewards],
            }
        );

    /// <summary>The game shows the texts as they are sent, so they are translated here.</summary>
    private static MailBoxItemData Describe(Mail mail)
    {
        var letter = Letter.All.GetValueOrDefault(mail.Letter) ?? new() { Title = "MAILBOX", Message = "MAILBOX" };
        return new()
        {
            id = mail.Id,
            title = LocalizationText.GetString(letter.Title),
            message = string.Format(LocalizationText.GetString(letter.Message), string.Join(", ", GiftCodes.Codes.Keys)),
            type = letter.Type,
            startedAt = mail.SentAt,
            endedAt = EndOf(mail),
            rewards = mail.Rewards,
            isClaimed = mail.IsClaimed,
        };
    }

    private sealed class Record
    {
        /// <summary>How many mails the hero ever got.</summary>
        public int Sent { get; set; }

        /// <summary>The latest whose gift the hero has, or in which he began; 0 until he is known.</summary>
        public int Season { get; set; }
        public List<Mail> Mails { get; set; } = [];
    }

    private sealed class Mail
    {
        public string Id { get; set; } = "";
        public string Letter { get; set; } = "";

        /// <summary>UTC seconds since 1970. A claim of its goods sets it anew, so that the letter can still be read.</summary>
        public int SentAt { get; set; }
        public List<MailBoxRewardData> Rewards { get; set; } = [];
        public bool IsClaimed { get; set; }
    }
}
