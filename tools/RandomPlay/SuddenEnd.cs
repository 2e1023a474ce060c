namespace Vitrail.RandomPlay;

/// <summary>Ends the game during or after a press, without its quit handlers, and starts it from what is on the disk.</summary>
internal sealed class SuddenEnd(GameSession session, RandomPlayer player, System.Random random)
{
    /// <summary>Until a killed game has stopped: within the press itself, or when its windows and replies have come.</summary>
    private const int MaxFramesUntilKilled = 60;

    /// <summary>More files than two saves write.</summary>
    private const int MaxFilesUntilKilled = 14;

    private readonly WholeFrames seen = new();
    private int filesLeft = random.Next(MaxFilesUntilKilled);

    /// <summary>Returns the fault, if there is one.</summary>
    /// <param name="payment">What to press; null for anything.</param>
    public string? Run(SceneObject? payment)
    {
        var saves = GameSession.Get<SaveAndLoadController>();
        saves.ForceSave();
        // Frames pass faster here than the disk writes.
        FileWriteQueue.Flush();
        seen.Remember();
        session.Stepped += Watch;
        AtomicFile.Replacing += OnReplacing;
        if (payment != null)
            player.Press(payment);
        else
            player.Act();
        for (var left = random.Next(MaxFramesUntilKilled); left >= 0 && !session.IsKilled && saves.target != null; left--)
            session.Step();
        var wasSignedOut = saves.target == null;
        session.IsKilled = true;
        player.Note("(killed)");
        session.Stop();
        AtomicFile.Replacing -= OnReplacing;
        session.Stepped -= Watch;
        session.Start();
        saves = GameSession.Get<SaveAndLoadController>();
        return wasSignedOut || !saves.HasUserData() ? null : seen.FindFault(saves.LoadUserData());
    }

    private void Watch()
    {
        seen.Remember();
        FileWriteQueue.Flush();
    }

    private void OnReplacing(string path)
    {
        if (--filesLeft < 0)
            session.IsKilled = true;
        if (session.IsKilled)
            throw new IOException($"The game was killed before it wrote {path}");
    }
}
