/*
 * Polls a count and redraws the counter only when it differs from the one shown last. The kind is
 * fixed at construction and selects the TicketInfo that supplies both the count and the buy
 * action.
 */
namespace Vitrail.Lobby;

/// <summary>A counter of the resource bar. It reads the hero's data in every frame, so it needs no notifications.</summary>
public class TicketView(TicketKind kind) : View
{
    private readonly TicketInfo info = TicketInfo.Of(kind);

    [Child]
    protected readonly Sprite sp_ticket;

    [Child]
    private readonly Label lbTicket;

    [Child]
    private readonly Label lbRecovery;

    [Child]
    private readonly SceneObject wgRecovery;

    private TicketCount? shown;

    public TicketKind Kind { get; } = kind;

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Needs a Button on the same object; TicketViewTemplate adds one under this same
        // condition.
        if (info.Buy is { } buy)
            Get<Button>()!.Clicked += () => buy(GameContext.Latest.InjectionBinder);
    }

    protected override void OnActivated()
    {
        // Forces a redraw after a time off screen. It also prevents a pulse, since a greater-than
        // comparison with null is false.
        shown = null;
        UpdateKey();
    }

    protected override void OnFrame() => UpdateKey();

    private void UpdateKey()
    {
        if (MainCharacterData == null)
            return;
        var count = info.Count(MainCharacterData, ConfigManager);
        // Compares amount, limit and seconds together, so a change of the timer alone also
        // redraws.
        if (count == shown)
            return;
        if (count.Amount > shown?.Amount)
            Pulse();
        shown = count;
        var amount = count.Amount.ToNumberQuantityFormat();
        lbTicket.Text = count.Max is { } max ? $"{amount}/{max}" : amount;
        wgRecovery.Active = count.SecondsToNext > 0;
        lbRecovery.Text = TimeUtils.TimeToStringHmFormat(count.SecondsToNext, changeToSecondFormat: false);
    }

    private void Pulse()
    {
        sp_ticket.Transform.LocalScale = Vector3.One * 1.35f;
        TweenScale.Begin(sp_ticket.Owner, 0.3f, Vector3.One).Easing = Easing.EaseOutCubic;
    }
}
