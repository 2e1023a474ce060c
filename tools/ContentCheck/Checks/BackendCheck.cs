/*
 * Checks tickets, gift codes, the tower, mail and announcements, each under its own Try and file
 * name. Gift codes and letters both end in ExpectRewards, which asks first whether a reward is
 * known and then whether the game could hand it out. That method is public and static, so other
 * checks can use it for prizes of the same kind.
 */
using Vitrail.Backend;

namespace Vitrail.ContentChecks;

/// <summary>What the local backend reads from content/Backend.</summary>
public sealed class BackendCheck : IContentCheck
{
    public void Run(ContentCheck check)
    {
        check.Try("Backend/Tickets", "", () => CheckTickets(check));
        check.Try("Backend/GiftCodes", "", () => CheckGiftCodes(check));
        // SweepsPerDay is read inside the lambda, so that loading the tower's rules falls under
        // Try as well.
        check.Try("Backend/Tower", "", () => check.Expect(Tower.SweepsPerDay > 0, "Backend/Tower", "SweepsPerDay", "it allows no sweep"));
        check.Try("Backend/Mail", "", () => CheckMail(check));
        check.Try("Backend/Announcements", "", () => CheckAnnouncements(check));
    }

    /// <summary>For prizes that the game hands out as it does those of mails.</summary>
    public static void ExpectRewards(ContentCheck check, string file, string key, IEnumerable<MailBoxRewardData> rewards)
    {
        foreach (var reward in rewards)
        {
            RewardCheck.Expect(check, file, key, reward.type ?? "", reward.variant);
            // The type has to be the name of an ItemType before the reward is parsed; a missing
            // type fails here and is reported below. A null from ParseRewardLogic means that
            // nothing could be handed out.
            var isPayable =
                Enum.TryParse<ItemType>(reward.type, out var type)
                && RewardUtils.ParseRewardLogic(type, reward.variant, reward.amount, check.Tables) != null;
            check.Expect(isPayable && reward.amount > 0, file, key, $"{reward.amount} {reward.type} can't be handed out");
        }
    }

    private static void CheckGiftCodes(ContentCheck check)
    {
        foreach (var (code, rewards) in GiftCodes.Codes)
        {
            // Compared with its own trimmed upper-case form: "GIFT1" passes, "Gift1" and "GIFT1 "
            // don't.
            check.Expect(code == code.Trim().ToUpperInvariant(), "Backend/GiftCodes", code, "a code is written in upper case");
            // Subscriptions are left out before the check, so a code may hold one without a fault
            // here.
            ExpectRewards(check, "Backend/GiftCodes", code, rewards.Where(reward => reward.type != nameof(ItemType.Subscription)));
        }
    }

    private static void CheckMail(ContentCheck check)
    {
        // These three letters have to exist by name; the loop below sees only letters that are
        // there and couldn't miss one.
        foreach (var name in new[] { Letter.Welcome, Letter.LocalPost, Letter.Season })
            check.Expect(Letter.All.ContainsKey(name), "Backend/Mail", name, "the letter is missing");
        foreach (var (name, letter) in Letter.All)
        {
            check.ExpectText(letter.Title, "Backend/Mail", name);
            check.ExpectText(letter.Message, "Backend/Mail", name);
            ExpectRewards(check, "Backend/Mail", name, letter.Rewards);
        }
    }

    private static void CheckAnnouncements(ContentCheck check)
    {
        const string file = "Backend/Announcements";
        foreach (var (name, announcement) in Announcement.All)
        {
            check.ExpectText(announcement.Title, file, name);
            check.ExpectText(announcement.Description, file, name);
            check.Expect(
                RecurringEventUtils.LoadTexture(announcement.Picture) != null,
                file,
                name,
                $"there is no picture {announcement.Picture}"
            );
            // The link has to be a member of QuickPathName.
            check.Expect(Enum.IsDefined(typeof(QuickPathName), announcement.Link), file, name, $"{announcement.Link} is not a known link");
        }
    }

    private static void CheckTickets(ContentCheck check)
    {
        var tickets = BackendContent.Load<Dictionary<string, TicketRules>>("Tickets");
        // A missing entry gives null, which fails the pattern just as bad numbers do. Only Free
        // has to be above zero; a recharge time, purchases or videos of 0 are allowed.
        foreach (var name in new[] { nameof(ItemType.ArenaTag), nameof(ItemType.BossEntryKey) })
            check.Expect(
                tickets.GetValueOrDefault(name) is { Free: > 0, RechargeSeconds: >= 0, PurchasesPerDay: >= 0, VideosPerDay: >= 0 },
                "Backend/Tickets",
                name,
                "it needs free tickets, and no number may be negative"
            );
    }
}
