/*
 * Gives the settings of each key or ticket by looking up its fixed short row name in the table,
 * with no cache to prepare.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>Keys and tickets that come back with time.</summary>
public sealed class KeyConfig : Config
{
    [JsonInclude]
    private Dictionary<string, KeyConfigElement> keys = [];

    public void OnMapValue(string text) { }

    /// <summary>
    /// Like the other getters here, throws KeyNotFoundException when its row is missing, so the row
    /// names in the table must match these.
    /// </summary>
    public KeyConfigElement GetVantleTicketConfig() => keys["v"];

    public KeyConfigElement GetStaminaKeyConfig() => keys["s"];

    public KeyConfigElement GetGoldenCardConfig() => keys["gc"];

    public KeyConfigElement GetWingTokenConfig() => keys["wt"];
}

public sealed class KeyConfigElement
{
    [JsonInclude]
    private int max;

    public int id { get; set; }
    public string name { get; set; }
    public int Max => max;
    public int intervalInSeconds { get; set; }

    /// <summary>Full again every morning.</summary>
    public bool enableDailyMode { get; set; }
}
