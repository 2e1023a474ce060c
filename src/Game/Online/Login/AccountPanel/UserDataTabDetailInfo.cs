/*
 * Lays out the account panel and runs its sign-out. Build puts the panel together from the link
 * list, the save, load and copy buttons and the sign-out button, and gives some of these parts a
 * component of their own. Showing the panel refreshes the links and the sign-out button through
 * UpdateData. Signing out passes through two questions before SignOutSignal is dispatched.
 */
namespace Vitrail.Online;

/// <summary>The account panel of the settings and of the title's login popup. Its template is <see cref="Build"/>.</summary>
public sealed class UserDataTabDetailInfo : AbsTabDetailInfo
{
    [Child]
    private readonly UserDataTabDetailInfoLink linkAccountTab;

    [Child]
    private readonly Button btn_signOut;

    [Inject]
    private ShowConfirmPopupSignal ShowConfirmPopupSignal { get; set; }

    [Inject]
    private SaveDataToCloudSignal SaveDataToCloudSignal { get; set; }

    [Inject]
    private SignOutSignal SignOutSignal { get; set; }

    /// <summary>A column named "accountTab" that needs about 640 by 380 units.</summary>
    public static SceneObject Build() =>
        Kit.Column(
                "accountTab",
                Kit.Text("lb_notice", "ACCOUNT_IS_LOCAL"),
                Kit.Column("linkAccountTab").Gap(6).With(new UserDataTabDetailInfoLink()),
                Kit.Row(
                        "manageTab",
                        ButtonSaveLoadItemViewTemplate.Make("btn_save", "arrow-up", "BTN_SAVE", "ACCOUNT_SAVE_SUB", Tone.Green).Grow(),
                        ButtonSaveLoadItemViewTemplate.Make("btn_load", "arrow-down", "BTN_LOAD", "ACCOUNT_LOAD_SUB", Tone.Blue).Grow()
                    )
                    .With(new UserDataTabDetailInfoManage()),
                Kit.Row(
                    ButtonSaveLoadItemViewTemplate
                        .Make("btn_copy", "scroll", "COPY_UID", "ACCOUNT_COPY_SUB", Tone.Violet)
                        .Grow()
                        .With(new UserDataTabDetailInfoUID()),
                    ButtonSaveLoadItemViewTemplate.Make("btn_signOut", "back", "BTN_SIGNOUT", "ACCOUNT_SIGN_OUT_SUB", Tone.Red).Grow()
                )
            )
            .With(new UserDataTabDetailInfo());

    public void UpdateData()
    {
        linkAccountTab.UpdateData();
        // Without a linked account there is nothing to sign out of, so the button is switched off.
        btn_signOut.Owner.Active = LoginUtils.IsLinked();
    }

    /// <summary>Runs the show step of a panel that is active already.</summary>
    public void ForceOnShow() => OnShow();

    protected override void OnCreated()
    {
        base.OnCreated();
        // Cancel gets no callback, so that answer changes nothing. The other one leads on to the
        // question about saving.
        btn_signOut.Clicked += () => Ask("CONFIRM_SIGN_OUT", "BTN_SIGNOUT", "CANCEL", AskToSaveFirst);
    }

    protected override void OnShow()
    {
        UpdateData();
        AccountReports.NotePanelOpened();
    }

    /// <summary>
    /// The right answer passes SignOut to the save as its callback, so the sign-out is left to the
    /// save to start. Dispatching both signals in a row would not wait for it. The left answer
    /// signs out without saving.
    /// </summary>
    private void AskToSaveFirst() =>
        Ask("CONFIRM_SAVE_BEFORE_SIGN_OUT", "SAVE", "BTN_SIGNOUT", () => SaveDataToCloudSignal.Dispatch(SignOut), SignOut);

    private void SignOut() => SignOutSignal.Dispatch();

    /// <summary>
    /// The question and both button labels are text keys, translated here. Without onLeft, null is
    /// passed on and the left button has no action from this panel.
    /// </summary>
    private void Ask(string question, string right, string left, Action onRight, Action? onLeft = null) =>
        ShowConfirmPopupSignal.Dispatch(
            new(LocalizationText.GetString(question), LocalizationText.GetString(right), LocalizationText.GetString(left), onRight, onLeft)
        );
}
