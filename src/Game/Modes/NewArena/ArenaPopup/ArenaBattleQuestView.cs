/*
 * Shows one arena quest with its progress and rewards, and claims it. Show stores the quest and a
 * callback; a click dispatches the claim and then runs the callback, with which ArenaContentQuest
 * sorts and fills its list anew.
 */
namespace Vitrail.Modes;

public sealed class ArenaBattleQuestView : View
{
    [Child]
    private readonly List<ItemView> tbItem;

    [Child("btn_claim")]
    private readonly Button btnClaim;

    private NewArenaConfig.ArenaQuest quest;
    private Action onClaimed;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private NewArenaClaimQuestSignal NewArenaClaimQuestSignal { get; set; }

    public void Show(NewArenaConfig.ArenaQuest shown, Action claimed)
    {
        (quest, onClaimed) = (shown, claimed);
        // The ProgressRow must sit on the same object as this view.
        Get<ProgressRow>()!.Show(Title(), NewArenaUtils.GetProgress(quest), quest.count, Hero.newArenaData.HasClaimedQuest(quest.id));
        tbItem.ShowRewards(NewArenaUtils.GetRewards(quest.rewards, ConfigManager), Hero, ConfigManager);
    }

    /// <summary>
    /// The handler is added here and not in Show, which runs again at each refill and would add it
    /// repeatedly.
    /// </summary>
    protected override void OnCreated()
    {
        base.OnCreated();
        btnClaim.Clicked += () =>
        {
            // The claim goes first, because the callback may give this row another quest.
            NewArenaClaimQuestSignal.Dispatch(quest);
            onClaimed();
        };
    }

    private string Title()
    {
        // Difficulty matters to the key only for quests that are neither Win nor WinStreak.
        var key = quest.QuestType switch
        {
            ArenaQuestType.Win => "ARENA_QUEST_WIN",
            ArenaQuestType.WinStreak => "ARENA_QUEST_WINSTREAK",
            _ => quest.Mode == ArenaOpponentMode.All ? "ARENA_QUEST_FIGHTING" : "ARENA_QUEST_DIFFICULTY",
        };
        // Each text gets the count as {0} and the difficulty as {1}, which is empty for All; a
        // text without {1} ignores it.
        return string.Format(
            LocalizationText.GetString(key),
            quest.count,
            quest.Mode == ArenaOpponentMode.All ? "" : NewArenaUtils.GetModeName(quest.Mode)
        );
    }
}
