/*
 * Builds the grid once at start, so later changes of rows or columns don't alter it. The mesh goes
 * into a new object on the owner's layer, and mr gives access to its renderer.
 */
namespace Vitrail.Foundation;

/// <summary>Makes a flat grid of triangles with cells of one unit, in an object of its own.</summary>
public sealed class CreateMesh : Component
{
    public int rows,
        columns;
    public Material? MyMaterial;

    public MeshRenderer? mr { get; private set; }

    protected override void OnStarted()
    {
        var made = SceneObject.Create($"_WeaponTrailMesh: {Owner.Name}");
        made.Layer = Owner.Layer;
        mr = made.Add(
            new MeshRenderer
            {
                Mesh = new() { Vertices = [.. Vertices()], Triangles = [.. Triangles()] },
            }
        );
        if (MyMaterial != null)
            mr.SharedMaterials = [MyMaterial];
    }

    private IEnumerable<Vector3> Vertices() =>
        from row in Enumerable.Range(0, rows + 1)
        from column in Enumerable.Range(0, columns + 1)
        select new Vector3(column, row);

    /// <summary>
    /// Relies on the order of Vertices, row by row with columns + 1 corners each. With 2 columns,
    /// the cell at column 1, row 1 has low 4 and high 7, which gives the triangles 4, 7, 5 and 5,
    /// 7, 8.
    /// </summary>
    private IEnumerable<int> Triangles()
    {
        for (var row = 0; row < rows; row++)
        {
            for (var column = 0; column < columns; column++)
            {
                var low = column + row * (columns + 1);
                var high = low + columns + 1;
                foreach (var corner in (int[])[low, high, low + 1, low + 1, high, high + 1])
                    yield return corner;
            }
        }
    }
}
