/*
 * Plain holders for two to five values whose elements can be replaced after construction. As
 * equality and hash code ignore the elements, changing one does not disturb a tuple used as a
 * dictionary key.
 */
namespace Vitrail.Foundation;

/// <summary>A mutable tuple with reference identity: two with equal values are not equal.</summary>
public sealed class TevkTuple<T1, T2>(T1 element1, T2 element2)
{
    public T1 Element1 { get; set; } = element1;
    public T2 Element2 { get; set; } = element2;
}

/// <summary>
/// Shares no base type with the other sizes, so one cannot be passed for another.
/// </summary>
public sealed class TevkTuple<T1, T2, T3>(T1 element1, T2 element2, T3 element3)
{
    public T1 Element1 { get; set; } = element1;
    public T2 Element2 { get; set; } = element2;
    public T3 Element3 { get; set; } = element3;
}

public sealed class TevkTuple<T1, T2, T3, T4>(T1 element1, T2 element2, T3 element3, T4 element4)
{
    public T1 Element1 { get; set; } = element1;
    public T2 Element2 { get; set; } = element2;
    public T3 Element3 { get; set; } = element3;
    public T4 Element4 { get; set; } = element4;
}

/// <summary>
/// The largest size defined here.
/// </summary>
public sealed class TevkTuple<T1, T2, T3, T4, T5>(T1 element1, T2 element2, T3 element3, T4 element4, T5 element5)
{
    public T1 Element1 { get; set; } = element1;
    public T2 Element2 { get; set; } = element2;
    public T3 Element3 { get; set; } = element3;
    public T4 Element4 { get; set; } = element4;
    public T5 Element5 { get; set; } = element5;
}
