/*
 * Shows one reward of a level and lets the player claim it. Show stores the level, the pass and
 * the reward, then ShowStatus paints the marks from Status, which is worked out from the hero's
 * data at each read instead of being stored. A press runs Claim, which explains the lock or
 * dispatches the claim with ShowStatus as its callback, so the view repaints itself afterwards.
 */
namespace Vitrail.Economy;

/// <summary>The normal or the premium reward of one level.</summary>
public sealed class PassRewardView : View
{
    [Child]
    private readonly SceneObject icon_notify;

    [Child]
    private readonly ItemView item;

    [Child]
    private readonly SceneObject mask;

    [Child]
    private readonly SceneObject lockMark;

    private int level;
    private bool isNormal;
    private AbsRewardLogic? reward;

    public PassShopItemView.Status Status => LevelPassUtils.StatusOf(level, isNormal, Hero);

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ClaimRewardLevelPassSignal ClaimRewardLevelPassSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    public void Show(int level, bool isNormal)
    {
        (this.level, this.isNormal) = (level, isNormal);
        var config = ConfigManager.GetConfig<GrowthPassConfig>();
        var row = isNormal ? config.GetRewardNormal(level) : config.GetRewardPremium(level);
        reward = ShopUtils.CreateReward(row.ItemType, row.value, row.quantity, ConfigManager);
        ShowStatus();
    }

    /// <summary>Also called by the reward's window, which may outlive the shop.</summary>
    private void ShowStatus()
    {
        if (!IsAlive)
            return;
        var status = Status;
        lockMark.Active = status == PassShopItemView.Status.Lock;
        icon_notify.Active = status == PassShopItemView.Status.Available;
        mask.Active = status == PassShopItemView.Status.CantClaim;
        // With no reward the item is hidden and no press handler is set, which the reward! in
        // Claim relies on.
        if (reward == null)
        {
            item.Hide();
            return;
        }

        item.ShowWithTooltip(reward, Hero, ConfigManager);
        item.ShowTaken(status == PassShopItemView.Status.Claimed);
        if (status == PassShopItemView.Status.Available)
            item.SetUnselect();
        // Claimed and CantClaim end here without the claim handler. Lock goes on, so that a press
        // can tell the player to buy the pass.
        if (status is not (PassShopItemView.Status.Available or PassShopItemView.Status.Lock))
            return;
        item.EnableCollider();
        item.Get<PressArea>()!.Clicked.Set(Claim);
    }

    private void Claim()
    {
        if (Status == PassShopItemView.Status.Lock)
        {
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("BUY_PROGRESS_PACK")));
            return;
        }
        // Has to precede the dispatch, because the focus must already have moved when the reward's
        // window opens.
        EnterNext();
        ClaimRewardLevelPassSignal.Dispatch(new(level, isNormal, reward!, ShowStatus));
    }

    /// <summary>The frame returns to the next reward of the pass when the window of this one closes.</summary>
    private void EnterNext()
    {
        if (Owner.GetInParents<ScrollView>() is not { } list)
            return;
        // This reward is still Available here, as its claim is dispatched only afterwards; without
        // other != this the search could return it. Rewards of the other pass are left out.
        var next = list
            .Owner.GetAllInChildren<PassRewardView>()
            .FirstOrDefault(other => other != this && other.isNormal == isNormal && other.Status == PassShopItemView.Status.Available);
        // With nothing else to claim in this pass, the focus and the scroll position stay as they
        // are.
        if (next == null)
            return;
        list.ScrollIntoView(next.Owner);
        Focus.Enter(next.item.Owner);
    }
}
