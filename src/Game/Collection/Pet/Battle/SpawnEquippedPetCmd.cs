/*
 * Puts the hero's equipped pet into the scene at a hero entity. Execute looks up the pet and
 * spawns it through a PetSpawner that has the summoner as owner; Prepare then sets up the new
 * entity. Without an equipped pet nothing happens.
 */
namespace Vitrail.Collection;

/// <summary>Places the equipped pet at the given hero entity, without the summon skill.</summary>
public sealed class SpawnEquippedPetSignal : Signal<Entity>;

public sealed class SpawnEquippedPetCmd : HeroCmd
{
    private const string HeroGroup = "A";

    [Inject]
    private Entity Summoner { get; set; }

    [Inject]
    private EntitySpawner EntitySpawner { get; set; }

    [Inject]
    private DungeonSpawnConfig DungeonSpawnConfig { get; set; }

    public override void Execute()
    {
        if (PetUtils.GetPetEquipped(Hero) is not { } pet)
            return;
        // Only x follows the summoner; y is the configured hero position, so the summoner's
        // current height does not affect the pet.
        var (x, y) = (Summoner.GetComponent<MovementComponent>()!.Position.X, DungeonSpawnConfig.configObject.heroPosition.Y);
        var spawner = new PetSpawner(EntitySpawner, Hero);
        spawner.SetOwner(Summoner);
        spawner
            .SpawnEntity(pet.petConfigId.ToCharacterId(), 1, x, y, SpawnSource.Dungeon_System, Direction.Right, [1], HeroGroup)
            .Then(Prepare)
            .Done();
    }

    /// <summary>
    /// Runs as the continuation of the spawn, because it needs the entity's figure and movement
    /// component.
    /// </summary>
    private static void Prepare(Entity pet)
    {
        var body = pet.GetComponent<EntitySceneObjectComponent>()!.SceneObject!;
        PetEffectEditor.CheckEnableShowOffFx(body, false);
        pet.GetComponent<MovementComponent>()!.GavethCharacterController.UpdateLayerForPet(default(EntityLayerName).FromIndex(body.Layer));
    }
}
