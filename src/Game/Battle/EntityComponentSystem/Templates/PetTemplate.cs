/*
 * Reuses the monster build, but takes AI, stats and skills from the pet that the hero has
 * equipped. BuildEntity first writes the level of the spawn skill into the args, then runs the
 * base build, and at last tags the entity and links it with its owner. The spawn level and the
 * skill filter both rest on GetSkillUnlocked, so they agree on what the pet's rarity unlocks.
 */
namespace Vitrail.Battle;

/// <summary>Builds a hero's companion, whose stats and skills derive from the hero's data.</summary>
public sealed class PetTemplate : MonsterTemplate
{
    protected override void BuildEntity(Entity entity, EntityWorld entityWorld, TemplateArgs args)
    {
        // Comes before the base build, which is handed the same args, so that the spawn level is
        // already in them.
        AdjustLevelOfSpawnSkill(args);
        base.BuildEntity(entity, entityWorld, args);
        entity.GetComponent<EntityTagComponent>()!.AddTag(EntityTag.Pet);
        entity.AddComponent(new PetComponent(EquippedPetOf(args.GetEntry<MainCharacterData>(TemplateArgsName.MainCharacterData))));
        // A pet without an owner in its args is finished here. Otherwise the link to the owner is
        // added before the owner is told, so SpawnedPet receives an entity that already knows its
        // owner.
        if (!args.Contains(TemplateArgsName.PetOwner))
            return;
        var owner = args.GetEntry<Entity>(TemplateArgsName.PetOwner);
        entity.AddComponent(new PetOwnerComponent(owner));
        owner.GetComponent<PetSpawnedComponent>()?.SpawnedPet(entity);
    }

    /// <summary>
    /// A missing pet entry and an entry without an AI both stop the build.
    /// </summary>
    protected override string AITag(CreatureArgs creature) =>
        creature.ConfigManager.GetConfig<PetConfig>().GetPetStatInfo(creature.CharacterId)?.AI
        ?? throw new EntityCreationException($"{nameof(PetConfig)} doesn't know {creature.CharacterId}");

    protected override CharacterStats GetCharacterStats(CreatureArgs creature)
    {
        var stats = StatUtils.GetPetStat(EquippedPetOf(creature.MainCharacterData!), creature.ConfigManager);
        StatUtils.AddPetStatFromEquipment(stats, creature.MainCharacterData!, creature.ConfigManager);
        return stats;
    }

    protected override EquippedSkillsComponent.Filter ConstructSkillFilter(CreatureArgs creature) =>
        new LevelBasedSkillFilter(
            GetSkillUnlocked(creature.CharacterId, EquippedPetOf(creature.MainCharacterData!).petConfigId.rarity, creature.ConfigManager)
        );

    /// <summary>The companion enters as the last entrance that its rarity has unlocked.</summary>
    private static void AdjustLevelOfSpawnSkill(TemplateArgs args)
    {
        var pet = EquippedPetOf(args.GetEntry<MainCharacterData>(TemplateArgsName.MainCharacterData));
        var unlocked = GetSkillUnlocked(
            args.GetEntry<CharacterId>(TemplateArgsName.CharacterId),
            pet.petConfigId.rarity,
            args.GetEntry<ConfigManager>(TemplateArgsName.ConfigManager)
        );
        // FindLast goes by the order in the config, not by the level: unlocked entrances of levels
        // 1, 2 and 3, in that order, give [3]. Without an entrance the pool is [0].
        args.SetEntry<int[]>(
            TemplateArgsName.SpawnSkillLevelPool,
            [unlocked.FindLast(id => id.Category == SkillCategory.Spawn)?.Level ?? 0]
        );
    }

    /// <summary>
    /// Keeps the skills whose rarity is at most the pet's, in config order. An unknown id gives an
    /// empty list.
    /// </summary>
    private static List<SkillId> GetSkillUnlocked(CharacterId id, Rarity rarity, ConfigManager configManager) =>
        configManager
            .GetConfig<PetConfig>()
            .GetPetStatInfo(id)
            ?.GetSkillIds()
            .Where(skill => skill.Rarity <= rarity)
            .Select(skill => skill.SkillId)
            .ToList()
        ?? [];

    /// <summary>
    /// Throws rather than returning null, so callers can read the rarity unchecked.
    /// </summary>
    private static PetCollectData EquippedPetOf(MainCharacterData hero) =>
        PetUtils.GetPetEquipped(hero) ?? throw new EntityCreationException("The hero has no companion with it");
}
