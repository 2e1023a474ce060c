namespace Vitrail.Battle;

public static class AIUtils
{
    private const string FOLDER = "AI/Behaviour/";

    /// <summary>The tag of those who don't think.</summary>
    private const string NO_AI = "NULL";

    /// <summary>The tree of a tag, or nothing for those who have none.</summary>
    public static Promise<AIAsset?> LoadAI(string tag) =>
        tag == NO_AI
            ? Promise<AIAsset?>.Resolved(null)
            : ResourceLoaderPromise.Load<AIAsset>(FOLDER + tag, ResourceContext.Dungeon, ResourceLoadMode.Async);
}
