namespace Vitrail.Modes;

/// <summary>A command that changes the hero's tower record.</summary>
public abstract class AbsBloodTowerCmd : HeroCmd
{
    [Inject]
    protected SaveAndLoadController SaveAndLoadController { get; private set; }

    protected BloodTowerData Tower => Hero.newBloodTowerData;

    /// <summary>For reports.</summary>
    protected string SeasonStart => NewBloodTowerUtils.GetDateTimeFormatSendMetric(Hero);
}
