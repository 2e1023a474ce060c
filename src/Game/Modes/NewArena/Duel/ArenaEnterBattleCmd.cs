namespace Vitrail.Modes;

public sealed class ArenaEnterBattleSignal : Signal;

public sealed class ArenaEnterBattleCmd : HeroCmd
{
    private const int Nodes = 3;

    public override void Execute()
    {
        var duel = NewArenaUtils.CharacterBattleInfo!;
        var id = new DungeonId((int)MapId.Pvp, SharedRandom.Range(0, Nodes), Difficulty.Normal);
        var entry = new EnterPvpLogic(id, duel.SelfData, EnterDungeonFrom.Arena) { player2MainCharacterData = duel.EnemyData };
        entry.Enter(id.MapId, id.NodeId, id.Difficulty, duel.SelfData, EnterDungeonFrom.Arena);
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
