namespace Vitrail.Tables;

/// <summary>A hit box, in units from the feet of a caster who looks to the right.</summary>
public readonly record struct Area(double Left, double Bottom, double Right, double Top)
{
    /// <summary>Includes the caster's own body, so that a victim who stands inside it is hit too.</summary>
    public static Area Ahead(double reach, double height = 2) => new(-0.2, 0, reach, height);

    public static Area Around(double reach, double height = 2) => new(-reach, 0, reach, height);

    public Area Grown(double margin) => new(Left - margin, Bottom - margin, Right + margin, Top + margin);

    public CastProjectileAction.BoxShape ToShape() =>
        new() { pivotRelativePosition = Units.Point(Left, Bottom), size = Units.Point(Right - Left, Top - Bottom) };
}
