namespace Vitrail.Engine;

/// <summary>A scene load in progress.</summary>
public sealed class SceneLoading
{
    /// <summary>The progress at which a load waits until activation is allowed.</summary>
    public const float ActivationProgress = 0.9f;

    private readonly bool isHeld;

    internal SceneLoading(string name, bool isSingle, bool isHeld)
    {
        Name = name;
        IsSingle = isSingle;
        this.isHeld = isHeld;
    }

    public string Name { get; }
    internal bool IsSingle { get; }

    /// <summary>0 to 1; stops at <see cref="ActivationProgress"/> until activation is allowed.</summary>
    public float Progress { get; private set; }

    public bool AllowActivation { get; set; }

    /// <summary>Settles when the scene is open or has failed to open.</summary>
    public Promise Done { get; } = new();

    internal bool IsReady()
    {
        if (!isHeld)
            return true;
        if (Progress < ActivationProgress)
        {
            Progress = ActivationProgress;
            return false;
        }
        return AllowActivation;
    }

    internal void Finish()
    {
        Progress = 1;
        Done.Resolve();
    }

    internal void Fail(Exception error) => Done.Reject(error);
}
