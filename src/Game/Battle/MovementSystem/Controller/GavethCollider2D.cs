namespace Vitrail.Battle;

/// <summary>How things that fly meet the ground: from wherever they come, they end on top of it or at its sides.</summary>
public static class GavethCollider2D
{
    /// <summary>The point of a box for a point near or in it; zero for other colliders.</summary>
    public static Vector2 ClosestPointOnSurface(Collider collider, Vector2 to, float radius)
    {
        if (collider is not BoxCollider box)
            return Vector2.Zero;
        var half = (Vector2)box.Size / 2;
        Vector2 local = box.Transform.ToLocal(to) - box.Center;
        local = Vector2.Max(-half, Vector2.Min(half, local));
        var (toSide, toTop) = (half.X - MathF.Abs(local.X), half.Y - MathF.Abs(local.Y));
        if (toSide < toTop)
            local.X = local.X < 0 ? -half.X : half.X;
        else if (toTop < toSide)
            local.Y = half.Y;
        return box.Transform.ToWorld(local + (Vector2)box.Center);
    }
}
