namespace Vitrail.Battle;

/// <summary>The sounds that belong to one kind of combatant.</summary>
public class AudioAndCharacterId
{
    /// <summary>As in "3_1".</summary>
    public string charId = "";
    public List<AudioClipConfig> audioClips = [];
}
