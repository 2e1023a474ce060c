namespace Vitrail.Battle;

/// <summary>Brings a hero's companion into a battle.</summary>
public sealed class PetSpawner(
    PromiseWorld world,
    ConfigManager configManager,
    MapColliderBoundariesConfig mapCollider,
    Skills.Environment environment,
    SimplePool characterSceneObjectPool,
    BehaviourTreePool behaviourTreePool,
    DungeonId dungeonId,
    MainCharacterData mainCharacterData
) : EntitySpawner(world, configManager, mapCollider, environment, characterSceneObjectPool, behaviourTreePool, dungeonId, buffSkillIds: [])
{
    private Entity? owner;

    /// <summary>Whoever summons the next companion.</summary>
    public void SetOwner(Entity entity) => owner = entity;

    protected override void AppendSpecificArgs(TemplateArgs args)
    {
        args.SetEntry(TemplateArgsName.MainCharacterData, mainCharacterData);
        args.SetEntry(TemplateArgsName.EntityTag, EntityTag.Pet);
        if (owner != null)
            args.SetEntry(TemplateArgsName.PetOwner, owner);
    }
}
