namespace Vitrail.Player;

/// <summary>Pays with stamina for a battle.</summary>
public sealed class ConsumeStaminaKeySignal : Signal<ConsumeStaminaKeyParameter>;

/// <param name="finish">Runs when the keys have been taken.</param>
/// <param name="nodeConsume">The battle, for reports.</param>
public sealed record ConsumeStaminaKeyParameter(int costStamina, Action finish, DungeonId nodeConsume);

public sealed class ConsumeStaminaKeyCmd : Command
{
    [Inject]
    private ConsumeStaminaKeyParameter Parameter { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private ShowBuyStaminaKeyPopupSignal ShowBuyStaminaKeyPopupSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    public override void Execute()
    {
        // An earlier battle may have been paid for but never begun, for example after a failed loading.
        Hero.RefundStaminaAhead();
        var cost = Parameter.costStamina;
        Log.Info($"ConsumeStaminaKeyCmd - parameter cost stamina = {cost}");
        if (Numbers.ToInt(Hero.StaminaKeyData.CurrentKeyNow()) < cost)
        {
            ShowBuyStaminaKeyPopupSignal.Dispatch();
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("NOT_ENOUGH_STAMINA")));
            return;
        }
        Hero.StaminaKeyData.ConsumeKey(cost);
        Hero.staminaAhead = cost;
        InjectionBinder.GetInstance<GlobalData>().StaminaPayment = new(Hero, Parameter.nodeConsume, cost);
        Parameter.finish();
        Log.Info($"achievement consume stamina {cost}");
        InjectionBinder.Find<AchievementLogic>()?.UpdateMetric(MetricName.CONSUME_STAMINA, cost, new Cookie(CookieName.Number, $"{cost}"));
        Metrics.Resource.SendStaminaOut(Hero, ConfigManager, cost, Parameter.nodeConsume);
    }
}
