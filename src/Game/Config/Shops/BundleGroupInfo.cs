using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>Bundles that are offered together. Its conditions are written as ids: "3_4;9" means one of 3 and 4, or else 9.</summary>
public sealed class BundleGroupInfo
{
    [JsonInclude]
    private int groupId,
        priority;

    [JsonInclude]
    private bool canBuyMore;

    [JsonInclude]
    private string category,
        packIds,
        onCondition,
        offCondition,
        showCondition;

    public int GroupId => groupId;

    /// <summary>Whether it can come back after it has ended or been bought.</summary>
    public bool CanBuyMore => canBuyMore;
    public int Priority => priority;
    public PackCategory PackCategory => category.Parse<PackCategory>();
    public int[] PackIds => packIds.SplitToIntArray(';');
    public string OnCondition => onCondition;
    public string OffCondition => offCondition;

    /// <summary>When the lobby may open it by itself.</summary>
    public string ShowCondition => showCondition;
}

public sealed class BundleCondition
{
    [JsonInclude]
    private int id;

    [JsonInclude]
    private string type,
        value;

    /// <summary>The three conditions of a group.</summary>
    public enum Condition
    {
        On = 0,
        Off = 1,
        Show = 2,
    }

    public int ID => id;

    /// <summary>The name of a <see cref="PackConditionCategory"/>.</summary>
    public string Type => type;

    /// <summary>What the condition is about, joined by ";".</summary>
    public string Value => value;
}
