/*
 * Builds a hero's id from its group and sub id, and sums the souls or blood of level-up rows, 0
 * for none.
 */
namespace Vitrail.Player;

/// <summary>Small queries on heroes.</summary>
public static class HeroDataExtensions
{
    public static CharacterId CharacterId(this MainCharacterData hero) => new(hero.groupId, hero.subId);

    public static int GetTotalSoul(this List<CharacterLevelUpRewardInfo> rewards) => rewards.Sum(reward => reward.Soul);

    public static int GetTotalBlood(this List<CharacterLevelUpRewardInfo> rewards) => rewards.Sum(reward => reward.Blood);
}
