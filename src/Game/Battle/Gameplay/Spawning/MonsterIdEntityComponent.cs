namespace Vitrail.Battle;

/// <summary>The configuration id of a monster.</summary>
public sealed record MonsterIdEntityComponent(string ConfigId) : IComponent;
