namespace Vitrail.Backend;

/// <summary>A season or fortnight, in UTC seconds since 1970. <paramref name="End"/> is the start of the next one.</summary>
/// <param name="Number">Counted from 1.</param>
public readonly record struct Period(int Number, int Start, int End);
