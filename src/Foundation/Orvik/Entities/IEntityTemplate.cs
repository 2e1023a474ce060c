namespace Orvik;

/// <summary>Builds the components of one kind of entity.</summary>
public interface IEntityTemplate
{
    /// <summary>Adds the components to a new entity and returns the one that the world is to hand on.</summary>
    Entity BuildEntity(Entity entity, EntityWorld entityWorld, params object[] args);
}

public sealed class MissingEntityTemplateException(string entityTemplateTag, Exception? inner = null)
    : Exception($"EntityTemplate for the tag {entityTemplateTag} was not registered.", inner);
