/*
 * Shows the hero's current and maximum Glow as text and as a filled bar, redrawn only when either
 * number differs from what was last shown. A hero without the component hides the bar.
 */
namespace Vitrail.Battle;

/// <summary>The hero's Glow.</summary>
public sealed class AetherResourcesBar : Component
{
    [Child]
    private readonly Label lb_value;

    private AetherComponent? aetherComponent;
    /// <summary>
    /// Starts at -1 so that even a first reading of 0 is drawn.
    /// </summary>
    private (int Value, int Max) shown = (-1, -1);

    public void OnAttachEntity(Entity entity)
    {
        aetherComponent = entity.GetComponent<AetherComponent>();
        Owner.Active = aetherComponent != null;
    }

    /// <summary>Polled, because a change of the capacity raises no event.</summary>
    protected override void OnLateFrame()
    {
        if (aetherComponent == null || shown == (aetherComponent.ShowValue(), aetherComponent.ShowMaxValue()))
            return;
        shown = (aetherComponent.ShowValue(), aetherComponent.ShowMaxValue());
        lb_value.Text = $"{shown.Value}/{shown.Max}";
        // The cast prevents integer division: 30 of 120 gives 0.25, not 0.
        Get<ProgressBar>()!.Value = (float)shown.Value / shown.Max;
    }
}
