namespace Vitrail.Battle;

/// <summary>Brings the arena opponent into a duel, always at the same place, and lets the camera frame both fighters.</summary>
public sealed class PvpEntitySpawner(EntitySpawner generalEntitySpawner, MainCharacterData player2MainCharacterData)
    : SavedHeroSpawner(generalEntitySpawner, player2MainCharacterData, buffSkillIds: [])
{
    private const float OpponentX = 15;

    /// <summary>Units around each fighter that the camera shows.</summary>
    internal const float RoomAroundFighter = 2;

    public override Promise<Entity> SpawnEntity(
        CharacterId id,
        int level,
        float spawnX,
        float spawnY,
        SpawnSource source,
        Direction facing,
        int[] pool,
        string entityGroup
    ) => base.SpawnEntity(Hero.CharacterId(), level, OpponentX, spawnY, source, Direction.Left, [1], entityGroup).Then(AddToCamera);

    protected override void AppendSpecificArgs(TemplateArgs args)
    {
        base.AppendSpecificArgs(args);
        args.SetEntry(TemplateArgsName.EntityTag, EntityTag.Player2);
    }

    private Entity AddToCamera(Entity opponent)
    {
        var body = opponent.GetComponent<EntitySceneObjectComponent>()!.SceneObject!.Transform;
        Environment.Camera.TargetMargin = RoomAroundFighter;
        DungeonLogicBehaviour.Follow(Environment.Camera, body, Environment.MapColliders);
        return opponent;
    }
}
