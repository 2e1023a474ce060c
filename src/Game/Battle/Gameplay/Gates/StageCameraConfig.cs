namespace Vitrail.Battle;

/// <summary>On a gate: how long the camera keeps to the stage before it when the next gate opens.</summary>
public sealed class StageCameraConfig : Component
{
    /// <summary>Seconds.</summary>
    public float waitTimeToAdjustCameraRight;
}
