namespace Vitrail.Lobby;

public enum BoxPosition
{
    Up = 0,
    Down = 1,
    Left = 2,
    Right = 3,
}

/// <summary>Keeps four children, named after <see cref="BoxPosition"/>, around a moving target. They take the presses beside it.</summary>
public sealed class LockTargetPopup : Component
{
    /// <summary>By <see cref="BoxPosition"/>.</summary>
    private static readonly Vector2[] Directions = [Vector2.Up, Vector2.Down, Vector2.Left, Vector2.Right];

    private Transform? target;

    /// <summary>The distances from the target to the middles of the boxes.</summary>
    public Vector2 SizeTarget { get; init; }

    public void SetTarget(Transform? followed) => target = followed;

    protected override void OnFrame()
    {
        if (target is not { Owner.IsAlive: true })
            return;
        Transform.Position = target.Position;
        foreach (var position in Enum.GetValues<BoxPosition>())
            Owner.FindChild($"{position}")?.At(Directions[(int)position].X * SizeTarget.X, Directions[(int)position].Y * SizeTarget.Y);
    }
}
