namespace Vitrail.Lobby;

/// <summary>Blocks input over every other popup. It is clear until it is faded in.</summary>
public sealed class TopMaskPopup : AbsMaskPopup
{
    protected override void OnShowPopup(AbsShowPopupParameter parameter) => spriteMask.Alpha = 0;
}
