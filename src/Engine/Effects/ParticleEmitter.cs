/*
 * Simulates and draws a pool of particles held in one array, whose first entries up to the count
 * are alive. Each Advance first moves the living, then emits: Open sends the burst once per cycle,
 * and Stream sends the steady rate, both through Send. Draw turns each particle into the triangles
 * of its ParticleMesh, shaded and faded by age. Attached particles are kept in the emitter's own
 * units and placed when drawn, while others are kept in world units from birth, so Send, Move and
 * Draw must agree on that choice.
 */
using System.Numerics;

namespace Vitrail.Engine;

/// <summary>Emits particles that fly, fall, rotate and vanish.</summary>
public sealed class ParticleEmitter : EffectPart
{
    private const float EarthGravity = 9.8f;

    private struct Particle
    {
        public Vector2 Place,
            Velocity;
        public float Age,
            Life,
            Size,
            Angle,
            Spin;
        /// <summary>
        /// Runs on from particle to particle; it selects the colour ramp and shifts the sway.
        /// </summary>
        public int Number;
    }

    private ParticleSettings settings = null!;
    private RandomSource? random;
    private ColorRamps ramps = null!;
    /// <summary>
    /// Entries from count onwards are leftovers that Send overwrites.
    /// </summary>
    private Particle[] particles = [];
    private int count;
    private int sent;
    private bool isOpen;
    /// <summary>
    /// The fraction of a particle still owed from earlier frames.
    /// </summary>
    private float pending;
    /// <summary>
    /// Null until the first step after clearing, so that a repositioned emitter does not stream
    /// along the jump.
    /// </summary>
    private Vector2? lastPlace;

    public ParticleEmitter()
        : this(new()) { }

    public ParticleEmitter(ParticleSettings settings)
    {
        SortOrder = WorldOrder.Effects;
        Settings = settings;
    }

    /// <summary>The data; setting it also sets everything below it again.</summary>
    public ParticleSettings Settings
    {
        get => settings;
        set
        {
            settings = value;
            Duration = value.Duration;
            Loop = value.Loop;
            Delay = value.Delay;
            StartSpeed = value.Speed;
            StartRotation = value.Rotation;
            Gravity = value.Gravity;
            Radius = value.Radius;
            Scaling = value.Scaling;
            // A seed starts its sequence again whenever Settings is set; with 0 the shared random
            // source is used.
            random = value.Seed != 0 ? new(value.Seed) : null;
            ramps =
                value.ColorOverLife.Length > 0
                    ? ColorRamps.OverLife(Array.ConvertAll(value.ColorOverLife, Color.Parse))
                    : new(Array.ConvertAll(value.Colors, Color.Parse));
        }
    }

    /// <summary>Units per second; below 0 they fly the other way.</summary>
    public FloatRange StartSpeed { get; set; }

    /// <summary>Degrees.</summary>
    public FloatRange StartRotation { get; set; }

    /// <summary>Degrees about the vertical axis; past a quarter turn particles are drawn mirrored.</summary>
    public FloatRange? StartRotationY { get; set; }

    /// <summary>1 is normal gravity.</summary>
    public float Gravity { get; set; }

    /// <summary>Particles begin within this circle.</summary>
    public float Radius { get; set; }

    public ParticleScaling Scaling { get; set; }

    public int Count => count;
    /// <summary>
    /// With a duration of 1 and a longest life of 0.5, a steady rate gives 1.5, since the last
    /// particle may start at the end; a burst alone gives 1.
    /// </summary>
    public override float Length => Delay + MathF.Max(Duration, (settings.Rate > 0 ? Duration : 0) + settings.Life.Max);
    public override bool IsBusy => IsPlaying || count > 0;

    public void SetColors(params IReadOnlyList<Color> colors) => ramps = new(colors);

    /// <summary>Permanently scales the whole emission.</summary>
    public void Scale(float by)
    {
        // Multiplies the present values, so scaling by 2 twice gives 4, and setting Settings
        // undoes it.
        StartSpeed *= by;
        Gravity *= by;
        Radius *= by;
    }

    /// <summary>Emits particles now, whether the emitter plays or not.</summary>
    public void Emit(int number)
    {
        for (var i = 0; i < number; i++)
            Send(Transform.Plane, 0);
    }

    /// <summary>Does not emit yet: the caller still has to position the pooled effect.</summary>
    protected override void Begin() => isOpen = false;

    protected override void Advance(float seconds)
    {
        if (seconds <= 0)
            return;
        // Runs even when the emitter has stopped, so that living particles finish. It comes before
        // emission because new particles already receive their age from Stream.
        Move(seconds);
        var place = new Vector2(Transform.Plane.M31, Transform.Plane.M32);
        if (IsPlaying && Elapsed >= 0)
        {
            if (!isOpen)
                Open();
            Stream(seconds, place - (lastPlace ?? place));
        }
        // Kept up to date during the delay as well, or the first streamed frame would spread
        // particles over all the way travelled until then.
        lastPlace = place;
    }

