/*
 * Lets the base build run first, because it attaches the tag component that receives the Boss tag.
 */
namespace Vitrail.Battle;

/// <summary>Builds a boss monster.</summary>
public sealed class BossTemplate : MonsterTemplate
{
    protected override void BuildEntity(Entity entity, EntityWorld entityWorld, TemplateArgs args)
    {
        base.BuildEntity(entity, entityWorld, args);
        entity.GetComponent<EntityTagComponent>()!.AddTag(EntityTag.Boss);
    }
}
