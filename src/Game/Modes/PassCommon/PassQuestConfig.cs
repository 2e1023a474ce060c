using System.Text.Json.Serialization;

namespace Vitrail.Modes;

/// <summary>A quest that gives points for a pass.</summary>
public sealed class PassQuestConfig
{
    [JsonInclude]
    private int id,
        count,
        exp;

    [JsonInclude]
    private string questType,
        questValue,
        localize;

    /// <summary>Quests of one type and value follow each other by id.</summary>
    public int Id => id;
    public PassQuestType PassQuestType => questType.Parse<PassQuestType>();
    public string Type => questType;

    /// <summary>What the quest is about: a floor, or rooms as in "5_10".</summary>
    public string Value => questValue;
    public bool IsAny => questValue is "any" or "ANY" or "Any";

    /// <summary>A term whose text has a placeholder for the count.</summary>
    public string Localize => localize;
    public int Count => count;

    /// <summary>The points.</summary>
    public int Exp => exp;
}
