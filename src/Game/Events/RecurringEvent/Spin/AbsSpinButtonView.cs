/*
 * Gives spin buttons a shared price display and click path. OnShow compares the tickets with the
 * button's spin count and keeps the result in HasTickets. OnClick reads it to either request the
 * spins or offer the bundles tab, so OnShow has to run before a click can be judged.
 */
namespace Vitrail.Events;

/// <summary>A button that asks for spins, and leads to the bundles when the tickets don't suffice.</summary>
public abstract class AbsSpinButtonView(int spinCount) : View
{
    private const int IconSize = 30;

    [Child]
    private readonly Sprite iconTicket;

    [Child]
    private readonly Label lb_price;

    /// <summary>
    /// Changes only in OnShow, so after the ticket count changes OnShow must run again.
    /// </summary>
    protected bool HasTickets { get; private set; }

    [Inject]
    private RecurringEventSpinRequestSignal RecurringEventSpinRequestSignal { get; set; }

    [Inject]
    private ShowConfirmPopupSignal ShowConfirmPopupSignal { get; set; }

    [Inject]
    private SwitchEventTabSignal SwitchEventTabSignal { get; set; }

    public virtual void OnShow(RecurringEventProgressServer progress)
    {
        // For ten spins, 10 tickets suffice and 9 do not.
        HasTickets = progress.totalLuckySpin >= spinCount;
        iconTicket.Show(AtlasNames.ATLAS_ELEMENT, RecurringEventUtils.SelectedSpinTicketIconName);
        iconTicket.FitInto(IconSize, IconSize);
        lb_price.Text = $"{spinCount}";
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Get<Button>()!.Clicked += OnClick;
    }

    protected virtual void OnClick()
    {
        if (HasTickets)
            SpinRequest(SPIN_X1_BUTTON_STATUS.NORMAL, $"x{spinCount}");
        else
            ShowConfirmPopupSignal.Dispatch(
                RecurringEventUtils.OfferBundles(
                    "LUCKYSPIN_NOT_ENOUGH_TICKET",
                    () => SwitchEventTabSignal.Dispatch(RecurringEventTabType.BUNDLE)
                )
            );
    }

    /// <summary>
    /// The payment travels as the enum value's name, while the metric type is free text such as
    /// x10.
    /// </summary>
    protected void SpinRequest(SPIN_X1_BUTTON_STATUS payment, string metricSpinType) =>
        RecurringEventSpinRequestSignal.Dispatch(new(RecurringEventUtils.LastSelectedEventId, spinCount, $"{payment}", metricSpinType));
}

public sealed class SpinX10RequestButtonView() : AbsSpinButtonView(Spins)
{
    public const int Spins = 10;
}
