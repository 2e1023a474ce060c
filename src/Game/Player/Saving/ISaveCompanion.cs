namespace Vitrail.Player;

/// <summary>State outside the player's save that must be as old as the save. It is registered as a <see cref="Service"/>.</summary>
public interface ISaveCompanion
{
    /// <summary>Takes the state in the frame of the save, whose files are written together with these. Null if it has not been used.</summary>
    FileCopies? Capture();

    /// <summary>Returns what is remembered of these heroes, for a copy of their save.</summary>
    string CaptureHeroes(IEnumerable<string> userIds);

    /// <summary>Replaces all that is remembered of the heroes in a <see cref="CaptureHeroes">capture</see>.</summary>
    void PutBack(string heroes);
}
