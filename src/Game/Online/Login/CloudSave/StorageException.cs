namespace Vitrail.Online;

/// <summary>A storage failure with a code of its own.</summary>
public sealed class StorageException(ErrorCode errorCode, string message, Exception? inner = null) : Exception(message, inner)
{
    public ErrorCode errorCode { get; } = errorCode;
}
