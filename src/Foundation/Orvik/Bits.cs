/*
 * Keeps a set of non-negative numbers as bits: 0 to 127 in low, the rest in high, shifted down by
 * 128, so that 130 is bit 2 of high. Set operations work on both halves and return a new value.
 * The default value is the empty set.
 */
using System.Numerics;

namespace Orvik;

/// <summary>A set of small numbers without an upper limit, as a value. The first 128 cost no allocation.</summary>
public readonly struct Bits : IEquatable<Bits>
{
    private const int LowCount = 128;

    private readonly UInt128 low;
    private readonly BigInteger high;

    private Bits(UInt128 low, BigInteger high) => (this.low, this.high) = (low, high);

    public bool IsEmpty => low == UInt128.Zero && high.IsZero;

    /// <summary>The set of one number.</summary>
    public static Bits Of(int number) =>
        number < LowCount ? new(UInt128.One << number, default) : new(default, BigInteger.One << (number - LowCount));

    public bool ContainsAll(Bits other) => (this & other) == other;

    public bool Intersects(Bits other) => !(this & other).IsEmpty;

    /// <summary>
    /// The complement of a BigInteger acts as an endless run of ones, so numbers beyond those in
    /// other survive. A zero high skips that arithmetic.
    /// </summary>
    public Bits Without(Bits other) => new(low & ~other.low, high.IsZero ? high : high & ~other.high);

    public static Bits operator |(Bits a, Bits b) => new(a.low | b.low, a.high | b.high);

    public static Bits operator &(Bits a, Bits b) => new(a.low & b.low, a.high & b.high);

    public static bool operator ==(Bits a, Bits b) => a.Equals(b);

    public static bool operator !=(Bits a, Bits b) => !a.Equals(b);

    public bool Equals(Bits other) => low == other.low && high == other.high;

    public override bool Equals(object? obj) => obj is Bits other && Equals(other);

    public override int GetHashCode() => HashCode.Combine(low, high);
}
