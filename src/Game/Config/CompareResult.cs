namespace Vitrail.Configuration;

/// <summary>What a downloaded table may do to the one in use, by their versions.</summary>
public enum CompareResult
{
    Block = -1,
    None = 0,
    DownloadContinue = 1,
}
