/*
 * Checks the arguments that all entities need, attaches the shared components and hands over to
 * the subclass.
 */
namespace Vitrail.Battle;

/// <summary>Adds the type, side and creation promise to every entity; subclasses add the rest.</summary>
public abstract class BaseTemplate : IEntityTemplate
{
    public Entity BuildEntity(Entity entity, EntityWorld entityWorld, params object[] args)
    {
        var templateArgs = (TemplateArgs)args[0];
        // A missing type reads as Undefined and is refused as well.
        var type = templateArgs.GetEntry<EntityType>(TemplateArgsName.EntityType);
        if (type == EntityType.Undefined)
            throw new EntityCreationException("Null or Undefined entity type");
        var group = templateArgs.GetEntry<string>(TemplateArgsName.Group);
        if (group.Length == 0)
            throw new EntityCreationException("Null or empty group");
        entity.Group = group;
        // Type and group are in place before the subclass builds; HeroTemplate reads the group to
        // set up health.
        entity.AddComponent(new EntityTypeComponent(type));
        entity.AddComponent(new EntityCreationPromiseComponent(entity));
        BuildEntity(entity, entityWorld, templateArgs);
        return entity;
    }

    protected abstract void BuildEntity(Entity entity, EntityWorld entityWorld, TemplateArgs args);
}
