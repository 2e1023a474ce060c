/*
 * Checks that the quest can be claimed, records the claim in the hero's arena data and then
 * dispatches its rewards, to be shown in a popup.
 */
namespace Vitrail.Modes;

public sealed class NewArenaClaimQuestSignal : Signal<NewArenaConfig.ArenaQuest>;

/// <summary>Pays a finished quest, once a day.</summary>
public sealed class NewArenaClaimQuestCmd : HeroCmd
{
    [Inject]
    private NewArenaConfig.ArenaQuest Quest { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    public override void Execute()
    {
        if (!NewArenaUtils.CanClaimQuest(Quest, Hero))
            return;
        // Recorded before the payout, so a repeated signal stops at the check above.
        Hero.newArenaData.ClaimQuest(Quest.id);
        AddRewardFromItemInfoSignal.Dispatch(
            new(NewArenaUtils.GetRewards(Quest.rewards, ConfigManager), () => { }, showPopup: true, AddReason.Arena)
        );
    }
}
