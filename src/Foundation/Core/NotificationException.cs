using System.Globalization;

namespace Vitrail.Foundation;

/// <summary>A failed server request, with the reason shown to the player.</summary>
public sealed class NotificationException(ErrorCode errorCode, string message) : Exception(message)
{
    public readonly ErrorCode errorCode = errorCode;
    public readonly string message = message;

    /// <summary>
    /// Finds the server's own code in a failure: the message is an object whose "message" is the text of another object with a "code". Any
    /// other format counts as <see cref="ErrorCode.EXPIRED"/>.
    /// </summary>
    public static NotificationException Convert(Exception exception)
    {
        try
        {
            var code = Member(Member(exception.Message, "message"), "code");
            return new((ErrorCode)int.Parse(code, CultureInfo.InvariantCulture), exception.Message);
        }
        catch (Exception failure)
        {
            return new(ErrorCode.EXPIRED, failure.Message);
        }
    }

    public override string ToString() => $"errorCode: {(int)errorCode}, error: {errorCode}, message: {message}";

    private static string Member(string json, string name) =>
        Json.Parse(json)?.AsObject()[name]?.ToString() ?? throw new FormatException($"The failure has no \"{name}\"");
}
