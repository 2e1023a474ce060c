/*
 * Connects the account features' signals to the commands that carry them out, and the account tab
 * to its mediator.
 */
namespace Vitrail.Online;

public sealed class LoginBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        // These two have no command here. Sender and listener must share one instance, or a
        // dispatch wouldn't reach the listener.
        injectionBinder.BindSharedSingleton<RefreshUserTabSignal>();
        injectionBinder.BindSharedSingleton<HideSettingPopupSignal>();
        // Dispatching the first type runs the second, which receives the signal's arguments by
        // injection: the Action of SaveDataToCloudSignal becomes OnSaved in SaveDataToCloudCmd.
        commandBinder.Bind<SaveDataToCloudWithCallbackSignal, SaveDataToCloudWithCallbackCmd>();
        commandBinder.Bind<ShowLoginPopupSignal, ShowLoginPopupCmd>();
        commandBinder.Bind<SaveDataToCloudSignal, SaveDataToCloudCmd>();
        commandBinder.Bind<LoadDataFromCloudSignal, LoadDataFromCloudCmd>();
        commandBinder.Bind<LoginToCloudSignal, LoginToCloudCmd>();
        commandBinder.Bind<LoadUserDataSuccessSignal, LoadUserDataSuccessCmd>();
        commandBinder.Bind<SignOutSignal, SignOutCmd>();
        commandBinder.Bind<ShowUserDataComparerPopupSignal, ShowUserDataComparerPopupCmd>();
        commandBinder.Bind<ShowTitleSceneLoginSignal, ShowTitleSceneLogginCmd>();
        commandBinder.Bind<ShowSuggestFirstLoginPopupSignal, ShowSuggestFirstLoginPopupCmd>();
        // Without this pair, RefreshUserTabSignal would not update the tab.
        mediationBinder.Bind<UserDataTabDetailInfo, UserDataTabDetailInfoMediator>();
    }
}
