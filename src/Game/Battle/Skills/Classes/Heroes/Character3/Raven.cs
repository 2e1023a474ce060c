/*
 * Keeps a raven effect near its caster and makes its body hover. The constructor records the rest
 * pose, scale and offset while the effect's object exists. Each Fly call then moves the body
 * around its rest position and pulls the root after the caster, and TurnToCaster mirrors the root
 * by scale. Once the object is gone, Fly and TurnToCaster do nothing.
 */
using static Vitrail.Battle.Character3Skill3Level2;

namespace Vitrail.Battle;

/// <summary>Moves a raven effect: the whole follows its caster, and its first child, the body, hovers.</summary>
internal sealed class Raven
{
    private const float SimplexFrequency = 8;

    private readonly Vfx effect;
    private readonly Skills.Character caster;
    private readonly Info info;
    private readonly Transform body;
    private readonly Vector3 bodyRest;
    private readonly Vector3 scale;

    /// <summary>The raven's place beside a caster who faces right.</summary>
    private readonly Vector2 offset;
    private float hoverElapsed;

    public Raven(Vfx effect, Skills.Character caster, Info info)
    {
        (this.effect, this.caster, this.info) = (effect, caster, info);
        var root = effect.SpawnedObject!;
        body = root.Children[0].Transform;
        bodyRest = body.LocalPosition;
        scale = root.Transform.LocalScale;
        // Mirroring stores the offset as if the caster faced right. With a caster at x 5 facing
        // left and the raven at 7, the difference 2 is kept as -2; after a turn to the right the
        // raven's place is x 3.
        offset = caster.Mirrored(root.Transform.Position - caster.Position);
        TurnToCaster();
    }

    /// <summary>Null once the effect is over.</summary>
    public Vector2? BodyPosition => Root == null ? null : (Vector2)body.Position;

    private Transform? Root => effect.SpawnedObject?.Transform;

    /// <summary>
    /// Starts from the recorded scale, not the current one, so repeated calls do not flip it back.
    /// </summary>
    public void TurnToCaster() => Root?.LocalScale = scale with { X = caster.FacingDirection == Direction.Left ? -scale.X : scale.X };

    public void Fly(float dt)
    {
        if (Root is not { } root)
            return;
        hoverElapsed += dt;
        // Subtracting the value at time 0 makes the hover start at rest even if the curve or noise
        // does not.
        body.LocalPosition = bodyRest + (Vector3)(HoverAt(hoverElapsed) - HoverAt(0));

        Vector3 pivot = (Vector2)caster.Position + caster.Mirrored(offset);
        // Inside the distance the root stays put. Beyond it, each call covers a share of the gap:
        // a speedScale of 5 and a dt of 0.02 give a tenth.
        if (Vector3.Distance(root.Position, pivot) > info.hozFollowing.distance)
            root.Position = Vector3.Lerp(root.Position, pivot, info.hozFollowing.speedScale * dt);
    }

    /// <summary>The effect pool resets only the root.</summary>
    public void ResetBody() => body.LocalPosition = bodyRest;

    /// <summary>
    /// Perlin noise is shifted from -1..1 to 0..1, so -1 becomes 0; the simplex value is used as it
    /// comes.
    /// </summary>
    private static float SampleNoise(NoiseMotion motion, Vector3 point) =>
        motion is SimplexMotion ? Noise.Simplex2D(point, SimplexFrequency).value : (Noise.Perlin2D(point, 1).value + 1) / 2;

    /// <summary>
    /// The remainder by 1 loops the curve: at time 5 with a periodFactor of 2, it is sampled at
    /// 0.5. A periodFactor of 0 or less gives no hover, which avoids the division.
    /// </summary>
    private Vector2 HoverAt(float time) =>
        info.motion switch
        {
            IdleMotion { periodFactor: > 0 } idle => new(0, idle.curve.Sample(time / idle.periodFactor % 1) * idle.amplitudeFactor),
            NoiseMotion noise => new(
                noise.xAmplitude * SampleNoise(noise, new(time * noise.xScale, 0)),
                noise.yAmplitude * SampleNoise(noise, new(0, time * noise.yScale))
            ),
            _ => Vector2.Zero,
        };
}
