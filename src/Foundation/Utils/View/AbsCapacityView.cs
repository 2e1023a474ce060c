/*
 * Polls the subclass's two numbers every frame once the view is registered, so a changed value
 * reaches the label without any event, while button clicks go straight to OnBuyMore.
 */
namespace Vitrail.Foundation;

/// <summary>"12/60", and a button for more room.</summary>
public abstract class AbsCapacityView : View
{
    [Child]
    private readonly Button btnBuyMore;

    [Child]
    private readonly Label lbQuantity;

    protected abstract int CurrentValue { get; }
    protected abstract int MaxValue { get; }

    protected abstract void OnBuyMore();

    protected override void OnCreated()
    {
        base.OnCreated();
        btnBuyMore.Clicked += OnBuyMore;
    }

    protected override void OnFrame()
    {
        if (registeredWithContext)
            lbQuantity.Text = $"{CurrentValue}/{MaxValue}";
    }
}
