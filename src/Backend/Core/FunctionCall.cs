using System.Text.Json.Nodes;

namespace Vitrail.Backend;

/// <summary>The parameters of one call, copied as JSON when it is sent.</summary>
public sealed class FunctionCall(Dictionary<string, object?> parameters)
{
    private readonly JsonObject values = new(
        parameters.Select(pair =>
            KeyValuePair.Create(pair.Key, Json.Parse(Json.Write(pair.Value, pair.Value?.GetType() ?? typeof(string))))
        )
    );

    /// <summary>Names a hero; for cloud saves, the account.</summary>
    public string UserId => Get<string>("userId");

    public bool Has(string key) => values[key] != null;

    /// <summary>Refuses the call if the parameter is missing.</summary>
    public T Get<T>(string key) =>
        values[key] is { } value ? Json.Read<T>(value.ToJsonString())! : throw new Refusal(ErrorCode.ERROR_POST_DATA);
}
