/*
 * Works on lists of weights by grouping the entries by key and adding up each group. The ToDict
 * overloads share Sums, and HasDuplicate builds on them: repeated keys merge into one entry, which
 * leaves the dictionary shorter than the array.
 */
namespace Vitrail.Collection;

/// <summary>Sums and checks over lists of weights.</summary>
public static class RateExtensions
{
    public static Dictionary<EquipmentType, int> ToDict(this EquipmentTypeRate[] rates) => Sums(rates, rate => rate.EquipmentType);

    public static Dictionary<Rarity, int> ToDict(this RarityRate[] rates) => Sums(rates, rate => rate.Rarity);

    public static Dictionary<Grade, int> ToDict(this GradeRate[] rates) => Sums(rates, rate => rate.Grade);

    /// <summary>
    /// An empty array totals 0; a total beyond the range of int throws.
    /// </summary>
    public static int TotalRate(this IRate[] rates) => rates.Sum(rate => rate.Rate);

    /// <summary>Something is listed twice.</summary>
    public static bool HasDuplicate(this EquipmentTypeRate[] rates) => rates.ToDict().Count < rates.Length;

    public static bool HasDuplicate(this RarityRate[] rates) => rates.ToDict().Count < rates.Length;

    public static bool HasDuplicate(this GradeRate[] rates) => rates.ToDict().Count < rates.Length;

    /// <summary>
    /// Two Rare entries of 10 and 5 become one Rare entry of 15.
    /// </summary>
    private static Dictionary<TKey, int> Sums<TRate, TKey>(TRate[] rates, Func<TRate, TKey> key)
        where TRate : IRate
        where TKey : notnull => rates.GroupBy(key).ToDictionary(group => group.Key, group => group.Sum(rate => rate.Rate));
}
