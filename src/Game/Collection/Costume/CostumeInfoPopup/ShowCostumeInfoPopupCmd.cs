/*
 * Opens the panel of an owned costume. The parameter sent with the signal tells the popup which
 * costume to show and on which side, and the asset path leads to CostumeInfoPopupTemplate.
 */
namespace Vitrail.Collection;

public sealed class ShowCostumeInfoPopupSignal : Signal<CostumeInfoPopupParameter>;

public sealed class CostumeInfoPopupParameter(CostumeCollectData costume, CostumeInfoPopupParameter.Slide side) : AbsShowPopupParameter
{
    /// <summary>The side of the screen on which the panel is shown.</summary>
    public enum Slide
    {
        Right = 0,
        Left = 1,
    }

    public CostumeCollectData CostumeCollectData { get; } = costume;
    /// <summary>
    /// CostumeInfoPopup compares this with Left only; any other value selects the right sheet.
    /// </summary>
    public Slide SlideView { get; } = side;
}

public sealed class ShowCostumeInfoPopupCmd : AbsShowPopupCmd<CostumeInfoPopup, CostumeInfoPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.COSTUME_INFO_POPUP;
}
