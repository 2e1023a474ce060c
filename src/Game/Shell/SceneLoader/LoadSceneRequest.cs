namespace Vitrail.Shell;

public sealed class LoadSceneRequest
{
    public required string SceneName { get; set; }

    /// <summary>Shows a tip while the player waits.</summary>
    public bool enableTip = true;
}
