/*
 * Records a lost tower fight: the death is counted, the run is abandoned, and both are saved
 * before the lose effect starts, so that closing the game during the effect does not undo them.
 */
namespace Vitrail.Modes;

public sealed class OnBloodTowerLoseSignal : Signal;

/// <summary>Ends the run. A revival takes it up again.</summary>
public sealed class OnBloodTowerLoseCmd : AbsBloodTowerCmd
{
    [Inject]
    private DungeonId DungeonId { get; set; }

    [Inject]
    private PlayDungeonLoseEffectSignal PlayDungeonLoseEffectSignal { get; set; }

    public override void Execute()
    {
        WorldMapUtils.AddDeathCount(DungeonId, Hero);
        NewBloodTowerUtils.Abandon(Hero);
        SaveAndLoadController.Save();
        PlayDungeonLoseEffectSignal.Dispatch();
    }
}
