/*
 * Changes the current hero's currency ledgers on a signal and reports the change. ResourceCmd
 * fixes the order: change the ledger, save if the command asks for it, then report. AddResourceCmd
 * and ConsumeResourceCmd supply the change, Gain or Spend, and the concrete commands choose the
 * ledger, whether to save and what to report. Each signal carries an amount and a reason, which
 * arrive by injection.
 */
namespace Vitrail.Player;

// What the current hero gains and spends. Prices have been checked before: see CheckAndConsumeResourcesSignal.

public sealed class AddBloodSignal : Signal<int, AddReason>;

public sealed class AddSoulSignal : Signal<int, AddReason>;

public sealed class AddArenaCoinSignal : Signal<int, AddReason>;

public sealed class AddNectarSignal : Signal<int, AddReason>;

public sealed class AddAeonOculusSignal : Signal<int, AddReason>;

public sealed class ConsumeBloodSignal : Signal<int, ConsumeReason>;

public sealed class ConsumeSoulSignal : Signal<int, ConsumeReason>;

public sealed class ConsumeArenaCoinSignal : Signal<int, ConsumeReason>;

public sealed class ConsumeNectarSignal : Signal<int, ConsumeReason>;

public sealed class ConsumeOculusSignal : Signal<int, ConsumeReason>;

