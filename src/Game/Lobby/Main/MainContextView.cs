namespace Vitrail.Lobby;

public sealed class MainContextView : ContextView
{
    public static IEnumerable<SceneObject> BuildScene() => [new(nameof(SceneName.Main), new MainContextView())];

    protected override void OnStarted() => Start(new MainContext(this));
}
