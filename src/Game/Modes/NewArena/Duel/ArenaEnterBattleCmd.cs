/*
 * Starts the prepared duel on node 0, 1 or 2 of the Pvp map, chosen at random, then counts and
 * reports the start. CharacterBattleInfo must be set before the signal is dispatched, as
 * StartArenaDuelCmd does; both fighters come from it.
 */
namespace Vitrail.Modes;

public sealed class ArenaEnterBattleSignal : Signal;

public sealed class ArenaEnterBattleCmd : HeroCmd
{
    private const int Nodes = 3;

    public override void Execute()
    {
        var duel = NewArenaUtils.CharacterBattleInfo!;
        var id = new DungeonId((int)MapId.Pvp, SharedRandom.Range(0, Nodes), Difficulty.Normal);
        new EnterPvpLogic { player2MainCharacterData = duel.EnemyData }.Enter(id, duel.SelfData, EnterDungeonFrom.Arena);
        AchievementLogic?.UpdateMetric(MetricName.ENTER_A_ARENA, 1);
        Metrics.Arena.SendArenaStart(
            Hero,
            ConfigManager,
            NewArenaUtils.SeasonInfo.seasonId,
            NewArenaUtils.GetRankForMetric(),
            duel.BattleType
        );
    }
}
