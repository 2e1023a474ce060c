namespace Vitrail.Collection;

/// <summary>The rules of the skills that equipment lends.</summary>
public static class EquipmentSkillUtils
{
    /// <summary>A skill's level and the rarity that brings it have the same number.</summary>
    public static Rarity GetRarityBySkillLevel(int level) =>
        level is >= 0 and <= 6 ? (Rarity)level : throw new ArgumentException($"Error find rarity with skill level : {level}");
}
