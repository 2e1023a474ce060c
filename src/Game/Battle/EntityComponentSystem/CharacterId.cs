using System.Globalization;

namespace Vitrail.Battle;

/// <summary>Names a kind of combatant: its family and the variant in it, as in "3_1". Groups 1 to 5 are heroes.</summary>
public sealed class CharacterId
{
    public CharacterId(int groupId, int subId)
    {
        GroupId = groupId;
        SubId = subId;
        StringValue = ToStringValue(groupId, subId);
    }

    /// <summary>Keeps the text as it is given, even with superfluous zeros or blanks.</summary>
    public CharacterId(string stringValue)
    {
        if (stringValue.Split('_') is not [var group, var sub])
            throw new FormatException($"Invalid character config id: '{stringValue}'");
        GroupId = int.Parse(group, CultureInfo.InvariantCulture);
        SubId = int.Parse(sub, CultureInfo.InvariantCulture);
        StringValue = stringValue;
    }

    public int GroupId { get; }
    public int SubId { get; }
    public string StringValue { get; }

    public static string ToStringValue(int groupId, int subId) => $"{groupId}_{subId}";

    public string ToStringValueWithLevel(int level) => $"{StringValue}_{level}";

    public override string ToString() => StringValue;

    public override bool Equals(object? other) => other is CharacterId id && id.StringValue == StringValue;

    public override int GetHashCode() => StringValue.GetHashCode();
}
