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

    public override void Execute()
    {
        // The boss of a trial appears at once and brings its own track.
        if (!DungeonId.MapId.IsBoss())
            SoundManager.instance.PlayBgm(GetBgm(DungeonId.MapId), fadeTime: 0);
    }
}
