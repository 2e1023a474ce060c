namespace Vitrail.Battle;

/// <summary>Leaves a character's shadow on the ground while it is in the air.</summary>
public sealed class ShadowOnGround : Component
{
    /// <summary>Units by which feet may sink into a slope.</summary>
    private const float Tolerance = 0.4f;

    private Figure? figure;

    protected override void OnCreated() => figure = Owner.GetInChildren<Figure>(includeInactive: true);

    protected override void OnLateFrame()
    {
        var feet = Transform.Position;
        figure?.HeightAboveGround = Place.GroundBelow(feet + Vector3.Up * Tolerance) is { } ground ? MathF.Max(0, feet.Y - ground) : 0;
    }
}
