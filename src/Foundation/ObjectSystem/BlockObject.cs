namespace Vitrail.Foundation.ObjectSystem;

/// <summary>An object represented by a plain block.</summary>
public abstract class BlockObject(ObjectType objectType, SceneObject go) : Object(objectType)
{
    public SceneObject go { get; } = go;

    public override Promise Destroy()
    {
        go.Destroy();
        return Promise.Resolved();
    }
}

public sealed class HeroObject(SceneObject go) : BlockObject(ObjectType.Hero, go);

public sealed class ItemObject(SceneObject go) : BlockObject(ObjectType.Item, go);

/// <summary>Links the block in the scene to its hero.</summary>
public sealed class SceneViewButton : Component
{
    public HeroObject? heroObject { get; set; }
}

[Template(Path)]
internal sealed class CubeTemplate : ITemplate
{
    public const string Path = "Misc/Cube";

    public SceneObject Build(string path) =>
        new(
            "Cube",
            new MeshRenderer
            {
                SharedMesh = new()
                {
                    Vertices = [new(-0.5f, -0.5f), new(-0.5f, 0.5f), new(0.5f, 0.5f), new(0.5f, -0.5f)],
                    Triangles = [0, 1, 2, 0, 2, 3],
                },
            }
        );
}
