/*
 * Reads an amount and hands it to the action from the last Prepare, without knowing what is being
 * added. One page serves several buttons, so Prepare replaces the label, action and amount
 * together.
 */
namespace Vitrail.Lobby;

/// <summary>Asks for an amount.</summary>
public sealed class AddResourceContainer : AbsDevToolPage
{
    public const int DefaultAmount = 1_000_000;

    [Child]
    private readonly TextInput InputField;

    [Child]
    private readonly Button btnAdd;

    [Child]
    private readonly Label lb_buttonAdd;

    private Action<int>? onAdd;

    public static SceneObject Build(string name) =>
        Layout(name, [Kit.TextInput("InputField")], Kit.Button("btnAdd", "", label: "lb_buttonAdd")).With(new AddResourceContainer());

    public void Prepare(string buttonText, Action<int> onAdd, int amount = DefaultAmount) =>
        (lb_buttonAdd.Text, this.onAdd, InputField.Text) = (buttonText, onAdd, $"{amount}");

    protected override void OnCreated()
    {
        base.OnCreated();
        btnAdd.Clicked += Add;
    }

    private void Add()
    {
        // A number too large for int also fails to parse and is logged, while zero and negatives
        // are dropped silently. The page stays open, so another click adds the amount again.
        if (!int.TryParse(InputField.Text, out var amount))
            Log.Info($"\"{InputField.Text}\" is not an integer");
        else if (amount > 0)
            onAdd?.Invoke(amount);
    }
}
