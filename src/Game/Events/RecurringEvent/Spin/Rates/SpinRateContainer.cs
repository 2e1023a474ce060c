/*
 * Offers a panel with two number inputs and lists the rates that come back. Request reads the
 * inputs and dispatches the rate signal for the last selected event; OnShow writes the resulting
 * rates into the rows.
 */
namespace Vitrail.Events;

/// <summary>For developers: how often the server draws each slot of the wheel.</summary>
public sealed class SpinRateContainer : View
{
    /// <summary>
    /// Also the limit of visible results, since OnShow fills only existing rows.
    /// </summary>
    private const int MaxRows = 14;

    [Child]
    private readonly List<Label> rows;

    [Child]
    private readonly TextInput spinCount;

    [Child]
    private readonly TextInput peopleSpin;

    [Child]
    private readonly Button btnMeasure;

    [Inject]
    private GetSpinRateRequestSignal GetSpinRateRequestSignal { get; set; }

    public static SceneObject Build(string name) =>
        Kit.Frame(
                name,
                Kit.Row(
                    Kit.TextInput("spinCount", "SPIN", 150, limit: 6),
                    Kit.Icon("sp_people", "user", 32),
                    Kit.TextInput("peopleSpin", "", 150, limit: 6),
                    Kit.Button("btnMeasure", "BTN_OK")
                ),
                Kit.Column("rows", Enumerable.Range(0, MaxRows).Select(i => Kit.Text($"row_{i}"))).Gap(2)
            )
            .With(new Panel())
            .With(new PressArea())
            .With(new SpinRateContainer());

    public void OnShow(SpinRateData[] rates)
    {
        // Clears all rows first, because the pairing below stops at the shorter list: 8 rates
        // after 14 would otherwise leave 6 old rows standing.
        rows.ForEach(row => row.Text = "");
        foreach (var (row, rate) in rows.Zip(rates))
            row.Text = $"GachaId : {rate.gId} Rate : {rate.rate} Amount appear : {rate.count}";
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnMeasure.Clicked += Request;
    }

    private void Request()
    {
        // Both inputs must parse as whole numbers; if either is empty or not a number, no request
        // is sent.
        if (int.TryParse(spinCount.Text, out var spins) && int.TryParse(peopleSpin.Text, out var people))
            GetSpinRateRequestSignal.Dispatch(RecurringEventUtils.LastSelectedEventId, new(spins, people));
    }
}
