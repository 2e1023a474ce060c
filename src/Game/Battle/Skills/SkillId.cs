using System.Globalization;
using System.Text.RegularExpressions;

namespace Vitrail.Battle;

/// <summary>Names a skill: whose it is, its kind, its number among these and its level, as in "3_NormalAttack1_1".</summary>
public sealed partial class SkillId
{
    public SkillId(int groupId, SkillCategory category, int minorId, int level)
    {
        GroupId = groupId;
        Category = category;
        MinorId = minorId;
        Level = level;
        StringValue = $"{groupId}_{category}{minorId}_{level}";
    }

    /// <summary>Keeps the text as it is given, even with superfluous zeros.</summary>
    public SkillId(string stringValue)
    {
        if (Canonical().Match(stringValue) is not { Success: true } parts)
            throw new FormatException($"Invalid skill config id: '{stringValue}'");
        GroupId = int.Parse(parts.Groups[1].Value, CultureInfo.InvariantCulture);
        Category = Enum.Parse<SkillCategory>(parts.Groups[2].Value);
        MinorId = int.Parse(parts.Groups[3].Value, CultureInfo.InvariantCulture);
        Level = int.Parse(parts.Groups[4].Value, CultureInfo.InvariantCulture);
        StringValue = stringValue;
    }

    public int GroupId { get; }
    public SkillCategory Category { get; }
    public int MinorId { get; }
    public int Level { get; }
    public string StringValue { get; }

    /// <summary>Reads the form of <see cref="GetDataAsString"/>.</summary>
    public static SkillId FromData(string text)
    {
        var parts = text.Split('_');
        if (parts.Length < 4)
            throw new FormatException($"Invalid skill data: '{text}'");
        return new(
            int.Parse(parts[0], CultureInfo.InvariantCulture),
            Enum.Parse<SkillCategory>(parts[1]),
            int.Parse(parts[2], CultureInfo.InvariantCulture),
            int.Parse(parts[3], CultureInfo.InvariantCulture)
        );
    }

    public string GetDataAsString() => $"{GroupId}_{Category}_{MinorId}_{Level}";

    /// <summary>Whether both are the same skill, ignoring the level.</summary>
    public bool CompareBuff(SkillId other) => GroupId == other.GroupId && Category == other.Category && MinorId == other.MinorId;

    /// <summary>Compares with a text such as "NormalAttack1".</summary>
    public bool CompareBuffString(string text) => text == $"{Category}{MinorId}";

    public override string ToString() => StringValue;

    public override bool Equals(object? other) => other is SkillId id && id.StringValue == StringValue;

    public override int GetHashCode() => StringValue.GetHashCode();

    [GeneratedRegex(@"^([^_]+)_([^_\d]+)(\d+)_([^_]+)$")]
    private static partial Regex Canonical();
}
