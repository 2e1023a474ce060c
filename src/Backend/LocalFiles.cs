namespace Vitrail.Backend;

/// <summary>Reads from the folder "files", which is normally absent.</summary>
public sealed class LocalFiles : IFileStore
{
    public Promise<string> LoadText(string fileName) =>
        Deferred.Resolve(() => File.ReadAllText(Path.Combine(LocalServices.PathOf("files"), Path.GetFileName(fileName))));
}
