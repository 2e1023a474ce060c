/*
 * Connects the settings' signals to the commands that open popups, and their views to mediators.
 */
namespace Vitrail.Lobby;

public sealed class SettingBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        // A singleton, so that SettingRows dispatches the same instance to which
        // ControlTabDetailInfoMediator listens.
        injectionBinder.BindSingleton<UpdateUserInputLayoutSignal>();
        commandBinder.Bind<ShowSettingPopupSignal, ShowSettingPopupCmd>();
        commandBinder.Bind<ShowCreditPopupSignal, ShowCreditPopupCmd>();
        mediationBinder.Bind<SettingPopup, SettingPopupMediator>();
        mediationBinder.Bind<ControlTabDetailInfo, ControlTabDetailInfoMediator>();
    }
}
