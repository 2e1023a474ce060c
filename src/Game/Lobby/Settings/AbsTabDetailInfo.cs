/*
 * Switches a settings panel on and off, activating its owner before OnShow runs.
 */
namespace Vitrail.Lobby;

/// <summary>One panel of the settings.</summary>
public abstract class AbsTabDetailInfo : View
{
    public void Show()
    {
        Owner.Active = true;
        OnShow();
    }

    public void Hide() => Owner.Active = false;

    protected abstract void OnShow();
}
