namespace Vitrail.Player;

/// <summary>State outside the player's save that must be as old as the save. It is registered as a <see cref="Service"/>.</summary>
public interface ISaveCompanion
{
    /// <summary>Takes the state in the frame of the save. The result runs on another thread, and only if the save was written.</summary>
    Action Capture();
}
