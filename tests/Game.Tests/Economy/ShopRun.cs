namespace Vitrail.Game.Tests;

/// <summary>A saved game in which things are bought.</summary>
public abstract class ShopRun : SavedGameRun
{
    /// <summary>The hero as a game killed after this frame would find it.</summary>
    protected static MainCharacterData SavedHero => Shared<SaveAndLoadController>().LoadUserData().GetCurrentCharacter()!;

    protected static SceneObject Part(params string[] path) =>
        path[1..].Aggregate(Scenes.Find(path[0])!, (parent, name) => parent.FindDeepChild(name)!);

    /// <summary>Clicks a descendant of a named object, and lets replies arrive.</summary>
    protected void Click(params string[] path)
    {
        Step(0.05);
        Interface.Press(Part(path));
        Step(0.3);
    }
}
