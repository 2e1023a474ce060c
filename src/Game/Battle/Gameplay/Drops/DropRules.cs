namespace Vitrail.Battle;

/// <summary>What item drops and rune drops have in common.</summary>
public static class DropRules
{
    /// <summary>Runes and blood particles.</summary>
    private static readonly int[] CHARACTER_GROUP_ID_TO_IGNORE = [100, 101];

    public static bool CanDrop(Entity dead) =>
        dead.Group != EntityGroup.GROUP_A
        && !CHARACTER_GROUP_ID_TO_IGNORE.Contains(dead.GetComponent<SkillComponent>()!.CharacterId.GroupId);

    /// <summary>The factor by which one of the hero's stats raises a drop chance.</summary>
    public static float LuckOf(Entity? hero, StatsType dropRate) =>
        1 + (hero?.GetComponent<StatsComponent>()!.CharacterStats.FindStats(dropRate)?.BakedFloatValue ?? 0);
}
