/*
 * Tells the receiver of the signal where a bundle popup was opened from, as a value fixed at
 * construction.
 */
namespace Vitrail.Lobby;

public sealed class CharactersBundlePopupSignal : Signal<CharactersBundlePopupParameter>;

public sealed class CharactersBundlePopupParameter(CharactersBundlePopupParameter.Source source) : AbsShowPopupParameter
{
    public enum Source
    {
        MainScene = 0,
        Shop = 1,
        CharacterSelect = 2,
    }

    public Source source { get; } = source;
}
