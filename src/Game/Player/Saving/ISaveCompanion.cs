namespace Vitrail.Player;

/// <summary>State outside the player's save that must be as old as the save. It is registered as a <see cref="Service"/>.</summary>
public interface ISaveCompanion
{
    /// <summary>Takes the state in the frame of the save, whose files are written together with these.</summary>
    FileCopies Capture();
}
