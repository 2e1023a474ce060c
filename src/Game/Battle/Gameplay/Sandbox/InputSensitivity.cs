namespace Vitrail.Battle;

/// <summary>Thins input polling to every n-th frame.</summary>
/// <param name="sensitivity">0 (never active) to 1 (active at the target frame rate).</param>
public sealed class InputSensitivity(float sensitivity, int targetFrameRate, int updateFrameRate)
{
    private readonly float ratioFrame = sensitivity == 0 ? int.MaxValue : updateFrameRate / targetFrameRate / MathF.Min(sensitivity, 1);
    private float elapsedFrame;

    public bool IsActive => elapsedFrame >= ratioFrame;

    /// <summary>Seconds since the last active frame.</summary>
    public float ElapsedTime { get; private set; }

    public void Update(float dt)
    {
        if (IsActive)
            (elapsedFrame, ElapsedTime) = (elapsedFrame - ratioFrame, 0);
        elapsedFrame++;
        ElapsedTime += dt;
    }
}
