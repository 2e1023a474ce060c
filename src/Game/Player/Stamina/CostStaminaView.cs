namespace Vitrail.Player;

/// <summary>What a battle costs, on the buttons that lead into it.</summary>
public sealed class CostStaminaView : Component
{
    [Child]
    private readonly Label lb_cost;

    public void SetupCost(int value) => lb_cost.Text = $"-{value}";

    /// <summary>For templates.</summary>
    public static SceneObject Build(string name) =>
        Kit.Group(name, 90, 30)
            .With(new CostStaminaView())
            .With(Kit.Icon("sp_icon", "lantern", 28).At(-24, 0), Kit.Text("lb_cost", "", TextLook.Strong, 60, pivot: Pivot.Left).At(-6, 0));
}
