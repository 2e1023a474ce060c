namespace Vitrail.Battle.ModifierConfigs;

/// <summary>An effect that a modifier shows on its carrier.</summary>
public class VfxConfig
{
    public bool enable = true;

    /// <summary>When it starts, counted from the beginning of the modifier.</summary>
    public int frame;

    /// <summary>Seconds that it lives.</summary>
    public float ttl;
    public VfxAction.BaseVfx vfx = new VfxAction.SpawnTemplateVfx();
}
