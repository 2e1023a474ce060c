using Vitrail.Backend;

namespace Vitrail.RandomPlay;

/// <summary>
/// What a hero can claim stays open until it is paid: over midnight, the end of a season, a restart, another hero's turn or a lost
/// connection. It is paid once.
/// </summary>
internal sealed class OpenClaims : Rule
{
    /// <summary>Soon, or other income hides that it has not come. Only what the server has booked may wait for its reply.</summary>
    private const int MaxPressesUntilPaid = 2,
        MaxPressesUntilReply = 40;

    private const string Mail = "mail";

    private readonly Dictionary<int, Account> accounts = [];

    public static int Count(Moment now) => ClaimsOf(now).Concat(MailOf(now)).Count();

    public override IEnumerable<string> AfterFrames(Moment now)
    {
        var open = ClaimsOf(now).Concat(MailOf(now)).Concat(OrdersOf(now)).ToDictionary(claim => claim.Name);
        if (!accounts.TryGetValue(now.Hero.createId, out var account) || account.Latest is { } latest && !now.Follows(latest))
            accounts[now.Hero.createId] = account = new();
        // The list starts over when mails have come, and in another run. Those that were on its later pages are then unknown.
        if (MailBoxCacheStaticData.Of(now.Hero).CanRequestNextPage)
            account.ForgetMailExcept([.. MailsOf(now).Select(NameOf)]);
        var faults = account.Update(now, open).ToList();
        account.Remember(now, open);
        return faults;
    }

    /// <summary>The mails of all stored pages, whichever was fetched last.</summary>
    private static IEnumerable<MailBoxItemData> MailsOf(Moment now)
    {
        var mailbox = MailBoxCacheStaticData.Of(now.Hero);
        return Enumerable
            .Range(1, 1 + mailbox.FetchedMailTotal / MailBoxCacheStaticData.maxItemInPage)
            .SelectMany(mailbox.GetMailDataByPage);
    }

    private static string NameOf(MailBoxItemData mail) => $"{Mail} {mail.id}";

    private static IEnumerable<Claim> MailOf(Moment now) =>
        from mail in MailsOf(now)
        where !mail.isClaimed
        select new Claim(NameOf(mail), RecurringEventUtils.GenerateListRewardLogic(now.Tables, now.Hero, mail.rewards))
        {
            EndsAt = mail.endedAt,
            MaxPresses = MaxPressesUntilReply,
            // "Claim all" also pays the mails that have come since the mailbox was listed.
            MostTimes = double.PositiveInfinity,
        };

    /// <summary>What the server has booked for him, although the reply is still to come.</summary>
    private static IEnumerable<Claim> OrdersOf(Moment now)
    {
        var booked = LocalFunctions.Current.State.Of(BookedOrders.Section, ServerAPI.UserId(now.Hero)).Latest.ConvertAll(order => order.Id);
        return from order in now.Hero.openOrders
            where booked.Contains(order.id)
            select new Claim(
                $"order {order.id} of {order.function}",
                RecurringEventUtils.GenerateListRewardLogic(now.Tables, now.Hero, order.goods)
            )
            {
                MaxPresses = MaxPressesUntilReply,
            };
    }

    private static IEnumerable<Claim> ClaimsOf(Moment now)
    {
        var (hero, tables, binder) = (now.Hero, now.Tables, GameContext.Latest.InjectionBinder);
        if (binder.Find<AchievementLogic>() is { } logic)
            foreach (var item in AchievementUtils.GetAllAchievement(tables).Where(item => AchievementUtils.IsCanClaim(item, hero, logic)))
                yield return new($"quest {item.Id}", [AchievementUtils.GetReward(item, tables)]);
        foreach (var tab in Enum.GetValues<AchievementTabType>().Where(tab => AchievementUtils.CanClaimBigQuest(hero, tab, tables)))
            yield return new($"chest of {tab}", AchievementUtils.GetBigRewards(tab, tables));

        var (pass, passTable) = (hero.battlePass, tables.GetConfig<BattlePassConfig>());
        foreach (var level in pass.SeasonId == 0 ? [] : Enumerable.Range(1, passTable.FindLevel(pass.Exp)))
        foreach (var track in BattlePassUtils.UnlockedTracks(pass).Where(track => !pass.IsClaimed(level, track)))
            yield return new(
                $"level {level} of battle pass {pass.SeasonId}, {track}",
                BattlePassUtils.GetRewards(BattlePassUtils.FindReward(passTable, level, track), tables)
            );

        var levelPass = tables.GetConfig<GrowthPassConfig>();
        foreach (var level in Enumerable.Range(0, 3).SelectMany(tier => LevelPassUtils.Levels(tier, tables)))
        foreach (var isNormal in (bool[])[true, false])
            if (LevelPassUtils.StatusOf(level, isNormal, hero) == PassShopItemView.Status.Available)
                yield return new(
                    $"level {level} of the level pass, {isNormal}",
                    [RewardOf(isNormal ? levelPass.GetRewardNormal(level) : levelPass.GetRewardPremium(level))]
                );

        // The next one stays open for ever, whatever the clock says.
        if (DailyLoginUtils.Gifts(tables).Find(gift => gift.Day == hero.dailyLoginData2.HighestDayClaimedReward + 1) is { } gift)
            yield return new($"gift {gift.Day}", [DailyLoginUtils.RewardOf(gift, hero, binder.GetInstance<UserData>(), tables)])
            {
                MostTimes = 2,
            };

        var towerPass = new BloodTowerPass(hero, tables);
        foreach (var (level, track) in towerPass.Data.IsExist ? towerPass.ClaimableCells() : [])
            yield return new($"level {level} of the tower's pass, {track}", towerPass.RewardsOf(towerPass.Table.GetRewards(level, track)));

        AbsRewardLogic? RewardOf(GrowthPassConfig.Reward row) => ShopUtils.CreateReward(row.ItemType, row.value, row.quantity, tables);
    }