/// <summary>Changes one ledger of the hero.</summary>
/// <param name="saves">Otherwise the sender must request a save.</param>
public abstract class ResourceCmd<TReason>(
    Func<MainCharacterData, ResourceData> ledger,
    bool saves,
    Action<ResourceData, int, TReason> change
) : HeroCmd
{
    /// <summary>
    /// Expected to be positive. The ledger ignores 0 and less, so the sign does not turn a gain
    /// into a loss.
    /// </summary>
    [Inject]
    protected int Amount { get; private set; }

    [Inject]
    protected TReason Reason { get; private set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    public override void Execute()
    {
        // Must come before Report, which reads the new balance in AddBloodCmd and AddSoulCmd.
        change(ledger(Hero), Amount, Reason);
        if (saves)
            SaveAndLoadController.Save();
        Report();
    }

    /// <summary>Tells the achievements and the analytics, after the change.</summary>
    protected virtual void Report() { }

    /// <summary>
    /// Does nothing while there is no AchievementLogic. The REACH metrics send 1 as value and the
    /// new balance as number, the CONSUME metrics the amount as both: a gain of 50 that leads to
    /// 120 sends 1 and 120, while spending 30 sends 30 and 30.
    /// </summary>
    protected void UpdateMetric(MetricName metric, int value, int number) =>
        AchievementLogic?.UpdateMetric(metric, value, new Cookie(CookieName.Number, $"{number}"));
}

/// <summary>
/// Gain adds the amount to the total kept for its reason, from which the balance is calculated.
/// Unless a subclass sets saves, the sender has to see to saving.
/// </summary>
public abstract class AddResourceCmd(Func<MainCharacterData, ResourceData> ledger, bool saves = false)
    : ResourceCmd<AddReason>(ledger, saves, (data, amount, reason) => data.Gain(amount, reason));

/// <summary>
/// Spend records the full amount even if the balance is smaller, which is why the price must be
/// checked first. With 20 left, spending 50 shows 0, and a later gain of 30 still shows 0, because
/// the ledger then stands at 20 - 50 + 30.
/// </summary>
public abstract class ConsumeResourceCmd(Func<MainCharacterData, ResourceData> ledger, bool saves = false)
    : ResourceCmd<ConsumeReason>(ledger, saves, (data, amount, reason) => data.Spend(amount, reason));

public sealed class AddBloodCmd() : AddResourceCmd(hero => hero.bloodData, saves: true)
{
    protected override void Report()
    {
        // Reads the balance after the gain, as the ledger has already changed.
        UpdateMetric(MetricName.REACH_BLOOD, 1, Hero.GetBlood());
        Metrics.Resource.SendBloodIn(Hero, ConfigManager, Reason, Amount);
    }
}

public sealed class AddSoulCmd() : AddResourceCmd(hero => hero.soulData)
{
    [Inject]
    private UserData UserData { get; set; }

    protected override void Report()
    {
        // Marks a purchase with money, so that ConsumeSoulCmd can report the first spending that
        // follows it.
        if (SubStatsUtils.IsIAPPurchase(Reason))
            UserData.metricData.RecognizeTopUpSoul();
        UpdateMetric(MetricName.REACH_SOUL, 1, Hero.GetSoul());
        Metrics.Resource.SendSoulIn(Hero, ConfigManager, Reason, Amount);
    }
}

public sealed class AddArenaCoinCmd() : AddResourceCmd(hero => hero.arenaCoin, saves: true)
{
    /// <summary>
    /// Adds the season and the rank to the report, so it depends on the hero's arena data as well
    /// as on the ledger.
    /// </summary>
    protected override void Report() =>
        Metrics.Resource.SendArenaCoinIn(Hero, ConfigManager, Reason, Amount, Hero.newArenaData.seasonId, NewArenaUtils.GetRankForMetric());
}

public sealed class AddNectarCmd() : AddResourceCmd(hero => hero.nectarData)
{
    protected override void Report() => Metrics.Resource.SendAeonNectarIn(Hero, ConfigManager, Reason, Amount);
}

public sealed class AddAeonOculusCmd() : AddResourceCmd(hero => hero.oculusData)
{
    protected override void Report() => Metrics.Resource.SendOculusIn(Hero, ConfigManager, Reason, Amount);
}

public sealed class ConsumeBloodCmd() : ConsumeResourceCmd(hero => hero.bloodData, saves: true)
{
    protected override void Report()
    {
        UpdateMetric(MetricName.CONSUME_BLOOD, Amount, Amount);
        Metrics.Resource.SendBloodOut(Hero, ConfigManager, Reason, Amount);
    }
}

public sealed class ConsumeSoulCmd() : ConsumeResourceCmd(hero => hero.soulData, saves: true)
{
    [Inject]
    private UserData UserData { get; set; }

    protected override void Report()
    {
        UpdateMetric(MetricName.CONSUME_SOUL, Amount, Amount);
        Metrics.Resource.SendSoulOut(Hero, ConfigManager, Reason, Amount);
        var reported = UserData.metricData;
        // Goes on only if sapphires were bought and no spending after that has been recognized
        // yet.
        if (!reported.IsTopUpSoulPerformed() || reported.IsAnyActionsAfterTopUpSoul())
            return;
        // Recorded along with the event, so that the next spending stops at the check above. The
        // reason for spending serves as the name of the action.
        reported.RecognizeFirstActionAfterTopUpSoul($"{Reason}");
        Metrics.ShopAndIap.SendFirstActionAfterTopUpSoul(Hero, ConfigManager, $"{Reason}");
    }
}

public sealed class ConsumeArenaCoinCmd() : ConsumeResourceCmd(hero => hero.arenaCoin, saves: true)
{
    protected override void Report() =>
        Metrics.Resource.SendArenaCoinOut(
            Hero,
            ConfigManager,
            Reason,
            Amount,
            Hero.newArenaData.seasonId,
            NewArenaUtils.GetRankForMetric()
        );
}

public sealed class ConsumeNectarCmd() : ConsumeResourceCmd(hero => hero.nectarData)
{
    protected override void Report()
    {
        Log.Info($"update consume nectar {Amount}");
        UpdateMetric(MetricName.CONSUME_NECTAR, Amount, Amount);
        Metrics.Resource.SendAeonNectarOut(Hero, ConfigManager, Reason, Amount);
    }
}

/// <summary>
/// Does not save: CheckAndConsumeResourcesCmd does so after the payment, and another sender would
/// have to do the same.
/// </summary>
public sealed class ConsumeOculusCmd() : ConsumeResourceCmd(hero => hero.oculusData)
{
    protected override void Report()
    {
        Log.Info($"update consume oculus {Amount}");
        UpdateMetric(MetricName.CONSUME_OCULUS, Amount, Amount);
        Metrics.Resource.SendOculusOut(Hero, ConfigManager, Reason, Amount);
    }
}
