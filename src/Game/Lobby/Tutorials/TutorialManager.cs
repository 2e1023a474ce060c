namespace Vitrail.Lobby;

/// <summary>Starts and completes tutorials.</summary>
public sealed class TutorialManager
{
    public bool IsInTutorial(TutorialName name) => throw NotBuilt.Yet();
}