    private sealed class Account
    {
        private readonly List<Debt> debts = [];
        private Dictionary<string, Claim> claims = [];

        public Moment? Latest { get; private set; }

        public void Remember(Moment now, Dictionary<string, Claim> open) => (claims, Latest) = (open, now);

        public void ForgetMailExcept(HashSet<string> listed) =>
            claims = claims
                .Where(claim => !claim.Key.StartsWith(Mail, StringComparison.Ordinal) || listed.Contains(claim.Key))
                .ToDictionary();

        public IEnumerable<string> Update(Moment now, Dictionary<string, Claim> open)
        {
            foreach (var claim in claims.Values.Where(claim => !open.ContainsKey(claim.Name) && !claim.HasEnded))
                debts.AddRange(
                    from reward in claim.Rewards
                    where reward is not (null or RandomRewardLogic or ExpRewardLogic or CharacterRewardLogic)
                    let icon = reward.IconName(now.Hero.CharacterId(), now.Tables)
                    where !Holdings.BookedByServer.Contains(icon)
                    select new Debt(claim.Name, icon, string.Join(", ", now.History))
                    {
                        PressesLeft = claim.MaxPresses,
                        Left = reward.Quantity(),
                        Most = reward.Quantity() * claim.MostTimes * (1 + TruePrices.HighestBonus),
                    }
                );
            debts.RemoveAll(debt => open.ContainsKey(debt.Claim));
            foreach (var (icon, change) in Latest == null || now.IsArranged ? [] : now.Owned.ChangesSince(Latest.Owned))
            {
                var due = debts.FindAll(debt => debt.Icon == icon);
                if (IsAlone(now) && due.Count > 0 && change > due.Sum(debt => debt.Most))
                    yield return $"{change} {icon} were paid, not the {due.Sum(debt => debt.Left)} of {string.Join(", ", due.Select(debt => debt.Claim))}";
                Pay(icon, change);
            }
            // An order goes on until the server answers.
            if (now.Hero.openOrders.Count > 0)
                yield break;
            foreach (var debt in debts.Where(debt => --debt.PressesLeft == 0))
                yield return $"The claim of {debt.Claim} has gone, but {debt.Left} {debt.Icon} were not paid\nafter {debt.Cause}";
            debts.RemoveAll(debt => debt.PressesLeft == 0);
        }

        /// <summary>Whether nothing else has paid meanwhile: a new level, a battle or the end of a day or a season.</summary>
        private bool IsAlone(Moment now) =>
            Latest is { IsInBattle: false }
            && !now.IsInBattle
            && now.Level == Latest.Level
            && now.Day == Latest.Day
            && now.Season == Latest.Season;

        private void Pay(string icon, long amount)
        {
            // An older one may never be paid, which later payments must not hide.
            foreach (var debt in Enumerable.Reverse(debts).Where(debt => debt.Icon == icon && amount > 0))
            {
                var part = Math.Min(debt.Left, amount);
                debt.Left -= part;
                amount -= part;
            }
            debts.RemoveAll(debt => debt.Left == 0);
        }
    }

    private sealed record Claim(string Name, IEnumerable<AbsRewardLogic?> Rewards)
    {
        /// <summary>UTC seconds since 1970.</summary>
        public int EndsAt { get; init; } = int.MaxValue;

        /// <summary>A video may double it.</summary>
        public double MostTimes { get; init; } = 1;

        /// <summary>How many presses later it is paid at the latest.</summary>
        public int MaxPresses { get; init; } = MaxPressesUntilPaid;

        public bool HasEnded => TimeUtils.CurrentUtcTimeInSecond() >= EndsAt;
    }

    private sealed record Debt(string Claim, string Icon, string Cause)
    {
        public long Left { get; set; }
        public double Most { get; init; }
        public int PressesLeft { get; set; }
    }
}
