namespace Vitrail.Shell.Diagnostics;

/// <summary>For developers' scenes: goes to the first scene of the game.</summary>
public sealed class Test : Component
{
    protected override void OnCreated() => Scenes.Load(EntryScene.SceneName).Done();
}
