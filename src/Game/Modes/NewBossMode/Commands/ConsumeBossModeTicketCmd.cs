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
            Toast(LocalizationText.GetString("NOT_ENOUGH_BOSS_ENTRY"));
        else
            NewBossModeAPI.ConsumeTicket().Place(ServerRequest.Query, reply => reply, Spend);
    }

    private void Spend(string reply)
    {
        DLog.Log($"consume ticket: {reply}");
        // A join since an earlier try has already taken the key off.
        NewBossModeUtils.ConsumeTicket(Hero, Math.Min(1, NewBossModeUtils.CurrentTicket(Hero)));
        OnSpent();
        SaveAndLoadController.Save();
    }
}
