namespace Vitrail.Backend;

/// <summary>Ends a call with a code, in the form that <see cref="NotificationException.Convert"/> reads.</summary>
public sealed class Refusal(ErrorCode code) : Exception(Json.Write(new { message = Json.Write(new { code = (int)code }) }))
{
    public ErrorCode Code { get; } = code;
}
