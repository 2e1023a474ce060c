namespace Vitrail.Battle;

/// <summary>Hides the scenery if a developer has switched it off; the colliders stay.</summary>
public sealed class CheckDisableMapTerrainCmd : Command
{
    [Inject(DungeonContextInjectionName.MapTerrain)]
    private SceneObject MapTerrain { get; set; }

    public override void Execute()
    {
        if (!PlayerPrefsX.GetBool(PlayerPrefsX.ENABLE_TERRAIN_CONFIG, PlayerPrefsX.ENABLE_TERRAIN_CONFIG_DEFAULT_VALUE))
            MapTerrain.Active = false;
    }
}
