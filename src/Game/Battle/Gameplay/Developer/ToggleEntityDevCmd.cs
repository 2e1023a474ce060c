namespace Vitrail.Battle;

/// <summary>Shows or hides the bodies of one kind of creature.</summary>
public sealed class ToggleEntityDevCmd : Command
{
    [Inject]
    private bool ToggleValue { get; set; }

    [Inject]
    private DevToolToggleEntityType EntityType { get; set; }

    [Inject]
    private PromiseWorld World { get; set; }

    /// <summary>Asks the world, because the scene also holds the pooled bodies of creatures that have left it.</summary>
    public static IEnumerable<(Entity Entity, SceneObject Body)> BodiesIn(PromiseWorld world) =>
        world
            .GetEntitiesByAspect(Aspect.All(typeof(EntitySceneObjectComponent)), Battle.EntityType.Creature)
            .Select(entity => (entity, entity.GetComponent<EntitySceneObjectComponent>()!.SceneObject!));

    public override void Execute()
    {
        var matches = BodiesIn(World).Where(creature => IsAffected(creature.Entity));
        foreach (var (_, body) in EntityType == DevToolToggleEntityType.MONSTER ? matches : matches.Take(1))
            body.Active = ToggleValue;
    }

    /// <summary>Applies the switch to every creature, whatever its kind.</summary>
    public void TogglePlayerAndMonsterEntity()
    {
        foreach (var (_, body) in BodiesIn(World))
            body.Active = ToggleValue;
    }

    private bool IsAffected(Entity entity) =>
        EntityType switch
        {
            DevToolToggleEntityType.CHARACTER => entity.GetComponent<EntityTagComponent>() is { IsMainCharacter: true },
            DevToolToggleEntityType.BOSS => entity.GetComponent<EntityTagComponent>() is { IsBoss: true },
            DevToolToggleEntityType.PET => entity.GetComponent<EntityTagComponent>() is { IsPet: true },
            _ => entity.GetComponent<MonsterNavigatorComponent>() != null,
        };
}
