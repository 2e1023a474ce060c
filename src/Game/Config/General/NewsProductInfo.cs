using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

public sealed class NewsProductInfo
{
    [JsonInclude]
    private int id;

    [JsonInclude]
    private string order;

    /// <summary>The day.</summary>
    public int Id => id;

    /// <summary>The pages as they follow each other.</summary>
    public string[] OrderValue => order.Split(';');
}
