namespace Vitrail.Online;

public sealed class ShowUserDataComparerPopupSignal : Signal<ShowUserDataComparerPopupParameter>;

/// <param name="onAccept">Runs after the player has confirmed twice.</param>
/// <param name="isSave">The local data is to replace the cloud's; otherwise the reverse.</param>
public sealed class ShowUserDataComparerPopupParameter(UserData localData, UserData cloudData, Action onAccept, bool isSave)
    : AbsShowPopupParameter
{
    public UserData LocalData { get; } = localData;
    public UserData CloudData { get; } = cloudData;
    public Action OnAccept { get; } = onAccept;
    public bool IsSave { get; } = isSave;
}

public sealed class ShowUserDataComparerPopupCmd : AbsShowPopupCmd<UserDataComparePopup, ShowUserDataComparerPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.USER_DATA_COMPARER_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
