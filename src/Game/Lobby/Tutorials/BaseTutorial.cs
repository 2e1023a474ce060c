namespace Vitrail.Lobby;

/// <summary>A scripted sequence that highlights one control at a time and waits for the player to press it.</summary>
public abstract class BaseTutorial(TutorialManager tutorialManager)
{
    public abstract TutorialName TutorialName { get; }

    protected TutorialManager TutorialManager { get; } = tutorialManager;

    /// <summary>Opens the mask popup and runs the first stage.</summary>
    public virtual void ActiveTutorial(TutorialName name, ITutorialShapePoint? shapePoint) => throw NotBuilt.Yet();
}
