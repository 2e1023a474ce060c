namespace Vitrail.Battle;

/// <summary>Gives a hero the stats, weapon styles, equipment skills and companion of its saved data.</summary>
/// <param name="generalEntitySpawner">The battle's spawner, which also spawns whatever the hero summons.</param>
public abstract class SavedHeroSpawner(EntitySpawner generalEntitySpawner, MainCharacterData hero, SkillId[] buffSkillIds)
    : EntitySpawner(generalEntitySpawner, buffSkillIds)
{
    private readonly EntitySpawner generalEntitySpawner = generalEntitySpawner;

    protected MainCharacterData Hero { get; } = hero;

    protected override void AppendSpecificArgs(TemplateArgs args)
    {
        args.SetEntry(TemplateArgsName.Stats, StatUtils.GetTotalStat(Hero, ConfigManager));
        args.SetEntry(TemplateArgsName.MainCharacterData, Hero);
        args.SetEntry(TemplateArgsName.PlayStyle, EquipmentUtils.GetWeaponStyle(Hero, ConfigManager).ToHashSet());
        args.SetEntry(TemplateArgsName.SkillsStatsFromEquipments, EquipmentUtils.GetSkillStats(Hero, ConfigManager));
        args.SetEntry(TemplateArgsName.EntitySpawner, generalEntitySpawner);
        args.SetEntry(TemplateArgsName.PetSpawner, new PetSpawner(generalEntitySpawner, Hero));
    }
}
