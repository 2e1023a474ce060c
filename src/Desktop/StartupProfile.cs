using System.Runtime.Loader;

namespace Vitrail.Desktop;

/// <summary>Has the runtime record which methods a start compiles, so that the next start compiles them ahead on another core.</summary>
internal static class StartupProfile
{
    private const string FileName = "startup.profile";

    public static void Begin(string dataFolder)
    {
        AssemblyLoadContext.Default.SetProfileOptimizationRoot(dataFolder);
        AssemblyLoadContext.Default.StartProfileOptimization(FileName);
    }

    /// <summary>Writes the file.</summary>
    public static void End() => AssemblyLoadContext.Default.StartProfileOptimization(null);
}
