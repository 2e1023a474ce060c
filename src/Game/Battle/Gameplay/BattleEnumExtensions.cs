/*
 * Converts the battle's enums: difficulties to numbers, neighbours and names, and an aggressive
 * level to the number that MonsterTemplate hands to the AI.
 */
using Vitrail.Battle.AI;

namespace Vitrail.Battle;

public static class BattleEnumExtensions
{
    public static int ToInt(this Difficulty difficulty) => (int)difficulty;

    /// <summary>May leave the four that there are, as may <see cref="Previous"/>.</summary>
    public static Difficulty Next(this Difficulty difficulty) => difficulty + 1;

    public static Difficulty Previous(this Difficulty difficulty) => difficulty - 1;

    /// <summary>
    /// Compares with the highest difficulty playable now, which need not be the last of the enum.
    /// </summary>
    public static bool IsHighestDifficulty(this Difficulty difficulty) => difficulty == WorldMapUtils.GetHighestDifficultyPlayable();

    public static string ToLocalizeName(this Difficulty difficulty) =>
        LocalizationText.GetString(difficulty.ToString().ToUpperInvariant(), returnKeyIfEmpty: true);

    /// <summary>
    /// Any level other than LOW and MEDIUM counts as fully aggressive.
    /// </summary>
    public static float ToAggressiveValue(this AggressiveLevel level) =>
        level switch
        {
            AggressiveLevel.LOW => 0,
            AggressiveLevel.MEDIUM => 0.5f,
            _ => 1,
        };
}
