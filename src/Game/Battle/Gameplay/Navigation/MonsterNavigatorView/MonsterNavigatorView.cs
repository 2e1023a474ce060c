namespace Vitrail.Battle;

/// <summary>An arrow whose tip touches the left or the right edge of the screen.</summary>
public sealed class MonsterNavigatorView : Component
{
    [Child]
    private readonly SceneObject pointer;

    public void Show() => Owner.Active = true;

    public void Hide()
    {
        if (IsAlive)
            Owner.Active = false;
    }

    /// <param name="side">Negative for the left edge.</param>
    public void UpdatePosition(float side) => pointer.Transform.LocalScale = new(side < 0 ? -1 : 1, 1, 1);
}
