/*
 * Carries single settings from JSON: where a new game starts, how far it can be played, and links.
 * There is nothing to index, so OnMapValue is empty and callers read through the constant
 * property.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

public sealed class GameConfigConstant : Config
{
    /// <summary>
    /// Starts as an object so that it is not null when the JSON leaves it out.
    /// </summary>
    public GameConstant constant { get; set; } = new();

    public void OnMapValue(string text) { }
}

public sealed class GameConstant
{
    [JsonInclude]
    private string mapUnlockWhenInit,
        highestMapPlayable;

    [JsonInclude]
    private int characterInit;

    [JsonInclude]
    private string feedbackUrl,
        fbFanpageUrl,
        fbGroupUrl,
        discordUrl,
        reportUrl,
        xUrl;

    /// <summary>Where a new hero begins.</summary>
    public DungeonId MapUnlockWhenInit => new(mapUnlockWhenInit);
    /// <summary>
    /// Built from the string on each read, like MapUnlockWhenInit; nothing is cached.
    /// </summary>
    public DungeonId HighestMapPlayable => new(highestMapPlayable);

    /// <summary>The group of a new game's first hero.</summary>
    public int CharacterInit => characterInit;

    /// <summary>Like the other links, empty if there is none.</summary>
    public string FeedbackUrl
    {
        get => feedbackUrl;
        set => feedbackUrl = value;
    }

    public string FbFanpageUrl => fbFanpageUrl;
    public string FbGroupUrl => fbGroupUrl;
    public string DiscordUrl => discordUrl;
    public string ReportUrl => reportUrl;
    public string XUrl => xUrl;
}
