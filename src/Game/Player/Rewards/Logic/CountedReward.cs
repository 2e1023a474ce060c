/*
 * Keeps one shared descriptor for each kind of counted reward: its look, its text terms and two
 * functions, of which Grant hands out an amount and Owned reads how much the hero has.
 * CountedRewardLogic holds the amount and asks the descriptor for the rest, so a new kind needs an
 * entry here and a small subclass there. Currencies and experience are granted by dispatching a
 * signal, whereas keys and tickets are added to the hero's data directly. An entry without a Grant
 * changes nothing when it is granted.
 */
namespace Vitrail.Player;

/// <summary>Describes a plain counted reward: its icon, its name and where it is stored.</summary>
/// <param name="Name">The term of its name; the next two are terms too.</param>
/// <param name="Notice">Has a placeholder for the amount, or else is the name that follows it.</param>
public sealed record CountedReward(RewardType Type, string Atlas, string Icon, string Name, string Notice, string Desc)
{
    /// <summary>
    /// Static fields are initialised in the order in which they are written, so Blood has to stay
    /// ahead of BloodBonusAds, which copies it; otherwise the copy would start from null and throw.
    /// The copy differs only in its type, so granting it adds ordinary blood and Owned reads the
    /// same stock.
    /// </summary>
    public static readonly CountedReward Blood =
            new(RewardType.Blood, AtlasNames.SHOP_ICON, SpriteNames.ICON_BLOOD, "BLOOD", "OBTAINED_BLOOD_NOTIFY", "BLOOD_DESC")
            {
                IsTitle = true,
                Grant = Through<AddBloodSignal>(),
                Owned = hero => hero.GetBlood(),
            },
        BloodBonusAds = Blood with { Type = RewardType.BloodBonusAds },
        Soul =
            new(RewardType.Soul, AtlasNames.SHOP_ICON, SpriteNames.ICON_SOUL, "SOUL", "OBTAINED_SOUL_NOTIFY", "SOUL_DESC")
            {
                Grant = Through<AddSoulSignal>(),
                Owned = hero => hero.GetSoul(),
            },
        Exp =
            new(RewardType.Exp, AtlasNames.ICON_ATLAS, SpriteNames.ICON_EXP, "EXP", "OBTAINED_EXP_NOTIFY", "EXP_DESC")
            {
                IsTitle = true,
                Grant = (amount, hero, _, binder) => binder.GetInstance<AddCharacterExpSignal>().Dispatch(amount, hero),
            },
        Nectar =
            new(RewardType.Nectar, AtlasNames.SHOP_ICON, SpriteNames.ICON_EXPPOTION, "EXP_POTION", "PETEXPPOTION", "EXP_POTION_DESC")
            {
                Label = "EXP_POTION_TYPE",
                Grant = Through<AddNectarSignal>(),
                Owned = hero => hero.GetNectar(),
            },
        Oculus =
            new(RewardType.Oculus, AtlasNames.ICON_ATLAS, SpriteNames.ICON_MASTERY_POINT, "AEON_OCULUS", "AEON_OCULUS", "AEON_OCULUS_DESC")
            {
                Label = "AEON_OCULUS_TYPE",
                Grant = Through<AddAeonOculusSignal>(),
                Owned = hero => hero.GetOculus(),
            },
        ArenaCoin =
            new(
                RewardType.ArenaCoin,
                AtlasNames.SHOP_ICON,
                SpriteNames.ICON_ARENACOIN,
                "ARENA_COIN",
                "OBTAINED_ARENA_COIN_NOTIFY",
                "ARENA_COIN_DESC"
            )
            {
                IsTitle = true,
                Grant = Through<AddArenaCoinSignal>(),
                Owned = hero => hero.GetArenaCoin(),
            },
        GoldenCard =
            new(
                RewardType.GoldenCard,
                AtlasNames.SHOP_ICON,
                IconNames.ICON_GOLDEN_CARD,
                "GOLDEN_CARD",
                "OBTAINED_GOLDENCARD_NOTIFY",
                "GOLDEN_CARD_DESC"
            )
            {
                Grant = UpToMax(hero => hero.goldenCardData),
                Owned = hero => hero.GetGoldenCard(),
            },
        VantleTicket =
            new(
                RewardType.VantleTicket,
                AtlasNames.SHOP_ICON,
                IconNames.ICON_VANTLE_TOKEN,
                "VANTLE_TICKET",
                "OBTAINED_VANTLETICKET_NOTIFY",
                "VANTLE_TICKET_DECS"
            )
            {
                Grant = UpToMax(hero => hero.vantleTicketData) + ReportTickets,
                Owned = hero => hero.GetVantleToken(),
            },
        WingToken =
            new(
                RewardType.WingToken,
                AtlasNames.SHOP_ICON,
                IconNames.ICON_WING_TOKEN,
                "WING_TOKEN",
                "OBTAINED_WINGTOKEN_NOTIFY",
                "WING_TOKEN_DESC"
            )
            {
                Grant = UpToMax(hero => hero.wingTokenData),
                Owned = hero => hero.GetWingToken(),
            },
        StaminaKey =
            new(
                RewardType.StaminaKey,
                AtlasNames.ATLAS_ELEMENT,
                SpriteNames.ICON_STAMINA,
                "STAMINA_KEY",
                "OBTAINED_STAMINA_KEY_NOTIFY",
                "STAMINA_KEY_DESC"
            )
            {
                Grant = AddStamina,
                Owned = hero => Numbers.ToInt(hero.StaminaKeyData.CurrentKeyNow()),
            },
        // The server counts these; granting them only shows them.
        ArenaTag =
            new(
                RewardType.ArenaTag,
                AtlasNames.ATLAS_ELEMENT,
                SpriteNames.ICON_ARENA_TAG,
                "ARENA_TAG",
                "OBTAINED_ARENA_TAG_NOTIFY",
                "ARENA_TAG_DESC"
            )
            {
                Owned = hero => NewArenaUtils.TicketsOf(hero),
            },
        BossEntryKey =
            new(
                RewardType.BossEntryKey,
                AtlasNames.ATLAS_ELEMENT,
                SpriteNames.ICON_BOSS_ENTRY_KEY,
                "BOSS_ENTRY_KEY",
                "OBTAINED_BOSS_ENTRY_KEY_NOTIFY",
                "BOSS_ENTRY_KEY_DESC"
            )
            {
                Owned = hero => hero.newBossModeData.ticket,
            },
        BloodTowerKey =
            new(
                RewardType.BloodTowerKey,
                AtlasNames.ATLAS_ELEMENT,
                SpriteNames.ICON_BLOOD_TOWER,
                "BLOOD_TOWER_KEY",
                "OBTAINED_BLOOD_TOWER_KEY_NOTIFY",
                "BLOOD_TOWER_KEY_DESC"
            )
            {
                Owned = hero => hero.newBloodTowerData.ticket,
            },
        RecurringEventToken = OfEvent(RewardType.RecurringEventToken, "TOKEN", "OBTAINED_TOKEN_NOTIFY"),
        RecurringSpinTicket = OfEvent(RewardType.RecurringSpinTicket, "SPIN", "OBTAINED_SPIN_NOTIFY"),
        RecurringChallengePoint = OfEvent(RewardType.RecurringChallengePoint, "POINT", "OBTAINED_POINT_NOTIFY");

