namespace Vitrail.Collection;

/// <summary>A skill of an owned pet; its level is the pet's rarity.</summary>
public sealed record PetSkillInfo(PetSkillBaseInfo BaseInfo, int Level);

/// <param name="DamageScale">The skill's power without the bonus of its level.</param>
/// <param name="Cooldown">Seconds.</param>
/// <param name="DamageScaleForView">The whole power, for players to read.</param>
public sealed record PetSkillStat(double DamageScale, double Cooldown, double DamageScaleForView);
