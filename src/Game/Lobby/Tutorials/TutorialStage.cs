namespace Vitrail.Lobby;

/// <summary>One step of a tutorial. Both callbacks run on the main-thread queue, so never inside the press that leads to them.</summary>
/// <param name="onStart">Usually shows a highlight.</param>
/// <param name="onProcess">Usually waits for the player.</param>
public sealed class TutorialStage(Action onStart, Action onProcess, string stepName)
{
    public string StepName => stepName;

    public void StartStage() => MainThread.Enqueue(onStart);

    public void NextStage() => MainThread.Enqueue(onProcess);
}
