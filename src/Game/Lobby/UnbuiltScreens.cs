namespace Vitrail.Lobby;

/// <summary>
/// NotBuilt.Yet(): keeps players from buttons whose screens don't exist. Delete this class, its calls and
/// <see cref="BaseSignal.HasCommand"/>.
/// </summary>
public static class UnbuiltScreens
{
    public static bool IsBuilt(BaseSignal opener) => opener.HasCommand;

    /// <summary>Hides a button if none of its signals has a command. Developers see every button.</summary>
    public static void Hide(Button button, params BaseSignal[] openers)
    {
        if (!DeveloperMode.IsOn && !openers.Any(IsBuilt))
            button.Owner.Active = false;
    }

    /// <summary>Whether a link has a screen to lead to. Developers are offered every link.</summary>
    public static bool CanFollow(QuickPathName target) =>
        target switch
        {
            QuickPathName.BloodTower => !Hides(FeatureName.BloodTower),
            _ => true,
        };

    /// <summary>Whether the feature's button is hidden from the player, so that it must not be announced either.</summary>
    public static bool Hides(FeatureName feature) =>
        !DeveloperMode.IsOn && OpenerOf(feature, GameContext.Latest.InjectionBinder) is { HasCommand: false };

    private static BaseSignal? OpenerOf(FeatureName feature, InjectionBinder binder) =>
        feature switch
        {
            FeatureName.ShopCard or FeatureName.Wing => binder.GetInstance<ShowShopCardPopupSignal>(),
            FeatureName.Pet => binder.GetInstance<ShowPetPopupSignal>(),
            FeatureName.BloodTower => binder.GetInstance<ShowNewBloodTowerPopupSignal>(),
            _ => null,
        };
}
