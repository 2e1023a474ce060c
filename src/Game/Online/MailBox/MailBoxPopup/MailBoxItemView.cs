/*
 * Draws one mail and handles its claim and its end. Show puts a mail into mailBoxItemData, which
 * the other methods read, and may be called again with another one. The claim button dispatches
 * ClaimMailRewardSignal, and the reply comes back to OnClaimed, which updates the hero's cache and
 * redraws the claim state.
 */
namespace Vitrail.Online;

/// <summary>One mail of the list. Rows are reused.</summary>
public sealed class MailBoxItemView : View
{
    [Child]
    private readonly Label lbName;

    [Child]
    private readonly Label lb_Message;

    [Child]
    private readonly Countdown timer;

    [Child]
    private readonly List<ItemView> listItemView;

    [Child]
    private readonly Button btnClaim;

    [Child("sp_claimed")]
    private readonly SceneObject mask;

    private MailBoxItemData mailBoxItemData;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ClaimMailRewardSignal ClaimMailRewardSignal { get; set; }

    [Inject]
    private OnMailExpireSignal OnMailExpireSignal { get; set; }

    public void Show(MailBoxItemData mail)
    {
        mailBoxItemData = mail;
        var secondsLeft = mail.endedAt - TimeUtils.CurrentUtcTimeInSecond();
        // With endedAt 1000, a mail shown at second 1000 has 0 left and is hidden, while at 999 it
        // has 1 left and gets a countdown.
        if (secondsLeft < 1)
        {
            Expire();
            return;
        }
        // A reused row may still be inactive from an earlier Hide.
        Owner.Active = true;
        lbName.Text = mail.title;
        lb_Message.Text = mail.message;
        listItemView.ShowRewards(RecurringEventUtils.GenerateListRewardLogic(ConfigManager, Hero, mail.rewards), Hero, ConfigManager);
        timer.Start(secondsLeft, Expire);
        ShowClaimStatus();
    }

    public void Hide() => Owner.Active = false;

    protected override void OnCreated()
    {
        base.OnCreated();
        btnClaim.Clicked += ClickButton;
    }

    private void ShowClaimStatus()
    {
        // A mail without rewards shows neither the claimed mark nor the button, whatever its
        // isClaimed says.
        var hasRewards = mailBoxItemData.rewards.Count > 0;
        mask.Active = hasRewards && mailBoxItemData.isClaimed;
        btnClaim.Owner.Active = hasRewards && !mailBoxItemData.isClaimed;
        // The countdown goes once the rewards are claimed. A mail without rewards keeps it unless
        // it is endless.
        timer.Owner.Active = !mask.Active && mailBoxItemData.endedAt != MailBoxItemData.Endless;
    }

    private void Expire()
    {
        // The signal leads to ClearCacheIds, so later page requests no longer send the stored ids.
        if (mailBoxItemData.type == MailBoxItemData.CachedType)
            OnMailExpireSignal.Dispatch();
        Hide();
    }

    private void ClickButton()
    {
        // The row may show another mail by the time of the reply.
        var mail = mailBoxItemData;
        ClaimMailRewardSignal.Dispatch(new(mail.id, _ => OnClaimed(mail)));
    }

    private void OnClaimed(MailBoxItemData mail)
    {
        // The cache is updated even if the row has gone, because the lobby icon and a reopened
        // mailbox read it. Only the redraw needs a living view.
        MailBoxCacheStaticData.Of(Hero).UpdateMailClaimStatus([mail.id]);
        if (IsAlive)
            ShowClaimStatus();
    }
}
