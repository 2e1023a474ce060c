/*
 * Loads a skill through SkillLibrary, flattens it into its records with SkillValidator, and
 * filters these for projectile casts and for those that do harm.
 */
namespace Vitrail.ContentChecks;

/// <summary>What the file of a weapon's or a companion's skill does.</summary>
public static class SkillRecords
{
    /// <param name="style">Of the weapon; companions have none.</param>
    public static IEnumerable<object> Of(int group, int skill, int style = SkillLibrary.NoPlayStyle) =>
        Of(new SkillId(group, SkillCategory.Skill, skill, Math.Max(1, style)), style);

    /// <summary>
    /// The style goes to the loader unchanged, even where the overload above raised it to 1 for the
    /// id.
    /// </summary>
    public static IEnumerable<object> Of(SkillId id, int style = SkillLibrary.NoPlayStyle) =>
        SkillValidator.RecordsOf(SkillLibrary.Load(id.GroupId, id, style)).Select(entry => entry.Record);

    public static IEnumerable<CastProjectileAction> ShotsOf(int group, int skill, int style = SkillLibrary.NoPlayStyle) =>
        Of(group, skill, style).OfType<CastProjectileAction>();

    public static int BlowsOf(int group, int skill, int style = SkillLibrary.NoPlayStyle) => ShotsOf(group, skill, style).Count(DoesHarm);

    /// <summary>
    /// A shot harms unless its ticker is the explicit None kind, so a null ticker counts as harmful
    /// too.
    /// </summary>
    public static bool DoesHarm(CastProjectileAction shot) =>
        shot.projectile.damageTickerConfig is not CastProjectileAction.NoneDamageTickerConfig;
}
