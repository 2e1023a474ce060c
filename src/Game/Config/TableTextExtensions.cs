/*
 * Converts the strings held in configuration tables into enum values and name-with-number rates.
 * Single names go through the shared Parse helper, and the array forms apply the matching single
 * conversion to their elements, so one unreadable element fails the whole array. The rate readers
 * share ReadRate, which splits the text and hands the name and number to a small factory. Nothing
 * is cached: callers that keep only the text, such as DialogReward, parse again on each call.
 */
namespace Vitrail.Configuration;

/// <summary>Turns the texts of tables into the game's own values.</summary>
public static class TableTextExtensions
{
    public static StatType ToStatType(this string text) => text.Parse<StatType>();

    /// <summary>
    /// ConvertAll returns a new array of the same length and order, so indexes still line up with
    /// the source column; an empty array gives an empty one, a null array throws.
    /// </summary>
    public static StatType[] ToStatTypes(this string[] texts) => Array.ConvertAll(texts, ToStatType);

    public static EquipmentType ToEquipmentType(this string text) => text.Parse<EquipmentType>();

    public static EquipmentType[] ToEquipmentTypes(this string[] texts) => Array.ConvertAll(texts, ToEquipmentType);

    public static Rarity ToRarity(this string text) => text.Parse<Rarity>();

    public static Rarity[] ToRarities(this string[] texts) => Array.ConvertAll(texts, ToRarity);

    public static Grade ToGrade(this string text) => text.Parse<Grade>();

    public static Grade[] ToGrades(this string[] texts) => Array.ConvertAll(texts, ToGrade);

    public static EquipmentEssenceType ToEquipmentEssenceType(this string text) => text.Parse<EquipmentEssenceType>();

    public static EquipmentEssenceType[] ToEquipmentEssenceTypes(this string[] texts) => Array.ConvertAll(texts, ToEquipmentEssenceType);

    public static EquipmentCatalystType ToEquipmentCatalystType(this string text) => text.Parse<EquipmentCatalystType>();

    public static EquipmentCatalystType[] ToEquipmentCatalystTypes(this string[] texts) => Array.ConvertAll(texts, ToEquipmentCatalystType);

    public static RewardType ToRewardType(this string text) => text.Parse<RewardType>();

    public static ItemType ToItemType(this string text) => text.Parse<ItemType>();

    /// <summary>
    /// The lenient counterpart of ToItemType: null, empty or unknown text gives Undefinied where
    /// Enum.TryParse fails. Matching is case-sensitive, so a name in the wrong case also ends up as
    /// Undefinied.
    /// </summary>
    public static ItemType ToItemTypeOrUndefined(this string text) =>
        Enum.TryParse<ItemType>(text, out var type) ? type : ItemType.Undefinied;

    /// <summary>
    /// Shares its name with the single-text method; the lambda's argument is a string, so the call
    /// inside resolves to that one and not back to this overload.
    /// </summary>
    public static ItemType[] ToItemType(this string[] texts) => Array.ConvertAll(texts, text => text.ToItemType());

    public static MaterialType ToMaterialType(this string text) => text.Parse<MaterialType>();

    public static EssenceRewardType ToEssenceRewardType(this string text) => text.Parse<EssenceRewardType>();

    public static CatalystRewardType ToCatalystRewardType(this string text) => text.Parse<CatalystRewardType>();

    public static EquipmentRewardType ToFragmentRewardType(this string text) => text.Parse<EquipmentRewardType>();

    public static CostumeRewardType ToCostumeRewardType(this string text) => text.Parse<CostumeRewardType>();

    public static ResourcesType ToResourceType(this string text) => text.Parse<ResourcesType>();

    public static AchievementTabType ToAchievementTabType(this string text) => text.Parse<AchievementTabType>();

    public static AchievementTabType[] ToAchievementTabTypes(this string[] texts) => Array.ConvertAll(texts, ToAchievementTabType);

    public static PivotTutorialText ToPivotType(this string text) => text.Parse<PivotTutorialText>();

    public static ShopCardPackType ToPackType(this string text) => text.Parse<ShopCardPackType>();

    /// <summary>
    /// Builds a new List on each call, so a caller may change it without touching the table's
    /// texts.
    /// </summary>
    public static List<ShopCardPackType> ToPackTypes(this string[] texts) => [.. texts.Select(ToPackType)];

    public static SignatureStyle ToSignatureStyle(this string text) => text.Parse<SignatureStyle>();

    /// <summary>
    /// Parses StatsType, a different enum from the StatType that ToStatType gives; the two aren't
    /// interchangeable.
    /// </summary>
    public static StatsType ToCombatStatType(this string text) => text.Parse<StatsType>();

    /// <summary>Reads "Helmet=25".</summary>
    public static EquipmentTypeRate ToEquipmentTypeRate(this string text) =>
        ReadRate(text, (name, rate) => new EquipmentTypeRate(name.ToEquipmentType(), rate));

    public static EquipmentTypeRate[] ToEquipmentTypeRates(this string[] texts) => Array.ConvertAll(texts, ToEquipmentTypeRate);

    public static RarityRate ToRarityRate(this string text) => ReadRate(text, (name, rate) => new RarityRate(name.ToRarity(), rate));

    public static RarityRate[] ToRarityRates(this string[] texts) => Array.ConvertAll(texts, ToRarityRate);

    public static GradeRate ToGradeRate(this string text) => ReadRate(text, (name, rate) => new GradeRate(name.ToGrade(), rate));

    public static GradeRate[] ToGradeRates(this string[] texts) => Array.ConvertAll(texts, ToGradeRate);

    /// <summary>
    /// The factory lets each rate type choose its own enum parser, while the splitting stays in one
    /// place.
    /// </summary>
    private static T ReadRate<T>(string text, Func<string, int, T> create)
    {
        // "Helmet=25" splits into "Helmet" and "25", which become the name and the rate. Text
        // without '=' has no second piece and throws on pieces[1]; anything after a second '=' is
        // ignored. Spaces around the name aren't trimmed here.
        var pieces = text.Split('=');
        return create(pieces[0], pieces[1].ToInt());
    }
}
