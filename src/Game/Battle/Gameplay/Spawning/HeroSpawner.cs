namespace Vitrail.Battle;

/// <summary>Brings the player's hero into a battle, with its equipment and under the unique id that was kept for it.</summary>
public sealed class HeroSpawner(EntitySpawner generalEntitySpawner, MainCharacterData hero, uint uniqueId, SkillId[] buffSkillIds)
    : SavedHeroSpawner(generalEntitySpawner, hero, buffSkillIds)
{
    protected override uint? ShowEntityUniqueId() => uniqueId;

    protected override void AppendSpecificArgs(TemplateArgs args)
    {
        base.AppendSpecificArgs(args);
        args.SetEntry(TemplateArgsName.EntityTag, EntityTag.MainCharacter);
        args.SetEntry(TemplateArgsName.AiTag, false);
    }
}
