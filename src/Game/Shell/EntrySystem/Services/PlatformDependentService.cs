namespace Vitrail.Shell;

/// <summary>A service that the start-up wakes. Its promise settles when the game may go on.</summary>
public interface PlatformDependentService
{
    /// <summary>For a run without <see cref="PlatformServices"/>, such as a test or a tool.</summary>
    Promise InitForEditor();

    Promise InitForAndroidOrIos();
}
