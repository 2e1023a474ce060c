namespace Vitrail.Battle;

/// <summary>Shows or hides the map, together with the pool that is a creature but looks like terrain.</summary>
public sealed class ToggleTerrainDevCmd : Command
{
    private const int PoolGroupId = 4008;

    [Inject]
    private bool ToggleValue { get; set; }

    [Inject(DungeonContextInjectionName.MapTerrain)]
    private SceneObject MapTerrain { get; set; }

    [Inject]
    private PromiseWorld World { get; set; }

    public override void Execute()
    {
        MapTerrain.Active = ToggleValue;
        ToggleEntityDevCmd
            .BodiesIn(World)
            .FirstOrDefault(creature => creature.Entity.GetComponent<SkillComponent>()?.CharacterId.GroupId == PoolGroupId)
            .Body?.Active = ToggleValue;
    }
}
