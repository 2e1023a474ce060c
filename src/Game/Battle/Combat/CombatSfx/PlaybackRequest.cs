namespace Vitrail.Battle;

/// <summary>A sound to play in this frame, unless another one of its interval id played too recently.</summary>
public sealed record PlaybackRequest(string IntervalId, string AudioPath, float Volume = 1, float Pitch = 1)
{
    public override string ToString() => $"{IntervalId}|{AudioPath}";
}
