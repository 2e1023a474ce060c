namespace Vitrail.Modes;

/// <summary>Spends one ticket on the server, for the floor that is about to be begun.</summary>
public sealed class ConsumeTicketBloodTowerSignal : Signal<BloodTowerId, TicketBloodTowerParameter>;

/// <param name="Callback">Receives whether the server agreed.</param>
public sealed record TicketBloodTowerParameter(int Ticket, Action<bool> Callback)
{
    /// <summary>Answers a failure with its toast and the callback.</summary>
    internal ServerRequest Request =>
        ServerRequest.Query with
        {
            OnError = code =>
            {
                ServerRequest.ShowError(code);
                Callback(false);
            },
        };
}

public sealed class ConsumeTicketBloodTowerCmd : AbsBloodTowerCmd
{
    [Inject]
    private BloodTowerId Place { get; set; }

    [Inject]
    private TicketBloodTowerParameter Parameter { get; set; }

    public override void Execute() =>
        NewBloodTowerAPI.ConsumeTicket().Place(Parameter.Request, text => ServerRequest.Parse<BloodTowerBackEndData>(text), OnSpent);

    private void OnSpent(BloodTowerBackEndData reply)
    {
        NewBloodTowerUtils.UpdateTickets(Hero, reply);
        NewBloodTowerUtils.ResetRefreshBuffTime(Hero, ConfigManager);
        BloodTowerPassQuestFactory.Trigger(Hero, PassQuestType.FightingBloodTower, new BloodTowerPassFightingParameter(Place.RoomId));
        AchievementLogic?.UpdateMetric(MetricName.CONSUME_BLOOD_TOWER_KEY, 1);
        Parameter.Callback(true);
        // After the callback, so that the save holds the run that the ticket has paid for.
        SaveAndLoadController.SaveFrame();
    }
}
