/*
 * Starts the boss music from its beginning, chosen by the map and the boss's character group.
 */
namespace Vitrail.Battle;

public sealed class PlayBossBgmCmd : Command
{
    private const int LeviathanGroup = 50000;

    [Inject]
    private Entity Entity { get; set; }

    [Inject]
    private DungeonId DungeonId { get; set; }

    /// <summary>
    /// The group is tested first, so a boss of LeviathanGroup on MapId.Four gets BossLeviathan, not
    /// Boss4.
    /// </summary>
    public static Bgm GetBgm(DungeonId dungeon, CharacterId boss) =>
        (MapId)dungeon.MapId switch
        {
            _ when boss.GroupId == LeviathanGroup => Bgm.BossLeviathan,
            MapId.Four => Bgm.Boss4,
            MapId.Five => Bgm.Boss5,
            MapId.Six => Bgm.Boss6,
            _ => Bgm.None,
        };

    public override void Execute() =>
        SoundManager.instance.PlayBgm(GetBgm(DungeonId, Entity.GetComponent<SkillComponent>()!.CharacterId), fromStart: true);
}
