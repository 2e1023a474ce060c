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

    public Source SourceOfOpen { get; } = source;

    /// <summary>Opens at the last bundle instead of the first.</summary>
    public bool Revere { get; init; }

    /// <summary>Opens at this bundle, if it is on offer.</summary>
    public int? BundleId { get; init; }

    public Action? OnClose { get; init; }
}

public sealed class CharactersBundlePopupCmd : AbsShowPopupCmd<CharactersBundlePopup, CharactersBundlePopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.ALL_CHARACTERS_BUNDLE2;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
