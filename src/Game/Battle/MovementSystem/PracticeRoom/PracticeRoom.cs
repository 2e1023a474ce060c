namespace Vitrail.Battle;

/// <summary>A room to try how a hero moves: slopes, ledges, a pit, a low ceiling, a gate and a wall.</summary>
public static class PracticeRoom
{
    public const string SceneName = "MovementSystem";

    public static IEnumerable<SceneObject> Build()
    {
        yield return new("Practice", new PracticeRoomView(), new FinishLoadingOnStart());
        yield return PracticeHints.Create();
    }
}
