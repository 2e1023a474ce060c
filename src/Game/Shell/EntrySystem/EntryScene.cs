namespace Vitrail.Shell;

/// <summary>Where every run begins: the run's own context behind a loading screen.</summary>
public static class EntryScene
{
    public const string SceneName = "Entry";

    public static IEnumerable<SceneObject> Build() =>
        [
            new("SoundManager", new SoundManager()),
            new("EntryContext", new EntryContextView()),
            LoadingScene.Screen(new(["Maps/Map0/Terrain/Nave"], heroes: [], secondsForBar: 0.3f)),
        ];
}
