namespace Vitrail.Engine;

/// <summary>Finds what a pointer can press on the current screen but a gamepad cannot. Every picture of a tour runs it.</summary>
public static class GamepadCheck
{
    private static readonly Vector2[] Directions = [Vector2.Left, Vector2.Right, Vector2.Up, Vector2.Down];

    /// <summary>One line for each control in view that has no gamepad button and that the directions do not lead to.</summary>
    public static IReadOnlyList<string> FindFaults()
    {
        var reached = WalkFromFirstTarget();
        reached.UnionWith(KeyBinding.PressedByGamepad());
        return
        [
            .. from area in Scenes.FindAll<PressArea>()
            where IsPressable(area) && !reached.Contains(area.Owner) && !area.IsForPointers && area.Get<KeyStick>() == null
            select $"{area.Owner}: a gamepad cannot reach it",
        ];
    }

    /// <summary>A mask that closes its window is left out: the back button does that.</summary>
    private static bool IsPressable(PressArea area) =>
        area.IsActive
        && ((area.Clicked.Any || area.Pressed.Any) && area.Get<ScrollView>() == null || FocusSearch.IsControl(area.Owner))
        && FocusSearch.IsInView(area.Owner)
        && HitTest.AtControl(area.Owner)?.Area == area
        && !(area.Get<Widget>() != null && FocusSearch.CoversScreen(area.Owner));

    private static HashSet<SceneObject> WalkFromFirstTarget()
    {
        if (FocusSearch.First() is not { } first)
            return [];
        var targets = FocusSearch.Targets().FindAll(FocusSearch.IsInView);
        HashSet<SceneObject> reached = [first];
        var open = new Queue<SceneObject>(reached);
        while (open.TryDequeue(out var from))
            foreach (var direction in Directions)
                if (Step(targets, from, direction) is { } next && reached.Add(next))
                    open.Enqueue(next);
        return reached;
    }

    /// <summary>The move of <see cref="Focus"/>, without scrolling.</summary>
    private static SceneObject? Step(List<SceneObject> targets, SceneObject from, Vector2 direction)
    {
        if (direction.X != 0 && from.Get<Slider>() != null)
            return null;
        var list = from.GetInParents<ScrollView>();
        var inList = list != null && list.ScrollsAlong(direction) ? targets.Where(target => target.IsWithin(list.Owner)) : [];
        return FocusSearch.Nearest(inList, from, direction) ?? FocusSearch.Nearest(targets, from, direction);
    }
}
