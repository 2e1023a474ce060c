namespace Vitrail.Foundation;

/// <summary>A way to read an asset.</summary>
public interface ILoad
{
    Promise<object?> Load<T>(string path)
        where T : class;
}

/// <summary>Reads in a later frame; a path that doesn't exist rejects.</summary>
public sealed class AsyncLoad : ILoad
{
    public Promise<object?> Load<T>(string path)
        where T : class =>
        Resources
            .LoadAsync<T>(path)
            .Then<object?>(asset => asset ?? throw new FileNotFoundException($"Resource with path '{path}' does not exist"));
}

/// <summary>Loads synchronously; null if the path does not exist.</summary>
public sealed class InstantlyLoad : ILoad
{
    public Promise<object?> Load<T>(string path)
        where T : class
    {
        try
        {
            return Promise<object?>.Resolved(Resources.Load<T>(path));
        }
        catch (Exception error)
        {
            return Promise<object?>.Rejected(error);
        }
    }
}
