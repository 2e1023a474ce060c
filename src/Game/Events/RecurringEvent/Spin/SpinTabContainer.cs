/*
 * Shows the spin tab of an event and starts its wheel. Fill hands the parts of eventData to the
 * child views and can run again whenever the data changes, while SpinWheel only passes a reply of
 * the server on to the wheel controller. The slots that SpinWheel looks for are those that Fill
 * has shown before.
 */
namespace Vitrail.Events;

/// <summary>The lucky wheel with its buttons, guarantees and chests.</summary>
public sealed class SpinTabContainer() : TabContainer(RecurringEventTabType.SPIN)
{
    /// <summary>
    /// The highlight reaches its top speed at step 8, as 8 + 2 * 8 = 24.
    /// </summary>
    private static readonly SpinWheelSpeed Speed = new(initialSpeed: 8, maxSpeed: 24, acceleration: 2, spinLoop: 2);

    [Child]
    private readonly EventTimer timer;

    [Child("lb_countGuarantee")]
    private readonly Label lb_guarantee;

    [Child]
    private readonly SpinX1RequestButtonView spinX1Button;

    [Child]
    private readonly SpinX10RequestButtonView spinX10Button;

    [Child]
    private readonly RecurringEventChestContainer chestContainer;

    [Child]
    private readonly RecurringEventSpinWheelController spinWheelController;

    [Child]
    private readonly SceneObject guaranteeUniqueRewardParent;

    [Child]
    private readonly RecurringEventCostumePreview previewReward;

    private GuaranteeUniqueRewardView? guaranteedContainer;

    /// <summary>
    /// The parentId of each reward is matched with the SpinId of a slot; the first reward decides
    /// where the highlight stops.
    /// </summary>
    public void SpinWheel(RecurringEventSpinResponse reply, Action onEndSpinWheel) =>
        spinWheelController.SpiningWheel(Speed, Array.ConvertAll(reply.rewardItems, reward => reward.parentId), onEndSpinWheel);

    protected override void Fill()
    {
        timer.Show(eventData.exchangeRewardDate);
        spinX1Button.OnShow(eventData.userEventProgress);
        spinX10Button.OnShow(eventData.userEventProgress);
        chestContainer.Show(eventData.toggleGachaChest ? eventData.listChestItemData : [], eventData.userEventProgress);
        ShowGuaranteed();
        spinWheelController.ShowSpinWheel(eventData.listSpinItemData);
        previewReward.Show(eventData);
    }

    private void ShowGuaranteed()
    {
        var (count, epic) = (eventData.luckyWheelConfig.countGuaranteed, eventData.luckyWheelConfig.epicRewardGuaranteed);
        lb_guarantee.Text = string.Format(LocalizationText.GetString(count.localizeKey), eventData.guaranteeLegendary);
        var hasEpic = Utils.IsPlainName(epic.prefabId);
        // Built at most once and then reused. If the template gives no view, the field stays null
        // and the next Fill tries again.
        if (hasEpic && guaranteedContainer == null)
        {
            guaranteedContainer = TemplateUtils
                .InstantiateTemplate(guaranteeUniqueRewardParent, RecurringEventUtils.PrefabFolder + epic.prefabId)
                ?.Get<GuaranteeUniqueRewardView>();
        }
        // The wheel is newer than the settings once a companion has been won.
        var best = Array.Find(eventData.listSpinItemData, slot => slot.tier == (int)RewardSpinTier.EPIC);
        // Prefers the first item of the wheel's EPIC slot, and falls back on the configured item
        // when there is no such slot or it is empty.
        guaranteedContainer?.OnShow(epic.localizeKey, best?.items.FirstOrDefault() ?? epic.item);
        guaranteedContainer?.Owner.Active = hasEpic;
    }
}
