namespace Vitrail.Modes;

/// <summary>Spends a key on the server. The action runs if the server agrees.</summary>
public sealed class ConsumeBossModeTicketSignal : Signal<Action, ConsumeReason>;

public sealed class ConsumeBossModeTicketCmd : AbsBossModeCmd
{
    [Inject]
    private Action OnSpent { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    public override void Execute()
    {
        if (!NewBossModeUtils.CanEnter(Hero))
        {
            Toast(LocalizationText.GetString("NOT_ENOUGH_BOSS_ENTRY"));
            return;
        }
        var isRepeated = ServerOrder.IsPaid(NewBossModeAPI.ConsumeFunction);
        NewBossModeAPI.ConsumeTicket().Place(ServerRequest.Query, reply => reply, reply => Spend(reply, isRepeated));
    }

    private void Spend(string reply, bool isRepeated)
    {
        DLog.Log($"consume ticket: {reply}");
        // The key may be off already, by an earlier try or by a join since then.
        if (isRepeated)
            ServerRequest.Background.Send(NewBossModeAPI.JoinSeason(Hero, UserData.iapData), NewBossModeJoinServerData.Parse, UpdateTicket);
        else
            NewBossModeUtils.ConsumeTicket(Hero, 1);
        OnSpent();
        SaveAndLoadController.Save();
    }

    private void UpdateTicket(NewBossModeJoinServerData reply) => NewBossModeUtils.UpdateTicket(Hero, reply.currentTicket);
}
