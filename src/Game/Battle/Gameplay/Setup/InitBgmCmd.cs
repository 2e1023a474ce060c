namespace Vitrail.Battle;

public sealed class InitBgmCmd : Command
{
    [Inject]
    private DungeonId DungeonId { get; set; }

    public static Bgm GetBgm(int mapId) =>
        (MapId)mapId switch
        {
            MapId.Four => Bgm.Map4,
            MapId.Five => Bgm.Map5,
            MapId.Six => Bgm.Map6,
            _ => Bgm.None,
        };

    public override void Execute() => SoundManager.instance.PlayBgm(GetBgm(DungeonId.MapId), fadeTime: 0);
}
