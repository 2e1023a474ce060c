using System.Numerics;

namespace Vitrail.Engine;

/// <summary>
/// What a figure wears in one place: "body", "head", "weapon", "shield" or "wing". Its figure draws it, because panes
/// of one surface lie between those of another.
/// </summary>
public sealed class Surface : Renderer
{
    private SurfaceMesh? mesh;

    /// <summary>What is drawn; null for a bare place.</summary>
    public SurfaceMesh? Mesh
    {
        get => mesh;
        set
        {
            mesh = value;
            if (value?.Stance is { } stance && Owner?.GetInParents<ClipPlayer>() is { } player)
                player.Stance = stance;
        }
    }

    /// <summary>
    /// The joints that carry the parts, in the order of <see cref="SurfaceMesh.Joints"/>. Parts on a missing one are not seen.
    /// </summary>
    public SceneObject?[] Bones { get; set; } = [];

    /// <summary>Colours this surface beside what its figure's look does.</summary>
    public PaneLook Look { get; set; } = PaneLook.Plain;

    /// <summary>Takes over what another surface shows, on the joints of the same names below a root joint.</summary>
    public void Wear(Surface other, SceneObject rootJoint)
    {
        Mesh = other.Mesh;
        SharedMaterials = other.SharedMaterials;
        BindTo(rootJoint);
    }

    /// <summary>Finds the mesh's joints by name.</summary>
    public void BindTo(SceneObject rootJoint) =>
        Bones = Array.ConvertAll(Mesh?.Joints ?? [], name => rootJoint.Name == name ? rootJoint : rootJoint.FindNearest(name));

    /// <summary>The surface by itself; within a figure, <see cref="Figure"/> draws the parts of all surfaces in turn.</summary>
    protected internal override void Draw(DrawList list, Camera camera)
    {
        if (Mesh == null)
            return;
        foreach (var part in Mesh.PartArray.OrderBy(part => part.Order))
            DrawPart(list, part, PaneLook.Plain);
    }

    protected internal override void OnActivated() { }

    protected internal override void OnDeactivated() { }

    /// <summary>Draws one part in the surface's material.</summary>
    /// <param name="origin">What the material measures from.</param>
    internal void DrawPart(DrawList list, SurfacePart part, in PaneLook figure, in Matrix3x2 origin)
    {
        var material = SharedMaterials[0].Look;
        if (material.IsIdentity)
        {
            DrawPart(list, part, figure);
            return;
        }
        var first = list.RunCount;
        DrawPart(list, part, figure);
        list.ApplyOverrides(first, material, origin);
    }

    private void DrawPart(DrawList list, SurfacePart part, in PaneLook figure)
    {
        if (BoneAt(part.Bone) is not { } bone)
            return;
        var look = figure.Over(Look);
        var scale = Matrix3x2.CreateScale(Mesh!.Scale);
        var place = scale * bone.Transform.Plane;
        if (part.FarBone == part.Bone || BoneAt(part.FarBone) is not { } farBone)
        {
            part.Panes.Draw(list, place, look);
            return;
        }
        var reach = part.FarPlace;
        var far = Matrix3x2.CreateTranslation(-reach.X, -reach.Y) * scale * farBone.Transform.Plane;
        part.Panes.Draw(list, place, far, reach / reach.LengthSquared, look);
    }

    private SceneObject? BoneAt(int place) => place < Bones.Length && Bones[place] is { IsAlive: true } bone ? bone : null;
}
