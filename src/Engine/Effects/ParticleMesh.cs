/*
 * Builds the triangles for each particle shape once and shares them among all emitters. The
 * constructor picks a builder by shape, the builder appends facets through Add, and the finished
 * list is copied to an array. ParticleEmitter.Draw reads that array, scales and turns it, and
 * colours each facet by its tone, facing and corner alphas. Facets are written in the order they
 * were added, so whatever should lie on top must be added last.
 */
namespace Vitrail.Engine;

/// <summary>The few triangles of one particle of size 1, lying along x.</summary>
internal sealed class ParticleMesh
{
    /// <summary>How a corner takes the particle's colour.</summary>
    public enum Tone : byte
    {
        /// <summary>
        /// Takes the particle's colour ramp at a step chosen by facing and light; the other tones
        /// ignore both.
        /// </summary>
        Own,
        Lead,
        White,
    }

    /// <param name="Facing">The side to which the facet looks; null for one that light does not change.</param>
    /// <param name="Light">Constant light, -1 to 1, added to that.</param>
    public readonly record struct Facet(
        Vector2 A,
        Vector2 B,
        Vector2 C,
        Vector2 Facing,
        float Light,
        Tone Tone,
        float AlphaA,
        float AlphaB,
        float AlphaC
    );

    /// <summary>
    /// Looked up by the numeric value of the shape, so the values of ParticleShape must run from 0
    /// without gaps.
    /// </summary>
    private static readonly ParticleMesh[] Meshes = [.. Enum.GetValues<ParticleShape>().Select(shape => new ParticleMesh(shape))];

    private readonly List<Facet> facets = [];

    public static ParticleMesh Of(ParticleShape shape) => Meshes[(int)shape];

    public Facet[] Facets { get; }

    private ParticleMesh(ParticleShape shape)
    {
        // A shape without a case here gets an empty mesh and draws nothing.
        switch (shape)
        {
            case ParticleShape.Shard:
                Cut([new(0.62f, 0.02f), new(-0.38f, 0.32f), new(-0.24f, -0.3f)], new(-0.08f, 0.03f), 0.09f);
                break;
            case ParticleShape.Pane:
                Cut([new(0.5f, 0.1f), new(-0.1f, 0.42f), new(-0.48f, -0.06f), new(0.12f, -0.4f)], new(0.02f, 0.04f), 0.07f);
                break;
            case ParticleShape.Leaf:
                Cut([new(0.55f, 0), new(0.05f, 0.24f), new(-0.45f, 0), new(0.05f, -0.2f)], new(0.1f, 0.01f), 0.05f);
                break;
            case ParticleShape.Spark:
                Streak();
                break;
            case ParticleShape.Glow:
                Disc(8, 0.5f, [(0, 1), (0.35f, 0.5f), (1, 0)]);
                break;
            case ParticleShape.Dust:
                Disc(6, 0.5f, [(0, 1), (0.75f, 1), (1, 0)]);
                break;
            case ParticleShape.Smoke:
                Puff();
                break;
            case ParticleShape.Glint:
                Star();
                break;
            case ParticleShape.Ring:
                // Starts at 0.78 of the radius, so the middle stays open.
                Disc(24, 0.5f, [(0.78f, 0), (0.92f, 1), (1, 0)]);
                break;
        }
        Facets = [.. facets];
    }

    /// <summary>A pyramid with its tip towards the viewer, on a slightly larger dark base.</summary>
    private void Cut(Vector2[] outline, Vector2 tip, float lead)
    {
        // Pushes each corner away from the origin: with a lead of 0.05, (0.55, 0) moves to (0.6,
        // 0).
        var grown = Array.ConvertAll(outline, corner => corner + corner.Normalized * lead);
        // A fan from the first corner, which needs a convex outline. It comes first so that the
        // coloured sides cover all but its edge.
        for (var i = 2; i < grown.Length; i++)
            Add(grown[0], grown[i - 1], grown[i], default, 0, Tone.Lead);
        for (var i = 0; i < outline.Length; i++)
        {
            var (a, b) = (outline[i], outline[(i + 1) % outline.Length]);
            var facing = new Vector2((b - a).Y, -(b - a).X).Normalized;
            // Turns the normal away from the tip, so the outline may run either way round. The
            // edge from (1, 0) to (0, 1) faces up and right, and so does its reverse.
            if (Vector2.Dot(facing, (a + b) / 2 - tip) < 0)
                facing = -facing;
            Add(a, b, tip, facing, 0.1f, Tone.Own);
        }
    }

