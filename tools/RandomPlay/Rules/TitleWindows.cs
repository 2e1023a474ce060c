namespace Vitrail.RandomPlay;

/// <summary>Over the title lie only windows that it opens itself, whatever the scene before was waiting for.</summary>
internal static class TitleWindows
{
    private static readonly Type[] Own =
    [
        typeof(TitleSceneView),
        typeof(SettingPopup1),
        typeof(ConfirmPopup),
        typeof(SimpleMessagePopup),
        typeof(UserDataComparePopup),
        // What the server has booked is paid wherever the player is.
        typeof(BlackMaskPopup),
        typeof(RewardPopup),
        typeof(AllRewardPopup),
    ];

    public static string? FindFault() =>
        GameSession.IsAtTitle && GameSession.OpenScreens.FirstOrDefault(screen => !Own.Contains(screen)) is { } foreign
            ? $"{foreign.Name} lies over the title"
            : null;
}
