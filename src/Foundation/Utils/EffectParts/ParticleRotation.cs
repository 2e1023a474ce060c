/*
 * Flips an effect in one of four ways and can undo each of them. Flip changes the transform or the
 * first emitter found, depending on mode. Undo restores the transform from the values taken in
 * OnCreated, and the emitter from those that Flip saved before its first change. Rotate aims the
 * object along a velocity and uses Flip when the effect has to be mirrored.
 */
namespace Vitrail.Foundation;

/// <summary>Lets an effect that was made for the right look to the left, and keeps it on one layer.</summary>
public sealed class ParticleRotation : Component
{
    private const int EffectLayer = 15;
    private const float HalfTurn = 180;

    private Vector3 scale,
        angles;
    /// <summary>
    /// Null means that nothing is saved. Undo clears the values, so that the next Flip saves fresh
    /// ones.
    /// </summary>
    private FloatRange? savedRotation,
        savedRotationY,
        savedSpeed;

    public enum FLIP_MODE
    {
        /// <summary>Mirrors the object.</summary>
        FLIP = 0,
        ROTATION_TRANSFORM = 1,

        /// <summary>Turns each particle.</summary>
        ROTATION_PARTICLE = 2,

        /// <summary>Lets the particles fly the other way.</summary>
        ROTATION_WITH_STARTSPEED = 3,
    }

    public int layerId = EffectLayer;
    public FLIP_MODE mode;

    private ParticleEmitter? Emitter => Owner.GetInChildren<ParticleEmitter>(includeInactive: true);

    public void Flip()
    {
        switch (mode)
        {
            case FLIP_MODE.FLIP:
                Transform.LocalScale *= new Vector3(-1, 1, 1);
                break;
            case FLIP_MODE.ROTATION_TRANSFORM:
                Transform.LocalEuler += new Vector3(0, HalfTurn, 0);
                break;
            // Must stand before the general case, which would also match: an emitter with a
            // rotation about Y is turned there, others through StartRotation. The angle is set,
            // not added, so a second flip leaves it at 180.
            case FLIP_MODE.ROTATION_PARTICLE when Emitter is { StartRotationY: { } upright } emitter:
                savedRotationY ??= upright;
                emitter.StartRotationY = HalfTurn;
                break;
            case FLIP_MODE.ROTATION_PARTICLE when Emitter is { } emitter:
                savedRotation ??= emitter.StartRotation;
                emitter.StartRotation = HalfTurn;
                break;
            case FLIP_MODE.ROTATION_WITH_STARTSPEED when Emitter is { } emitter:
                // Keeps the first speed only, while each flip changes the sign: 5 becomes -5, then
                // 5 again.
                savedSpeed ??= emitter.StartSpeed;
                emitter.StartSpeed = -emitter.StartSpeed;
                break;
        }
    }

    public void ResetFlip() => Undo(mode);

    /// <summary>
    /// Also undoes flips made before mode was changed, which ResetFlip would miss. The transform
    /// returns to its scale and angles from creation.
    /// </summary>
    public void ResetAllFlips()
    {
        foreach (var each in Enum.GetValues<FLIP_MODE>())
            Undo(each);
    }

    /// <summary>Turns the effect along a way.</summary>
    public void Rotate(Vector2 velocity)
    {
        // The angle is measured from the left, where an unmirrored effect points; a velocity near
        // zero has no direction and counts as 0. For (-1, 1) the angle is 45 and the turn -45. For
        // (1, 1) they are 135 and -135, and a mirrored effect is rotated by +135 instead.
        var angle = velocity.Length < 1e-15f ? 0 : MathF.Abs(Vector2.SignedAngle(Vector2.Left, velocity));
        var turn = velocity.Y > 0 ? -angle : angle;
        // Starts from no rotation, so that repeated calls don't add up.
        Transform.Rotation = Quaternion.Identity;
        // Streaks point along their velocity in either direction; everything else has to be mirrored.
        var isMirrored = velocity.X > 0 && Emitter?.Settings.Shape != ParticleShape.Spark;
        Transform.Rotate(isMirrored ? -turn : turn, Vector3.Forward);
        if (!isMirrored)
            return;
        var first = Owner.Children.Count > 0 ? Owner.Children[0].Transform : null;
        var place = first?.LocalPosition ?? default;
        Flip();
        first?.LocalPosition = place;
    }

    protected override void OnCreated() => (scale, angles) = (Transform.LocalScale, Transform.LocalEuler);

    protected override void OnLateFrame()
    {
        // Only the owner's layer is compared, which spares setting the whole tree in each frame.
        if (Owner.Layer != layerId)
            Owner.SetLayerOfAll(layerId);
    }

    private void Undo(FLIP_MODE undone)
    {
        switch (undone)
        {
            case FLIP_MODE.FLIP:
                Transform.LocalScale = scale;
                break;
            case FLIP_MODE.ROTATION_TRANSFORM:
                Transform.LocalEuler = angles;
                break;
            case FLIP_MODE.ROTATION_PARTICLE:
                if (savedRotationY is { } upright)
                    Emitter?.StartRotationY = upright;
                if (savedRotation is { } rotation)
                    Emitter?.StartRotation = rotation;
                savedRotation = savedRotationY = null;
                break;
            case FLIP_MODE.ROTATION_WITH_STARTSPEED:
                if (savedSpeed is { } speed)
                    Emitter?.StartSpeed = speed;
                savedSpeed = null;
                break;
        }
    }
}
