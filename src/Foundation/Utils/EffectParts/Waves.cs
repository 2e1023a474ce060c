/*
 * Sets the height of each vertex anew in each frame, as its rest height plus a broad wave and a
 * small ripple. OnCreated stores the rest positions with two random values each; starting from
 * these keeps the movement from adding up. The sprites, if there are any, take turns as the main
 * texture.
 */
namespace Vitrail.Foundation;

/// <summary>Lets the mesh of its object swell like water, each corner a little in its own way.</summary>
public sealed class Waves : Component
{
    public float waveHeight = 0.31f,
        speed = 1.18f,
        waveLength = 2;
    public float randomHeight = 0.01f,
        randomSpeed = 9,
        noiseOffset = 20;
    public int orderInLayer;
    public Texture[] Sprites = [];

    /// <summary>Seconds for each sprite.</summary>
    public float SpriteFPS = 0.4f;
    private (Vector3 Place, float First, float Second)[] corners = [];
    private MeshRenderer meshRenderer = null!;

    protected override void OnCreated()
    {
        meshRenderer = Get<MeshRenderer>()!;
        meshRenderer.SortOrder += orderInLayer;
        corners = Array.ConvertAll(meshRenderer.Mesh.Vertices, WithChance);
    }

    protected override void OnFrame()
    {
        var time = (float)Clock.Time;
        var vertices = meshRenderer.Mesh.Vertices;
        // Corners and vertices are matched by index, so the mesh must not lose vertices after
        // creation.
        for (var i = 0; i < corners.Length; i++)
        {
            var (rest, first, second) = corners[i];
            var wave = MathF.Sin(time * speed + rest.X * waveLength + rest.Y * waveLength) * waveHeight;
            var ripple = MathF.Sin(MathF.Cos(first) * randomHeight * MathF.Cos(time * randomSpeed * MathF.Sin(second)));
            vertices[i] = rest with { Y = rest.Y + wave + ripple };
        }
        // With 0.4 seconds and 3 sprites, time 1.0 shows sprite 2, and time 1.3 shows sprite 0
        // again.
        if (Sprites.Length > 0)
            meshRenderer.Material.SetTexture(Material.MainTexture, Sprites[(int)(time / SpriteFPS) % Sprites.Length]);
    }

    /// <summary>The same position always gives the same random values.</summary>
    private (Vector3, float, float) WithChance(Vector3 rest)
    {
        // The seed depends on X and Z alone and loses its fraction: with an offset of 20, a corner
        // at X 0 and Z 0 gets 800, whatever its Y.
        var (x, z) = (rest.X + noiseOffset, rest.Z + noiseOffset);
        var random = new RandomSource((int)(x * x + z * z));
        return (rest, random.Range(0f, 1f), random.Range(0f, 1f));
    }
}
