namespace Vitrail.Lobby;

/// <summary>A popup without content, template or show command.</summary>
public sealed class UnlockCharacterPopup : AbsPopup
{
    protected override bool EnableBack => true;

    protected override void OnShowPopup(AbsShowPopupParameter parameter) { }
}
