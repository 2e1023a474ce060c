namespace Vitrail.Tables;

/// <summary>What the skill table says about a skill.</summary>
public sealed record SkillRow(double Power = 1, int AetherGained = 0, bool IsInstant = false, Cost? Cost = null);

/// <summary>What casting takes: seconds, charges that come back after seconds, and aether out of 100.</summary>
public sealed record Cost(float? Cooldown = null, int? Charges = null, float? Reload = null, int? Aether = null, int CooldownFrame = 0);
