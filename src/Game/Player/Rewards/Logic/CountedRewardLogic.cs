/*
 * Turns a CountedReward and an amount into a reward. The base class answers questions about text
 * and icon from the descriptor and passes the amount to its Grant function, while
 * AmountRewardLogic stores the amount and decides on merging. The subclasses pick a descriptor and
 * also keep the kinds apart: merging compares the runtime class, so blood merges with blood but
 * not with the bonus from a video, although both are granted alike.
 */
namespace Vitrail.Player;

/// <summary>A reward that is only an amount, described by a <see cref="CountedReward"/>.</summary>
public abstract class CountedRewardLogic(CountedReward kind, int value) : AmountRewardLogic(value)
{
    public override string DescriptionNotify(CharacterId characterId, ConfigManager configManager)
    {
        // The translated text decides the wording. If it contains {0}, the amount is put there; if
        // not, the text is taken as a name and follows the word for obtained and the amount. Only
        // the literal {0} counts, so a translation with {0:N0} would take the second path and show
        // its placeholder.
        var notice = LocalizationText.GetString(kind.Notice);
        var amount = Quantity().ToNumberQuantityFormat();
        return notice.Contains("{0}") ? string.Format(notice, amount) : $"{LocalizationText.GetString("OBTAINED")} {amount} {notice}";
    }

    public override string IconName(CharacterId characterId, ConfigManager configManager) => kind.Icon;

    public override string AtlasName() => kind.Atlas;

    public override string NameText(CharacterId characterId, ConfigManager configManager)
    {
        var name = LocalizationText.GetString(kind.Name);
        return kind.IsTitle ? name.ToFirstLetterUpcase() : name;
    }

    /// <summary>
    /// An empty label is passed on without looking up a term, so event rewards get no kind in their
    /// tooltip.
    /// </summary>
    public override string RewardType() => kind.Label == "" ? "" : LocalizationText.GetString(kind.Label);

    public override RewardType GetRewardType() => kind.Type;

    public override string Desc(CharacterId characterId, ConfigManager configManager) =>
        kind.Desc == "" ? "" : LocalizationText.GetString(kind.Desc);

    public override long? Owned(MainCharacterData hero) => kind.Owned(hero);

    /// <summary>
    /// The amount is read at the moment of the grant, so a bonus added by IncreaseQuantity is
    /// included.
    /// </summary>
    protected override void Grant(MainCharacterData hero, AddReason reason, InjectionBinder binder) =>
        kind.Grant(Quantity(), hero, reason, binder);
}

/// <summary>
/// Without an argument the amount is 0, which is enough to ask for the icon or the name, since
/// neither depends on it.
/// </summary>
public sealed class BloodRewardLogic(int value = 0) : CountedRewardLogic(CountedReward.Blood, value);

/// <summary>What a watched video adds to the blood of a battle.</summary>
public sealed class BloodBonusAdsRewardLogic(int value = 0) : CountedRewardLogic(CountedReward.BloodBonusAds, value);

public sealed class SoulRewardLogic(int value = 0) : CountedRewardLogic(CountedReward.Soul, value);

public sealed class ExpRewardLogic(int value = 0) : CountedRewardLogic(CountedReward.Exp, value);

public sealed class NectarRewardLogic(int value = 0) : CountedRewardLogic(CountedReward.Nectar, value);

public sealed class AeonOculusRewardLogic(int value = 0) : CountedRewardLogic(CountedReward.Oculus, value);

public sealed class ArenaCoinRewardLogic(int value = 0) : CountedRewardLogic(CountedReward.ArenaCoin, value);

public sealed class GoldenCardRewardLogic(int value = 0) : CountedRewardLogic(CountedReward.GoldenCard, value)
{
    public static bool IsMaxQuantity(MainCharacterData hero) => hero.goldenCardData.CurrentKeyNow() > hero.goldenCardData.MaxKey;
}

public sealed class VantleTicketRewardLogic(int value = 0) : CountedRewardLogic(CountedReward.VantleTicket, value)
{
    public static bool IsMaxQuantity(MainCharacterData hero) => hero.vantleTicketData.CurrentKeyNow() > hero.vantleTicketData.MaxKey;
}

public sealed class WingTokenRewardLogic(int value = 0) : CountedRewardLogic(CountedReward.WingToken, value);

public sealed class StaminaKeyRewardLogic(int value = 0) : CountedRewardLogic(CountedReward.StaminaKey, value);

public sealed class ArenaTagRewardLogic(int value = 0) : CountedRewardLogic(CountedReward.ArenaTag, value);

public sealed class BossEntryKeyRewardLogic(int value = 0) : CountedRewardLogic(CountedReward.BossEntryKey, value);

public sealed class BloodTowerKeyRewardLogic(int value = 0) : CountedRewardLogic(CountedReward.BloodTowerKey, value);
