namespace Vitrail.Battle;

/// <summary>The arrow at the edge of the screen that points to a monster. Its view is created when it is first shown.</summary>
/// <param name="disableWhenClearStage">No arrow once the stage is cleared.</param>
public sealed class MonsterNavigatorComponent(bool disableWhenClearStage) : IComponent
{
    // Fractions of the screen's height: the arrow rises with the monster's distance.
    private const float MinHeight = 0.53f;
    private const float Rise = 0.25f;

    private MonsterNavigatorView? view;
    private Camera? camera;

    public bool DisableWhenClearStage { get; } = disableWhenClearStage;
    public bool IsShow { get; private set; }

    /// <param name="outOfViewX">Screen widths beyond the edge: negative to the left, positive to the right.</param>
    public void Show(float outOfViewX)
    {
        view ??= TemplateUtils.InstantiateTemplate(HUDPool.GetRoot(), AssetPaths.DUNGEON_MONSTER_NAVIGATOR)!.Get<MonsterNavigatorView>()!;
        if (!view.IsAlive)
            return;

        camera ??= view.Owner.GetInParents<InterfaceView>()!.Owner.GetInChildren<Camera>()!;
        view.Show();
        view.UpdatePosition(outOfViewX);
        view.Transform.Position = camera.ToWorld(new(outOfViewX < 0 ? 0 : 1, MinHeight + Rise * MathF.Min(MathF.Abs(outOfViewX), 1)));
        IsShow = true;
    }

    public void Hide()
    {
        view?.Hide();
        IsShow = false;
    }

    public void Remove() => view?.Owner.Destroy();
}
