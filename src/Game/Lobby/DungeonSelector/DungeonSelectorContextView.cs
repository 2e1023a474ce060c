namespace Vitrail.Lobby;

/// <summary>Starts a developer scene. Left Shift with Q leads to the hub.</summary>
public sealed class DungeonSelectorContextView : ContextView
{
    /// <summary>The path of the scene's screen.</summary>
    public string Screen { get; init; } = "";

    protected override void OnStarted() => Start(new DungeonSelectorContext(this));

    protected override void OnFrame()
    {
        if (Input.IsHeld(Key.LeftShift) && Input.WasPressed(Key.Q))
            Scenes.Load(PromiseSceneManager.HUB).Done();
    }
}
