namespace Vitrail.Lobby;

/// <summary>Decides when the player is asked for feedback.</summary>
public sealed class AskForFeedbackTriggerLogic
{
    public void SetWinBoss() => throw NotBuilt.Yet();
}
