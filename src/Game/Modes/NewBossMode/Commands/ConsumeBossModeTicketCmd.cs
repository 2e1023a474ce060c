namespace Vitrail.Modes;

/// <summary>Spends a key on the server. The action runs if the server agrees.</summary>
public sealed class ConsumeBossModeTicketSignal : Signal<Action, ConsumeReason>;

public sealed class ConsumeBossModeTicketCmd : AbsBossModeCmd
{
    [Inject]
    private Action OnSpent { get; set; }

    public override void Execute()
    {
        if (!NewBossModeUtils.CanEnter(Hero))
        {
            Toast(LocalizationText.GetString("NOT_ENOUGH_BOSS_ENTRY"));
            return;
        }
        var isTakenOff = ServerOrder.IsBooked(NewBossModeAPI.ConsumeFunction);
        NewBossModeAPI.ConsumeTicket().Place(ServerRequest.Query, reply => reply, reply => Spend(reply, isTakenOff));
    }

    private void Spend(string reply, bool isTakenOff)
    {
        DLog.Log($"consume ticket: {reply}");
        // A join since an earlier try may have taken the key off, too.
        if (!isTakenOff)
            NewBossModeUtils.ConsumeTicket(Hero, Math.Min(1, NewBossModeUtils.CurrentTicket(Hero)));
        OnSpent();
        SaveAndLoadController.Save();
    }
}
