namespace Vitrail.Lobby;

/// <summary>
/// NotBuilt.Yet(): keeps players from buttons whose screens don't exist. Delete this class, its calls and
/// <see cref="BaseSignal.HasCommand"/> together with <see cref="PendingSignalsBindingConfig"/>.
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
    public static bool CanFollow(QuickPathName target)
    {
        var binder = GameContext.Latest.InjectionBinder;
        BaseSignal? opener = target switch
        {
            QuickPathName.Arena => binder.GetInstance<ShowArenaPopupSignal>(),
            QuickPathName.BloodTower => binder.GetInstance<ShowNewBloodTowerPopupSignal>(),
            _ => null,
        };
        return DeveloperMode.IsOn || opener == null || IsBuilt(opener);
    }

    /// <summary>Takes the plus off the counters that lead to the shop.</summary>
    public static void HideShopPlus(TicketView counter)
    {
        var shop = GameContext.Latest.InjectionBinder.Find<ShowShopResourceSignal>();
        if (counter.Kind is TicketKind.Blood or TicketKind.Soul && shop is { HasCommand: false } && !DeveloperMode.IsOn)
            counter.Owner.FindDeepChild("sp_plus")!.Parent!.Active = false;
    }
}
