namespace Vitrail.Battle;

/// <summary>An entity, or one of its components, couldn't be set up.</summary>
public sealed class EntityCreationException : Exception
{
    public EntityCreationException() { }

    public EntityCreationException(string message)
        : base(message) { }

    public EntityCreationException(string message, Exception inner)
        : base(message, inner) { }
}