    protected override void OnCleared()
    {
        count = 0;
        pending = 0;
        lastPlace = null;
    }

    protected internal override void Draw(DrawList list, Camera camera)
    {
        if (count == 0)
            return;
        var mesh = ParticleMesh.Of(settings.Shape).Facets;
        if (settings.Light)
            list.Begin(SortOrder, new() { Blend = Blend.Additive });

        var around = settings.Attached ? Transform.Plane : Matrix3x2.Identity;
        var size = SizeOfAll;
        // Must match the loops below, which write three corners per facet: ten sparks of four
        // facets fill 120.
        var corners = list.Reserve(count * mesh.Length * 3);
        var next = 0;
        for (var i = 0; i < count; i++)
        {
            ref var particle = ref particles[i];
            var life = particle.Age / particle.Life;
            var alpha = Steps.Sample(settings.AlphaOverLife, life);
            var (sin, cos) = MathF.SinCos(particle.Angle * Angles.ToRadians);
            var wide = particle.Size * size * Steps.Sample(settings.SizeOverLife, life);
            var across = wide * settings.Stretch;
            // Only the lower bound of the range decides, and it mirrors the whole emitter's
            // particles, not single ones.
            var mirror = StartRotationY is { Min: > 90 and < 270 } ? -1 : 1;
            var axisX = new Vector2(cos * across * mirror, sin * across * mirror);
            var axisY = new Vector2(-sin * wide, cos * wide);
            var center = particle.Place;
            // Only the centre goes through the emitter's plane; the corners take their turn from
            // the particle and their size from SizeOfAll.
            if (settings.Attached)
                center = center.PlacedBy(around);
            var ramp = ramps.Sample(particle.Number, life);
            // Turns the light into the particle's own axes, so that the mesh's fixed facings can
            // be compared with it. At 90 degrees unmirrored, the light (x, y) becomes (y, -x).
            var lightX = cos * mirror * Glass.Light.X + sin * mirror * Glass.Light.Y;
            var lightY = -sin * Glass.Light.X + cos * Glass.Light.Y;
            foreach (ref readonly var facet in mesh.AsSpan())
            {
                var color = facet.Tone switch
                {
                    ParticleMesh.Tone.Own => ramp[ColorRamps.Step(facet.Facing.X * lightX + facet.Facing.Y * lightY + facet.Light)],
                    ParticleMesh.Tone.Lead => LeadColor,
                    _ => uint.MaxValue,
                };
                corners[next++] = Shapes.Corner(
                    center + axisX * facet.A.X + axisY * facet.A.Y,
                    PackedColor.Fade(color, alpha * facet.AlphaA)
                );
                corners[next++] = Shapes.Corner(
                    center + axisX * facet.B.X + axisY * facet.B.Y,
                    PackedColor.Fade(color, alpha * facet.AlphaB)
                );
                corners[next++] = Shapes.Corner(
                    center + axisX * facet.C.X + axisY * facet.C.Y,
                    PackedColor.Fade(color, alpha * facet.AlphaC)
                );
            }
        }
    }

    private static uint LeadColor { get; } = Glass.Lead.Packed;

    private RandomSource Random => random ?? Effects.Random;

    /// <summary>How large particles are drawn, and how far they fly.</summary>
    private float SizeOfAll => MathF.Abs(Scaling == ParticleScaling.Local ? Transform.LocalScale.Y : Transform.Scale.Y);

    /// <summary>The size of a unit where particles move: attached ones move in the emitter's own units.</summary>
    private float Unit => settings.Attached ? 1 : SizeOfAll;

    /// <summary>Emits the burst at the start of a cycle.</summary>
    private void Open()
    {
        isOpen = true;
        Emit(settings.Burst);
        if (settings.Warmup <= 0)
            return;
        const float step = 0.1f;
        // Runs whole steps, so a warmup of 0.25 simulates 0.3 seconds. The emitter counts as
        // standing still meanwhile.
        for (var time = 0f; time < settings.Warmup; time += step)
        {
            Move(step);
            Stream(step, Vector2.Zero);
        }
    }

    private void Stream(float seconds, Vector2 way)
    {
        // At a rate of 25 and frames of 0.05 seconds, 1.25 are due: one is sent and 0.25 waits for
        // the next frame.
        pending += settings.Rate * seconds;
        var number = (int)pending;
        pending -= number;
        for (var i = 0; i < number; i++)
        {
            // Spread over the frame's way, so that a fast emitter leaves no clumps.
            var late = (i + 0.5f) / number;
            // Two particles get 0.25 and 0.75: each is set back by that part of the way and made
            // older by that part of the frame.
            var place = Transform.Plane;
            if (!settings.Attached)
                (place.M31, place.M32) = (place.M31 - way.X * late, place.M32 - way.Y * late);
            Send(place, seconds * late);
        }
    }

