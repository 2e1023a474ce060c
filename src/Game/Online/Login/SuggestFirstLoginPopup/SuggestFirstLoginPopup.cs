/*
 * Lets the player link a provider and then claim blood and soul once. OnCreated wires the buttons,
 * and each showing stores the close callback, lists the rewards and calls UpdateData. Link sends
 * LoginToCloudSignal and refreshes when the answer comes; Claim records the claim, grants the
 * rewards and closes the popup.
 */
namespace Vitrail.Online;

/// <summary>Offers a one-time reward for linking a provider.</summary>
public sealed class SuggestFirstLoginPopup : AbsPopup<ShowSuggestFirstLoginPopupParameter>
{
    private const string LOCALIZE_1 = "FIRST_LINK_DESCRIPTION_1",
        LOCALIZE_2 = "FIRST_LINK_DESCRIPTION_2";

    [Child]
    private readonly LinkProviderItemView facebookLogin;

    [Child]
    private readonly LinkProviderItemView androidLogin;

    [Child]
    private readonly LinkProviderItemView iosLogin;

    [Child("btn_close")]
    private readonly Button btnClose;

    [Child]
    private readonly Button btnClaim;

    [Child]
    private readonly SceneObject claimGlow;

    [Child]
    private readonly Label lbDescription;

    [Child]
    private readonly List<ItemView> itemViews;

    /// <summary>
    /// Replaced at each showing and run by each Hide, whether the popup closes through a claim or
    /// otherwise.
    /// </summary>
    private Action? onClose;

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private LoginToCloudSignal LoginToCloudSignal { get; set; }

    [Inject]
    private SuggestFirstLoginTriggerLogic Trigger { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    protected override bool EnableBack => false;

    /// <summary>
    /// Returns new objects on each call, so the rewards shown and the rewards granted are separate
    /// instances with the same amounts. The template provides two item slots, one for each reward.
    /// </summary>
    private static List<AbsRewardLogic> CreateRewards() => [new BloodRewardLogic(40000), new SoulRewardLogic(500)];

    public override void Hide()
    {
        base.Hide();
        onClose?.Invoke();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btnClose);
        btnClaim.Clicked += Claim;
        facebookLogin.Init(LoginMethod.Facebook, Link);
        androidLogin.Init(LoginMethod.PlayGames, Link);
        iosLogin.Init(LoginMethod.GameCenter, Link);
    }

    protected override void OnShowPopup(ShowSuggestFirstLoginPopupParameter parameter)
    {
        onClose = parameter.OnClose;
        itemViews.ShowRewards(CreateRewards(), Hero, ConfigManager);
        UpdateData();
    }

    private void UpdateData()
    {
        facebookLogin.UpdateStatus();
        androidLogin.UpdateStatus();
        iosLogin.UpdateStatus();
        // Linked and unclaimed is the only usable state: an unlinked player must link first, and a
        // stored claim key keeps the button off. The description depends on the link alone, so it
        // doesn't change back after a claim.
        var canClaim = LoginUtils.IsLinked() && !LoginUtils.UserDataHasClaimRewardLinkedFirebase(UserData);
        btnClaim.SetUsable(canClaim);
        claimGlow.Active = canClaim;
        lbDescription.TextKey = LoginUtils.IsLinked() ? LOCALIZE_2 : LOCALIZE_1;
    }

    /// <summary>
    /// The id is ignored because UpdateData reads the device's record, which is up to date by then.
    /// The popup may be gone before the answer arrives, hence IfAlive.
    /// </summary>
    private void Link(LoginMethod method) => LoginToCloudSignal.Dispatch(_ => this.IfAlive()?.UpdateData(), method);

    private void Claim()
    {
        // Stored before the rewards are dispatched, so code that runs during the dispatch already
        // sees them as claimed.
        UserData.SetKeyValue(new(LoginUtils.LinkRewardKey, true));
        AddRewardFromItemInfoSignal.Dispatch(new(CreateRewards(), () => { }, showPopup: true, AddReason.FirstLogin));
        Trigger.Stop();
        Hide();
    }
}
