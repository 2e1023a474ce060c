using System.Globalization;

namespace Vitrail.Foundation;

/// <summary>A version such as "1.10.0", compared part by part.</summary>
public sealed class VersionChecker(string rawString) : IComparable<VersionChecker>
{
    /// <summary>The usual number of parts.</summary>
    public const int DEPTH = 3;

    private const char SEPARATOR = '.';

    /// <summary>The parts. One that is no number makes the constructor throw.</summary>
    public int[] Split { get; } = Array.ConvertAll(rawString.Split(SEPARATOR), part => int.Parse(part, CultureInfo.InvariantCulture));

    public int Length => Split.Length;

    /// <summary>1 for a later version than the other, -1 for an earlier one. Both must have as many parts.</summary>
    public int CompareTo(VersionChecker? other)
    {
        ArgumentNullException.ThrowIfNull(other);
        if (Length != other.Length)
            throw new ArgumentException("Different length, cannot compare");
        return Math.Sign(Split.AsSpan().SequenceCompareTo(other.Split));
    }

    public override string ToString() => rawString;
}