    private void Send(in Matrix3x2 place, float age)
    {
        // A full pool drops the new particle without using up a number.
        if (count >= settings.Max)
            return;
        // Capacity doubles from 16 up to the maximum: 16, 32, 50 for a maximum of 50. The inner 16
        // keeps the clamp's bounds in order when the maximum is smaller.
        if (count == particles.Length)
            Array.Resize(ref particles, Math.Clamp(count * 2, 16, Math.Max(16, settings.Max)));

        var start = Start();
        // A start exactly at the centre has no outward direction and falls back to the set angle.
        // A spread of 60 strays by up to 30 degrees to either side.
        var angle =
            settings.Outward && start.LengthSquared > 0
                ? Vector2.SignedAngle(Vector2.Right, start)
                : settings.Angle + Random.Range(-settings.Spread, settings.Spread) / 2;
        var way = Vector2.Right.Rotated(angle) * StartSpeed.NextRandom(Random);
        var turn = StartRotation.NextRandom(Random);
        if (!settings.Attached)
        {
            // Is 1 unless scaling is local; then a Scale.Y of 6 and a LocalScale.Y of 2 give 1/3.
            // The small floor avoids dividing by zero.
            var scale = Unit / MathF.Max(MathF.Abs(Transform.Scale.Y), 1e-4f);
            start = start.PlacedBy(place);
            way = way.TurnedBy(place) * scale;
        }
        // The least life of 0.01 keeps the division of age by life in Draw valid.
        particles[count++] = new()
        {
            Place = start,
            Velocity = way,
            Age = age,
            Life = MathF.Max(settings.Life.NextRandom(Random), 0.01f),
            Size = settings.Size.NextRandom(Random),
            Angle = IsStreak ? Vector2.SignedAngle(Vector2.Right, way) : turn,
            Spin = settings.Spin.NextRandom(Random),
            Number = sent++,
        };
    }

    private bool IsStreak => settings.Shape == ParticleShape.Spark;

    private Vector2 Start()
    {
        // An area takes precedence over the radius. Its values are full sizes: 2 wide means -1 to
        // 1.
        if (settings.Area != Vector2.Zero)
            return new(Random.Range(-settings.Area.X, settings.Area.X) / 2, Random.Range(-settings.Area.Y, settings.Area.Y) / 2);
        if (Radius <= 0)
            return default;
        // The root spreads starts evenly over the disc: a quarter of them fall within half the
        // radius, as a quarter of the area does.
        var distance = settings.Rim ? 1 : MathF.Sqrt((float)Random.NextDouble());
        return Vector2.Right.Rotated(Random.Range(0f, 360f)) * (Radius * distance);
    }

    private void Move(float seconds)
    {
        // Exponential, so two half steps slow a particle exactly as much as one whole step.
        var slower = MathF.Exp(-settings.Drag * seconds);
        var unit = Unit;
        var fall = Gravity * EarthGravity * unit * seconds;
        // The floor's height counts from the emitter, so for particles in the world it follows the
        // emitter's present height.
        var floor = settings.Floor is { } height ? height * unit + (settings.Attached ? 0 : Transform.Plane.M32) : float.MinValue;
        var living = 0;
        // Survivors are copied towards the front in their order. The write index never passes the
        // read index, so no unread particle is lost.
        for (var i = 0; i < count; i++)
        {
            var particle = particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
                continue;
            particle.Velocity.Y -= fall;
            particle.Velocity *= slower;
            particle.Place += particle.Velocity * seconds;
            if (settings.Sway > 0)
            {
                // Sway shifts the place and not the velocity, so drag and the direction of a
                // streak ignore it.
                var phase = particle.Age * 2.2f + particle.Number;
                particle.Place += new Vector2(MathF.Sin(phase), MathF.Cos(phase * 0.7f) * 0.5f) * (settings.Sway * unit * seconds);
            }
            // Only a falling particle bounces. One that lands at 4 units per second rises at 1.4
            // and keeps 60% of its sideways speed.
            if (particle.Place.Y < floor && particle.Velocity.Y < 0)
            {
                particle.Place.Y = floor;
                particle.Velocity = new(particle.Velocity.X * 0.6f, particle.Velocity.Y * -0.35f);
                particle.Spin *= 0.5f;
            }
            if (IsStreak)
                particle.Angle = MathF.Atan2(particle.Velocity.Y, particle.Velocity.X) * Angles.ToDegrees;
            else
                particle.Angle += particle.Spin * seconds;
            particles[living++] = particle;
        }
        count = living;
    }
}
