/*
 * Sorts and shows the quests with a countdown to the day's end. Each row gets OnShow as its
 * callback, so a claim sorts the list again, scrolls it back and updates the popup's status.
 */
namespace Vitrail.Modes;

/// <summary>The day's quests: first those that can be claimed, last those that were.</summary>
public sealed class ArenaContentQuest : AbsArenaContent
{
    [Child]
    private readonly ScrollView scQuest;

    [Child]
    private readonly SceneObject tbQuest;

    [Child]
    private readonly Countdown remain;

    protected override void OnShow()
    {
        // False sorts before true: claimable quests come first, then unfinished ones, then claimed
        // ones.
        var quests = ConfigManager
            .GetConfig<NewArenaConfig>()
            .TotalQuest()
            .OrderBy(quest => !NewArenaUtils.CanClaimQuest(quest, Hero))
            .ThenBy(quest => Hero.newArenaData.HasClaimedQuest(quest.id));
        Fill<ArenaBattleQuestView, NewArenaConfig.ArenaQuest>(
            tbQuest,
            AssetPaths.ARENA_QUEST_VIEW,
            [.. quests],
            (row, quest) => row.Show(quest, OnShow)
        );
        scQuest.ResetPosition();
        Popup.UpdateStatus();
        remain.Start(NewArenaUtils.DaySecondsLeft);
    }
}
