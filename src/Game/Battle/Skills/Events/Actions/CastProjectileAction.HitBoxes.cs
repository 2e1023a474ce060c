namespace Vitrail.Battle;

public partial class CastProjectileAction
{
    public enum ShapeType
    {
        Box = 0,
        Circle = 1,
        Capsule = 2,
        Cone = 3,
    }

    public enum PivotType
    {
        Center = 0,
        BottomLeft = 1,
    }

    public abstract class HitBoxShape(ShapeType type)
    {
        /// <summary>The projectile's age, in frames, from which this is the active hit box.</summary>
        public float frame;
        public string shape = type.ToString();

        private float scaleTime = 1;

        public ShapeType ShowShapeType() => shape.Parse<ShapeType>();

        public void SetScaleTime(float value) => scaleTime = value;

        public float ShowAppearTimeInSeconds() => FrameAndSecondsConverter._30Fps.FloatFramesToSeconds(frame) / scaleTime;

        /// <summary>The offset of the centre from the anchor, for a caster that faces right.</summary>
        public abstract Vector2 ShowRelativePositionOfCenterPivot();
    }

    public sealed class BoxShape() : HitBoxShape(ShapeType.Box)
    {
        public Vector2 pivotRelativePosition = new(0, 2);
        public Vector2 size = new(2, 2);
        public string pivot = nameof(PivotType.BottomLeft);

        public PivotType ShowPivotType() => pivot.Parse<PivotType>();

        public override Vector2 ShowRelativePositionOfCenterPivot() =>
            ShowPivotType() == PivotType.Center ? pivotRelativePosition : pivotRelativePosition + size / 2;
    }

    public sealed class CircleShape() : HitBoxShape(ShapeType.Circle)
    {
        public Vector2 relativePositionOfCenter = new(0, 2);
        public float radius = 0.5f;

        public override Vector2 ShowRelativePositionOfCenterPivot() => relativePositionOfCenter;
    }

    /// <summary>Always upright.</summary>
    public sealed class CapsuleShape() : HitBoxShape(ShapeType.Capsule)
    {
        public Vector2 relativePositionOfCenter = new(0, 2);
        public float radius = 0.5f;

        /// <summary>Includes the caps.</summary>
        public float height = 2;

        public override Vector2 ShowRelativePositionOfCenterPivot() => relativePositionOfCenter;
    }

    /// <summary>Opens along the projectile's own right axis, which only some anchors and trajectories turn.</summary>
    public sealed class ConeShape() : HitBoxShape(ShapeType.Cone)
    {
        public Vector2 relativePos;

        /// <summary>The width at the origin.</summary>
        public float widthTop;

        /// <summary>The width at the far end.</summary>
        public float widthBottom;

        /// <summary>The length along the axis.</summary>
        public float height;

        /// <summary>The number of boxes that approximate the cone.</summary>
        public int n;

        public override Vector2 ShowRelativePositionOfCenterPivot() => relativePos;
    }
}