    private void Puff()
    {
        Vector2[] outline =
        [
            new(0.5f, 0.08f),
            new(0.26f, 0.42f),
            new(-0.2f, 0.46f),
            new(-0.5f, 0.1f),
            new(-0.36f, -0.34f),
            new(0.08f, -0.46f),
            new(0.42f, -0.28f),
        ];
        var tip = new Vector2(-0.06f, 0.08f);
        for (var i = 0; i < outline.Length; i++)
        {
            var (a, b) = (outline[i], outline[(i + 1) % outline.Length]);
            // Faces from the origin through the middle of the edge, rather than square to the edge
            // as in Cut.
            Add(a, b, tip, ((a + b) / 2).Normalized, 0, Tone.Own);
        }
    }

    private void Streak()
    {
        Vector2 tail = new(-0.75f, 0),
            tip = new(0.5f, 0),
            top = new(0.12f, 0.5f),
            bottom = new(0.12f, -0.5f);
        // Clear at the tail and bright at the head. The head lies towards positive x, which the
        // emitter turns along the velocity.
        Add(tail, top, tip, default, 0, Tone.Own, 0, 0.9f, 0.9f);
        Add(tail, tip, bottom, default, 0, Tone.Own, 0, 0.9f, 0.9f);
        Vector2 heart = new(-0.25f, 0),
            upper = new(0.16f, 0.22f),
            lower = new(0.16f, -0.22f),
            end = new(0.42f, 0);
        Add(heart, upper, end, default, 0, Tone.White, 0.4f, 1, 1);
        Add(heart, end, lower, default, 0, Tone.White, 0.4f, 1, 1);
    }

    private void Star()
    {
        const float waist = 0.09f;
        for (var i = 0; i < 4; i++)
        {
            // The arms along x reach 0.5, those along y 0.42. Neighbouring arms share a waist
            // corner, so the four white triangles close into a square.
            var tip = Vector2.Right.Rotated(i * 90) * (i % 2 == 0 ? 0.5f : 0.42f);
            var left = new Vector2(waist, waist).Rotated(i * 90);
            var right = new Vector2(waist, -waist).Rotated(i * 90);
            Add(tip, left, right, default, 0, Tone.Own, 0.2f, 1, 1);
            Add(default, left, right, default, 0, Tone.White);
        }
    }

    private void Disc(int corners, float radius, (float Radius, float Alpha)[] rings)
    {
        for (var i = 0; i < corners; i++)
        {
            var a = Vector2.Right.Rotated(i * 360f / corners) * radius;
            var b = Vector2.Right.Rotated((i + 1) * 360f / corners) * radius;
            // Ring radii are fractions of the radius and must run from the inside out. Each pair
            // makes a band whose alpha blends from one to the other.
            for (var ring = 1; ring < rings.Length; ring++)
            {
                var (inner, outer) = (rings[ring - 1], rings[ring]);
                Add(a * inner.Radius, a * outer.Radius, b * outer.Radius, default, 0, Tone.Own, inner.Alpha, outer.Alpha, outer.Alpha);
                // At a radius of 0 this second triangle would have no area. A glow with 8 corners
                // thus has 8 triangles inside and 16 around them.
                if (inner.Radius > 0)
                    Add(a * inner.Radius, b * outer.Radius, b * inner.Radius, default, 0, Tone.Own, inner.Alpha, outer.Alpha, inner.Alpha);
            }
        }
    }

    private void Add(
        Vector2 a,
        Vector2 b,
        Vector2 c,
        Vector2 facing,
        float light,
        Tone tone,
        float alphaA = 1,
        float alphaB = 1,
        float alphaC = 1
    ) => facets.Add(new(a, b, c, facing, light, tone, alphaA, alphaB, alphaC));
}
