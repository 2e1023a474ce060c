/*
 * Adds the hero's saved data, the equipped pet's skills and the summoning owner to the base
 * spawner's arguments, reading the owner during SpawnEntity, so SetOwner has to come before it.
 */
namespace Vitrail.Battle;

/// <summary>Brings a hero's companion into a battle.</summary>
public sealed class PetSpawner(EntitySpawner generalEntitySpawner, MainCharacterData mainCharacterData)
    : EntitySpawner(generalEntitySpawner, buffSkillIds: [])
{
    private Entity? owner;

    /// <summary>The entity that summons the next companion.</summary>
    public void SetOwner(Entity entity) => owner = entity;

    protected override void AppendSpecificArgs(TemplateArgs args)
    {
        args.SetEntry(TemplateArgsName.MainCharacterData, mainCharacterData);
        args.SetEntry(TemplateArgsName.EntityTag, EntityTag.Pet);
        // With no pet equipped, the empty skill list set by SpawnEntity stays.
        if (PetUtils.GetPetEquipped(mainCharacterData) is { } pet)
            args.SetEntry(TemplateArgsName.SkillsStatsFromEquipments, PetUtils.GetSkillStats(pet, ConfigManager));
        if (owner != null)
            args.SetEntry(TemplateArgsName.PetOwner, owner);
    }
}
