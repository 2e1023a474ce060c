/*
 * Names a tower room by floor and room number. Both are compared as one pair, floor first, so 2_10
 * comes before 3_1, and equality and hashing use that same pair. The private fields carry the
 * JSON, and the read-only properties are kept out of it.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Modes;

/// <summary>A place in the tower; floors count before rooms.</summary>
public sealed class BloodTowerId
{
    [JsonInclude]
    private int roomId;

    [JsonInclude]
    private int floorId;

    public BloodTowerId() { }

    public BloodTowerId(int floorId, int roomId)
    {
        this.floorId = floorId;
        this.roomId = roomId;
    }

    [JsonIgnore]
    public int FloorId => floorId;

    [JsonIgnore]
    public int RoomId => roomId;

    /// <summary>
    /// The other three operators are built on this one, so a change of order belongs here alone.
    /// </summary>
    public static bool operator <(BloodTowerId left, BloodTowerId right) => left.Place.CompareTo(right.Place) < 0;

    public static bool operator >(BloodTowerId left, BloodTowerId right) => right < left;

    public static bool operator <=(BloodTowerId left, BloodTowerId right) => !(right < left);

    public static bool operator >=(BloodTowerId left, BloodTowerId right) => !(left < right);

    private (int, int) Place => (floorId, roomId);

    public override string ToString() => $"{floorId}_{roomId}";

    public override bool Equals(object? other) => other is BloodTowerId id && id.Place == Place;

    public override int GetHashCode() => Place.GetHashCode();
}
