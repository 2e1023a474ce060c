namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Changes where the carrier can be hit, shape after shape.</summary>
public class HitboxTransformModifierConfig() : BaseModifierConfig(ModifierType.HitboxTransform)
{
    public float durationInSeconds;
    public List<Hitbox> hitboxes = [];

    public class Hitbox
    {
        /// <summary>From when on the shape holds.</summary>
        public float frame;
        public Vector2 pivotRelativePosition = new(0, 2);
        public Vector2 size = new(2, 2);
        public string pivot = nameof(RectPivotPosition.PivotType.BottomLeft);

        public RectPivotPosition.PivotType ShowPivotType() => pivot.Parse<RectPivotPosition.PivotType>();
    }
}
