namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Plays one of some sounds.</summary>
public class SfxModifierConfig() : BaseModifierConfig(ModifierType.Sfx)
{
    public List<AudioClipConfig> audioClips = [];

    /// <summary>The minimum time between two sounds of one skill.</summary>
    public float interval = 1;

    /// <summary>Alternative sounds for specific targets.</summary>
    public List<AudioAndCharacterId> overrides = [];
}