    /// <summary>
    /// An implementation ignores the arguments it has no use for. Since this is a delegate, two can
    /// be joined with a plus sign and run from left to right, as VantleTicket does to add its
    /// tickets first and report them afterwards. If the first one throws, the second doesn't run.
    /// </summary>
    public delegate void Grants(int amount, MainCharacterData hero, AddReason reason, InjectionBinder binder);

    /// <summary>The term of what a tooltip calls it; its name unless given.</summary>
    public string Label { get; init; } = Name;

    /// <summary>Each word of the name begins with a capital.</summary>
    public bool IsTitle { get; init; }

    /// <summary>
    /// Does nothing unless given. The entries counted by the server and those made by OfEvent rely
    /// on that: they can be granted and shown like the others without touching the hero.
    /// </summary>
    public Grants Grant { get; init; } = (_, _, _, _) => { };

    /// <summary>Returns null when it isn't counted or isn't known.</summary>
    public Func<MainCharacterData, long?> Owned { get; init; } = _ => null;

    /// <summary>
    /// Builds a function that looks the signal up only when a reward is granted, in the binder of
    /// that grant. The descriptors are static and shared, so a signal fetched here in advance would
    /// tie them to a single context. The hero is dropped, because these signals carry just the
    /// amount and the reason.
    /// </summary>
    private static Grants Through<TSignal>()
        where TSignal : Signal<int, AddReason> => (amount, _, reason, binder) => binder.GetInstance<TSignal>().Dispatch(amount, reason);

    /// <summary>Anything above the maximum is lost, including a previous surplus.</summary>
    private static Grants UpToMax(Func<MainCharacterData, KeyData> keysOf) =>
        (amount, hero, _, _) =>
        {
            // Fetched anew at each grant, because the descriptor is shared and must not hold on to
            // the keys of one hero.
            var keys = keysOf(hero);
            // The amount is added first and the sum is cut afterwards. With a maximum of 10, a
            // hero whose 8 keys grow by 5 to 13 is set back to 10, and one who had 12 from before
            // and gains 1 also ends at 10. A sum of exactly 10 is left alone.
            keys.AddKey(amount);
            if (Numbers.ToInt(keys.CurrentKeyNow()) > keys.MaxKey)
                keys.SetCurrentKey(keys.MaxKey);
        };

    /// <summary>
    /// Only sends a metric and leaves the hero as he is. The amount is the one that was granted,
    /// before the cut to the maximum: with 4 tickets of at most 5, a grant of 3 leaves 5 and
    /// reports 3.
    /// </summary>
    private static void ReportTickets(int amount, MainCharacterData hero, AddReason reason, InjectionBinder binder) =>
        binder.GetInstance<Metrics>().Resource.SendVantleTokenIn(hero, binder.GetInstance<ConfigManager>(), reason, amount);

    /// <summary>
    /// Doesn't go through UpToMax, because here AddKey itself is given the maximum, which comes
    /// from the key config and not from the key data.
    /// </summary>
    private static void AddStamina(int amount, MainCharacterData hero, AddReason reason, InjectionBinder binder) =>
        hero.StaminaKeyData.AddKey(amount, binder.GetInstance<ConfigManager>().GetConfig<KeyConfig>().GetStaminaKeyConfig().Max);

    /// <summary>Each event brings its own icon.</summary>
    private static CountedReward OfEvent(RewardType type, string name, string notice) =>
        new(type, AtlasNames.ATLAS_ELEMENT, "", name, notice, "") { Label = "" };
}
