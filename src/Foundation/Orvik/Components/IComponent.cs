namespace Orvik;

/// <summary>Marks what can be attached to an entity.</summary>
public interface IComponent;
