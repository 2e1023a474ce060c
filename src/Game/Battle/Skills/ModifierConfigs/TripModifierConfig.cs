namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Makes the target stumble, however heavy it is.</summary>
public class TripModifierConfig() : KnockdownModifierConfig(ModifierType.Trip);
