namespace Vitrail.Lobby;

/// <summary>NotBuilt.Yet(): signals that are dispatched but have no command. Remove a line when its feature binds one.</summary>
public sealed class PendingSignalsBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        injectionBinder.BindSingleton<OnClaimRewardSignal>();
        injectionBinder.BindSingleton<ShowDailyLoginPopupSignal>();
    }
}
