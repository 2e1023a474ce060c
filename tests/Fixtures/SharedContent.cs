using System.Runtime.CompilerServices;

namespace Vitrail.Tests;

/// <summary>No test changes the shipped content, so all runs of a test process read it once. A test that breaks a file uses a copy.</summary>
internal static class SharedContent
{
    [ModuleInitializer]
    internal static void Enable() => ContentCache.Enable(GameFolders.FindContent());
}
