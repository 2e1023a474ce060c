namespace Vitrail.Online;

/// <summary>Holds tables that replace shipped ones.</summary>
public interface IFileStore
{
    /// <summary>Rejects if there is no such file.</summary>
    Promise<string> LoadText(string fileName);
}
