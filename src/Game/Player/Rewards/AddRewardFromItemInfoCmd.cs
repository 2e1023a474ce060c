/*
 * Grants a list of rewards one by one, saves, and then either opens a popup or finishes at once.
 * Execute hands each item to Grant, which collects the results in afterProcess; the popup signals
 * and the rewardGenerated listener all receive that same list.
 */
namespace Vitrail.Player;

public sealed class AddRewardFromItemInfoCmd : Command
{
    /// <summary>
    /// Holds what AddRewardToInventory returned, which for a random reward is the drawn item and
    /// not the entry in ItemInfos. A reward that threw is missing, so this can be shorter than
    /// ItemInfos.
    /// </summary>
    private readonly List<AbsRewardLogic> afterProcess = [];

    [Inject]
    private AddRewardParameter Parameter { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private ShowMultiRewardReceiveSignal ShowMultiRewardReceiveSignal { get; set; }

    [Inject]
    private RecurringEventShowAllRewardSignal RecurringEventShowAllRewardSignal { get; set; }

    public override void Execute()
    {
        // A reward may bring others with it.
        for (var i = 0; i < Parameter.ItemInfos.Count; i++)
            Grant(Parameter.ItemInfos[i]);
        // Comes before any popup, so that the gains don't depend on the player closing it. With
        // AllItem this is the only save here, because Finish is not passed on.
        SaveAndLoadController.Save();
        Show();
        Parameter.rewardGenerated?.Invoke(afterProcess);
    }

    /// <summary>A reward that cannot be granted must not block the others.</summary>
    private void Grant(AbsRewardLogic reward)
    {
        try
        {
            // The bonus is added before the grant, so that the inventory and the popup get the
            // same raised amount. It changes the reward object itself, and does nothing to rewards
            // that keep the default IncreaseQuantity.
            reward.IncreaseQuantity(RewardUtils.GetEquipmentBonus(reward, Parameter.rewardReason, Hero, ConfigManager));
            afterProcess.Add(reward.AddRewardToInventory(Hero, Parameter.rewardReason, InjectionBinder));
        }
        catch (Exception error)
        {
            Log.Error($"{reward.GetType().Name} for {Parameter.rewardReason} can't be granted", error);
        }
    }

    private void Show()
    {
        if (!Parameter.showPopup)
            Finish();
        else if (Parameter.ShowRewardType == ShowRewardType.AllItem)
            RecurringEventShowAllRewardSignal.Dispatch(new(afterProcess, Parameter.cameraGroup));
        else
            ShowMultiRewardReceiveSignal.Dispatch(new(afterProcess, Finish) { Group = CameraGroup.UI_4 });
    }

    private void Finish()
    {
        SaveAndLoadController.Save();
        Parameter.finish();
    }
}
