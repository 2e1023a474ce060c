/*
 * Selects a tab through the Toggle on its object and switches its notification dot.
 */
namespace Vitrail.Modes;

public sealed class BloodTowerPassTabView : Component
{
    [Child("notification")]
    private readonly SceneObject notify;

    public void Select() => Get<Toggle>()!.Value = true;

    public void SetNotify(bool isShown) => notify.Active = isShown;
}
