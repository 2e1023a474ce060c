namespace Vitrail.Engine;

/// <summary>Triangles that code may change at any time; for shapes that panes and effects don't make.</summary>
public sealed class Mesh
{
    public Vector3[] Vertices { get; set; } = [];

    /// <summary>Three places in <see cref="Vertices"/> for each triangle.</summary>
    public int[] Triangles { get; set; } = [];

    /// <summary>One for each vertex, 0 to 1 from the texture's top left corner; empty for a mesh without a picture.</summary>
    public Vector2[] TextureCoordinates { get; set; } = [];

    /// <summary>One for each vertex; empty for white.</summary>
    public Color[] Colors { get; set; } = [];

    public Mesh Copy() =>
        new()
        {
            Vertices = [.. Vertices],
            Triangles = [.. Triangles],
            TextureCoordinates = [.. TextureCoordinates],
            Colors = [.. Colors],
        };
}

/// <summary>Draws a mesh with its material's texture.</summary>
public sealed class MeshRenderer : Renderer
{
    private Mesh? own;

    /// <summary>The mesh itself; others may be drawn with it.</summary>
    public Mesh? SharedMesh { get; set; }

    /// <summary>This renderer's own copy, created on first access.</summary>
    public Mesh Mesh
    {
        get
        {
            if (own == null || own != SharedMesh)
                SharedMesh = own = SharedMesh?.Copy() ?? new();
            return own;
        }
        set => SharedMesh = own = value;
    }

    protected internal override void Draw(DrawList list, Camera camera)
    {
        if (SharedMesh is not { } mesh)
            return;
        var corners = list.Reserve(mesh.Triangles.Length);
        for (var i = 0; i < corners.Length; i++)
        {
            var vertex = mesh.Triangles[i];
            var color = vertex < mesh.Colors.Length ? mesh.Colors[vertex].Packed : uint.MaxValue;
            corners[i] = Shapes.Corner((Vector2)mesh.Vertices[vertex], Transform.Plane, color);
            if (vertex < mesh.TextureCoordinates.Length)
                (corners[i].U, corners[i].V) = (mesh.TextureCoordinates[vertex].X, mesh.TextureCoordinates[vertex].Y);
        }
    }
}
