/*
 * Looks up the trial dungeon of a typed boss, stores the chosen buff, trait, boss and level
 * through static helpers, and then enters the trial with the first hero. The dungeon id and second
 * hero passed in are not used.
 */
namespace Vitrail.Lobby;

/// <summary>Starts a boss trial with any boss, level, buff and trait.</summary>
public sealed class BossModeSelectionView : DungeonSelectorView
{
    [Child]
    private readonly TextInput bossIdInput;

    [Child]
    private readonly TextInput levelInput;

    [Child]
    private readonly DropDown inputTrait;

    [Child]
    private readonly DropDown buffInputList;

    protected override void OnStarted()
    {
        base.OnStarted();
        (bossIdInput.Text, levelInput.Text) = ("40012", "1");
        inputTrait.SetItems(Enum.GetNames<Trait>());
        buffInputList.SetItems(ConfigManager.GetConfig<NewBossModeConfig>().Buffs());
    }

    protected override string GetPlayerPrefsKey() => "bossModeDeveloperData";

    protected override void PerformEnterLogic(DungeonId dungeonId, MainCharacterData player1, MainCharacterData player2)
    {
        if (NumberIn(bossIdInput) is not { } group || NumberIn(levelInput) is not { } level)
            return;
        // The sub-id is fixed at 1, so the default text 40012 looks up the character of group
        // 40012 and sub-id 1.
        var boss = new CharacterId(group, 1);
        if (NewBossModeUtils.GetDungeonIdByCharacter(boss, ConfigManager) is not { } trial)
        {
            ShowTooltipPopupSignal.Dispatch(new("Not exist boss id and level as you type"));
            return;
        }
        DLog.Log($"Dungeon Id = {trial}");
        NewBossModeStaticDataManager.SetBuff(buffInputList.Value, inputTrait.Value);
        // The level takes no part in the lookup above; it is only handed over here.
        NewBossModeUtils.SetLastMonsterInfo(boss.StringValue, level);
        new EnterBossModeLogic().Enter(trial, player1, EnterDungeonFrom.BossModeSelection);
    }
}
