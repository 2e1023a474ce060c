/*
 * Books a lost boss battle on the record of the level entered last, saves and reports it, then
 * plays the lose effect.
 */
namespace Vitrail.Modes;

public sealed class OnBossModeLoseSignal : Signal;

public sealed class OnBossModeLoseCmd : AbsBossModeCmd
{
    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    [Inject]
    private PlayDungeonLoseEffectSignal PlayDungeonLoseEffectSignal { get; set; }

    public override void Execute()
    {
        // Without a record there is nothing to count or report, but the effect below still has to
        // play.
        if (Entered is { } progress)
        {
            progress.AddLoseCount();
            SaveAndLoadController.Save();
            Metrics.NewBossMode.SendBossModeLose(
                Hero,
                ConfigManager,
                NewBossModeStaticDataManager.PickedTrial,
                NewBossModeUtils.GetDifficultyForTracking(),
                progress.tryCount,
                progress.loseCount,
                Driver.BattleSeconds,
                RevivalsIn(Driver)
            );
        }
        PlayDungeonLoseEffectSignal.Dispatch();
    }
}
