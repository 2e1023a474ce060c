/*
 * Keeps the number of the current style, which the corner button advances, and looks up the
 * surfaces of styles 1 and 3 by name.
 */
namespace Vitrail.Foundation.SceneParts;

/// <summary>For developers' scenes: a button that cycles through the three weapon styles.</summary>
public sealed class WeaponSwitch : Component
{
    private const int StyleCount = 3;

    public int currentStyle = 2;

    private SceneObject? button;

    public Surface? FindWeaponStyle1Renderer() => FindSurface("weapon");

    public Surface? FindWeaponStyle3Renderer() => FindSurface("weapon3");

    /// <summary>
    /// From the initial 2 the clicks give 3, 1, 2: 3 % 3 + 1 is 1.
    /// </summary>
    protected override void OnStarted() =>
        button = CornerButton.Show("btn_switch", "Switch", () => currentStyle = currentStyle % StyleCount + 1);

    protected override void OnDestroyed() => button?.Destroy();

    /// <summary>
    /// Gives null if any step of the path is missing.
    /// </summary>
    private Surface? FindSurface(string name) => Owner.FindChild(Figures.RendererName)?.FindChild(name)?.Get<Surface>();
}
