namespace Vitrail.Online;

/// <summary>The server's functions, called by name. Replies always arrive in a later frame.</summary>
public interface IServerFunctions
{
    /// <summary>Identifies the backend in the log.</summary>
    string ProjectId { get; }

    bool IsReachable { get; }

    /// <summary>What the server remembers, if it does so on this machine.</summary>
    ISaveCompanion? Memory => null;

    /// <summary>A failure that the server describes has a message of the form <c>{"message": "{\"code\": 119}"}</c>.</summary>
    Task<ServerReply?> Call(string name, Dictionary<string, object?> parameters);
}
