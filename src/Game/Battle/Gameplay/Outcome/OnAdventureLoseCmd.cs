/*
 * Handles the loss of an adventure battle, along with any mode that OnLoseCommand has no case of
 * its own for. The death is counted and saved first, then reported unless GlobalData marks a
 * trial. Only after that does PlayDungeonLoseEffectSignal go out, which leads to the slow motion
 * and the loss popup.
 */
namespace Vitrail.Battle;

public sealed class OnAdventureLoseSignal : Signal;

/// <summary>Records and reports the hero's death, then starts the loss effect.</summary>
public sealed class OnAdventureLoseCmd : Command
{
    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    [Inject]
    private GlobalData GlobalData { get; set; }

    [Inject]
    private DungeonId DungeonId { get; set; }

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private PlayDungeonLoseEffectSignal PlayDungeonLoseEffectSignal { get; set; }

    public override void Execute()
    {
        // Counting comes before Save, so that the saved data already holds this death when the
        // effect starts.
        WorldMapUtils.AddDeathCount(DungeonId, MainCharacterData);
        SaveAndLoadController.Save();
        if (!GlobalData.IsTrial)
            SendMetrics();
        PlayDungeonLoseEffectSignal.Dispatch();
    }

    private void SendMetrics()
    {
        var log = MainCharacterData.worldMapData.GetNodeProgress(DungeonId).nodeCombatLogInfo;
        // The hero may be gone by now. The report then carries 0 health, no damage source and no
        // resurrection, instead of failing.
        var health = Driver.LiveHero?.GetComponent<HealthComponent>();
        var (remainHp, seconds) = (health?.Health ?? 0, Driver.BattleSeconds);
        // The pattern gives false for a missing hero or component as well as for a hero who was
        // not resurrected.
        var wasResurrected = Driver.LiveHero?.GetComponent<CachingComponent>() is { IsResurrected: true };
        var progress = Metrics.PlayerProgress;
        progress.SendDieNode(
            MainCharacterData,
            ConfigManager,
            DungeonId,
            seconds,
            health?.LatestDamageReceiveFrom,
            damageTaken: 0,
            remainHp,
            bloodDrop: 0,
            log.tryCount,
            log.deathCount
        );
        progress.SendDieMatch(MainCharacterData, ConfigManager, DungeonId, remainHp, seconds, log.tryCount);
        progress.SendDieItems(MainCharacterData, ConfigManager, DungeonId, log.tryCount, bloodDrop: 0, wasResurrected);
    }
}
