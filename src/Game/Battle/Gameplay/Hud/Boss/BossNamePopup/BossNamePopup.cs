/*
 * Fades in a boss's name when Show is called directly; OnShowPopup does nothing here.
 */
namespace Vitrail.Battle;

public sealed class BossNamePopup : AbsPopup
{
    [Child]
    private readonly TweenAlpha container;

    [Child]
    private readonly Label lb_name;

    protected override bool EnableBack => false;

    /// <param name="delay">Seconds before the name fades in.</param>
    public void Show(string name, float delay)
    {
        Owner.Active = true;
        lb_name.Text = name;
        // Set before the restart, so that this run already uses it.
        container.Delay = delay;
        container.Restart();
    }

    protected override void OnShowPopup(AbsShowPopupParameter parameter) { }
}
