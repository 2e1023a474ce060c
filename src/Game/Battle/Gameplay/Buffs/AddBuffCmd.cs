/*
 * Carries a chosen buff from the signal's parameter to the saved game. The parameter holds the
 * mode the hero entered from and the skill; the command reads it through injection, like its other
 * services. For the blood tower, Execute stores the choice and reports it to the metrics, and in
 * every mode it ends by saving.
 */
namespace Vitrail.Battle;

public sealed class AddBuffSignal : Signal<AddBuffParameter>;

public sealed record AddBuffParameter(EnterDungeonFrom enterDungeonFrom, SkillId skillId);

/// <summary>Records a chosen buff and saves at once, so that quitting does not buy a second choice.</summary>
public sealed class AddBuffCmd : Command
{
    [Inject]
    private AddBuffParameter Parameter { get; set; }

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    public override void Execute()
    {
        if (Parameter.enterDungeonFrom == EnterDungeonFrom.BloodTower)
        {
            // Stored before the metrics are sent, because they read the chosen buffs back from the
            // same hero data.
            NewBloodTowerUtils.AddBuffInListSelect(MainCharacterData, Parameter.skillId);
            SendMetricsBuffBloodTower();
        }
        SaveAndLoadController.SaveFrame();
    }

    private void SendMetricsBuffBloodTower() =>
        Metrics.BloodTower.SendBloodTowerChooseBuff(
            MainCharacterData,
            ConfigManager,
            NewBloodTowerUtils.GetFloorStartBloodTowerParameter(),
            NewBloodTowerUtils.GetRoomStartBloodTowerParameter(),
            TrackingName(Parameter.skillId),
            NewBloodTowerUtils.GetAllCacheBuffSkillsChoose(MainCharacterData).ConvertAll(TrackingName),
            NewBloodTowerUtils.GetDateTimeFormatSendMetric(MainCharacterData)
        );

    /// <summary>
    /// A buff that the hero's config lacks is tracked as the text "null".
    /// </summary>
    private string TrackingName(SkillId buff) => BuffUtils.GetTrackingName(buff, ConfigManager, MainCharacterData);
}
