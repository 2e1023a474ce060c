/*
 * Pairs the reason for a cast with optional loose data about it. Callers go through the static
 * factories, one for each reason, and the result cannot be pointed at another reason or array
 * afterwards. Only the factory for a kill by an enemy fills the data.
 */
namespace Vitrail.Battle;

/// <summary>Why a skill is cast.</summary>
public class SkillCastingSource(SkillCastingSource.Source src, params object[]? param)
{
    /// <summary>
    /// Chosen over the params constructor when no data is given, so Param is null; the params form
    /// would make it an empty array.
    /// </summary>
    public SkillCastingSource(Source src)
        : this(src, null) { }

    public Source Src { get; } = src;

    /// <summary>After a kill by an enemy: its facing direction, where its projectiles were and where they hit. Otherwise null.</summary>
    public object[]? Param { get; } = param;

    public static SkillCastingSource FromUserInput() => new(Source.UserInput);

    public static SkillCastingSource FromAI() => new(Source.AI);

    public static SkillCastingSource FromEnemyDeath() => new(Source.EnemyDeath);

    public static SkillCastingSource FromEntityCreation() => new(Source.EntityCreation);

    public static SkillCastingSource FromDiePrepare() => new(Source.DiePrepare);

    public static SkillCastingSource FromFinish() => new(Source.Finish);

    public static SkillCastingSource FromResurrection() => new(Source.Resurrection);

    public static SkillCastingSource FromSuicide() => new(Source.Suicide);

    /// <summary>
    /// Param holds the arguments in this order: 0 the facing, 1 the projectile positions, 2 the
    /// impact positions. Readers must cast by index, and the lists are passed on uncopied.
    /// </summary>
    public static SkillCastingSource FromKilledByEnemy(
        Direction facingOfKiller,
        List<Vector2> projectilePositions,
        List<Vector2> impactPositions
    ) => new(Source.KilledByEnemy, facingOfKiller, projectilePositions, impactPositions);

    public enum Source
    {
        UserInput = 0,
        KilledByEnemy = 1,
        EnemyDeath = 2,
        AI = 3,
        EntityCreation = 4,
        DiePrepare = 5,
        Finish = 6,
        Resurrection = 7,
        Suicide = 8,
    }
}
