/*
 * Turns the due milestone ids in the hero's data into rewards and grants them in one batch.
 */
namespace Vitrail.Economy;

/// <summary>Grants the milestones of the board that are due, if any.</summary>
public sealed class AddMilestoneRewardSignal : Signal;

public sealed class AddMilestoneRewardCmd : Command
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    public override void Execute()
    {
        var due = Hero.iaaData.dueMilestoneIds;
        if (due.Count == 0)
            return;
        // ConvertAll fills a new list, so the rewards survive the clearing. The ids are cleared
        // before the dispatch, so a repeated signal finds nothing to grant twice.
        var rewards = due.ConvertAll(id => IaaUtils.GetMilestoneReward(ConfigManager, id));
        due.Clear();
        AddRewardFromItemInfoSignal.Dispatch(new(rewards, () => { }, showPopup: true, AddReason.AdsFreeRewardsMilestone));
    }
}
