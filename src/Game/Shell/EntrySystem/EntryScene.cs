namespace Vitrail.Shell;

/// <summary>Where every run begins.</summary>
public static class EntryScene
{
    public const string SceneName = "Entry";

    public static IEnumerable<SceneObject> Build()
    {
        yield return new("SoundManager", new SoundManager());
        yield return new("EntryContext", new EntryContextView());
    }
}
