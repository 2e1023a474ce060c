/*
 * Switches between three sibling panels with one button each. OnCreated wires the buttons to the
 * Click methods and opens the upgrade panel; each Click method hands its container to Show, which
 * alone sets the panels' Active state.
 */
namespace Vitrail.Collection;

/// <summary>Shows one of three panels, the upgrade panel first.</summary>
public sealed class EquipmentButtonTabView : View
{
    [Child]
    private readonly Button btnUpgrade;

    [Child]
    private readonly Button btnRefine;

    [Child]
    private readonly Button btnRework;

    [Child]
    private readonly SceneObject upgradeContainer;

    [Child]
    private readonly SceneObject refineContainer;

    [Child]
    private readonly SceneObject reworkContainer;

    public void ClickUpgrade() => Show(upgradeContainer);

    public void ClickRefine() => Show(refineContainer);

    public void ClickRework() => Show(reworkContainer);

    protected override void OnCreated()
    {
        base.OnCreated();
        btnUpgrade.Clicked += ClickUpgrade;
        btnRefine.Clicked += ClickRefine;
        btnRework.Clicked += ClickRework;
        ClickUpgrade();
    }

    private void Show(SceneObject shown)
    {
        // Assigning all three panels leaves exactly one active, whatever was active before: after
        // ClickRefine the flags are false, true, false.
        foreach (var panel in new[] { upgradeContainer, refineContainer, reworkContainer })
            panel.Active = panel == shown;
    }
}
