/*
 * Shifts all texture coordinates of the mesh by one common offset, once at creation. On each axis
 * a random draw takes precedence over the fixed offset.
 */
namespace Vitrail.Foundation;

/// <summary>Gives each copy of a mesh another part of its texture.</summary>
public sealed class ShiftUV : Component
{
    private static readonly RunState<RandomSource> Random = new(() => new((int)Clock.UtcNow.Ticks));

    public bool random_U,
        random_V;
    public float U_Offset,
        V_Offset;

    protected override void OnCreated()
    {
        var shift = new Vector2(random_U ? Draw() : U_Offset, random_V ? Draw() : V_Offset);
        var mesh = Get<MeshRenderer>()!.Mesh;
        mesh.TextureCoordinates = Array.ConvertAll(mesh.TextureCoordinates, place => place + shift);
    }

    /// <summary>
    /// Gives whole hundredths: a draw of 37 becomes 0.37.
    /// </summary>
    private static float Draw() => Random.Value.Range(0, 100) / 100f;
}
