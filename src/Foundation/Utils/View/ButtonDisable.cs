namespace Vitrail.Foundation;

/// <summary>Lays a shade over a control and takes its presses away.</summary>
public sealed class ButtonDisable : Component
{
    [Child]
    private readonly SceneObject wg_Disable;

    public void SetDisable(bool disable)
    {
        wg_Disable.Active = disable;
        if (Get<PressArea>() is { } area)
            area.Enabled = !disable;
    }
}
