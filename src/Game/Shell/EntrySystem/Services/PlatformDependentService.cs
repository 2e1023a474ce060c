namespace Vitrail.Shell;

/// <summary>A service initialized at start-up. Its promise settles when the game may continue.</summary>
public interface PlatformDependentService
{
    /// <summary>For a run without <see cref="PlatformServices"/>, such as a test or a tool.</summary>
    Promise InitForEditor();

    Promise InitForAndroidOrIos();
}
