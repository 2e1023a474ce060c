/*
 * Creates the rows for the login methods offered on Android at the first UpdateData and refreshes
 * their status at each one. A press on a row dispatches LoginToCloudSignal with OnLogin as its
 * callback. A non-empty user id then leads to the load service's Check, and its answer dispatches
 * RefreshUserTabSignal, which the tab's mediator listens to.
 */
namespace Vitrail.Online;

/// <summary>One row for each provider that is offered; they are the same on every device.</summary>
public sealed class UserDataTabDetailInfoLink : View
{
    private List<LinkProviderItemView>? rows;

    [Inject]
    private LoginToCloudSignal LoginToCloudSignal { get; set; }

    [Inject]
    private RefreshUserTabSignal RefreshUserTabSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    public void UpdateData()
    {
        // Built only once, because AddRow instantiates a template at each call and a second run
        // would duplicate the rows.
        rows ??=
        [
            .. LoginUtils
                .AllLoginMethods.Where(method => LoginUtils.IsValidLoginMethodForPlatform(LoginPlatform.Android, method))
                .Select(AddRow),
        ];
        rows.ForEach(row => row.UpdateStatus());
    }

    private LinkProviderItemView AddRow(LoginMethod method)
    {
        var row = TemplateUtils.InstantiateTemplate(Owner, AssetPaths.LINK_PROVIDER_ITEM_VIEW)!.Get<LinkProviderItemView>()!;
        row.Owner.Name = $"{method}ProviderContainer";
        row.Init(method, Link);
        return row;
    }

    private void Link(LoginMethod method)
    {
        LoginToCloudSignal.Dispatch(OnLogin, method);
        AccountReports.CountRequest(LoginAccountData.KEY_LOGIN_DATA);
    }

    private void OnLogin(string userId)
    {
        // An empty id ends the chain here, without a check, a refresh or a toast.
        if (userId != "")
            LoginUtils.GetLoadService().Check(OnChecked);
    }

    private void OnChecked(LoadResult result)
    {
        // Comes before the error test, so a failed check refreshes the tab too.
        RefreshUserTabSignal.Dispatch();
        if (result.ErrorCode != ErrorCode.NONE)
            ShowTooltipPopupSignal.Dispatch(new(result.ErrorCode.ToLocalize()));
    }
}
