namespace Vitrail.Foundation;

/// <summary>Makes the item in the middle of a carousel the largest, and its neighbours larger than the rest. The items go round.</summary>
public class UICenterScale : Component
{
    private static readonly (int Depth, float Scale, int ObjectDepth)[] Levels = [(80, 1, 1), (90, 1.125f, 10), (100, 1.25f, 20)];

    private SceneObject? centeredObject;

    /// <summary>Off, all items keep their size.</summary>
    public bool uiScale { get; set; } = true;

    public void SoftScale()
    {
        centeredObject = Get<CenterOnChild>()!.CenteredObject;
        var items = Owner.Children;
        var index = centeredObject?.SiblingIndex ?? 0;
        foreach (var item in items)
            SetLevel(item, 0);
        if (!uiScale || items.Count == 0)
            return;
        SetLevel(items[(index + items.Count - 1) % items.Count], 1);
        SetLevel(items[(index + 1) % items.Count], 1);
        SetLevel(items[index], 2);
    }

    protected override void OnFrame()
    {
        if (Get<CenterOnChild>()?.CenteredObject is { IsAlive: true } centered && centered != centeredObject)
            SoftScale();
    }

    /// <summary>Lets a subclass order what an item contains.</summary>
    protected virtual void SetupObjDepth(int depth, SceneObject item) { }

    private void SetLevel(SceneObject item, int level)
    {
        if (item.Get<Widget>() is { } widget)
            item.Depth(Levels[level].Depth - widget.Depth);
        item.Transform.LocalScale = Vector3.One * Levels[level].Scale;
        SetupObjDepth(Levels[level].ObjectDepth, item);
    }
}
