namespace Vitrail.Player;

/// <summary>What a battle costs, on the buttons that lead into it.</summary>
public sealed class CostStaminaView : Component
{
    [Child]
    private readonly Label lb_cost;

    public void SetupCost(int value) => lb_cost.Text = $"-{value}";

    public void ShowFree() => lb_cost.Text = LocalizationText.GetString("FREE");

    /// <summary>For templates.</summary>
    public static SceneObject Build(string name) => Kit.Price(name, "lantern", label: "lb_cost").With(new CostStaminaView());
}
