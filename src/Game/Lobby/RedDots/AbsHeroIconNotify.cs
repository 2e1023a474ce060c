namespace Vitrail.Lobby;

/// <summary>A red dot whose test reads the current hero.</summary>
public abstract class AbsHeroIconNotify : AbsIconNotify
{
    [Inject]
    protected MainCharacterData Hero { get; set; }

    [Inject]
    protected ConfigManager ConfigManager { get; set; }
}
