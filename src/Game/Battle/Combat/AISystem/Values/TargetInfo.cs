/*
 * Holds the team group and the tag to search for. Both fields are private, so JsonInclude is what
 * lets the serializer fill them; code can choose only the group, through the constructor.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Battle.AI;

/// <summary>The kind of target that a creature looks for.</summary>
public sealed class TargetInfo
{
    [JsonInclude]
    private TargetGroup _group = TargetGroup.OPPONENT_TEAM;

    [JsonInclude]
    private TargetTag _tag = TargetTag.None;

    public TargetInfo() { }

    public TargetInfo(TargetGroup group) => _group = group;

    public TargetGroup GetTargetGroup() => _group;

    public TargetTag GetTargetTag() => _tag;
}

public enum TargetTag
{
    None = 0,
}
