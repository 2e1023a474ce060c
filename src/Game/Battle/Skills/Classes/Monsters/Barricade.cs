namespace Vitrail.Battle;

/// <summary>Makes a creature solid: it stops walkers and dashes, but no shots.</summary>
public sealed class Barricade : Component
{
    /// <summary>Units. Narrower than the body, so that blows reach it from either side.</summary>
    public float width = 1;
    public float height = 1;

    protected override void OnStarted()
    {
        var block = SceneObject.Create(nameof(Barricade), Owner);
        block.Layer = EntityLayerName.SoftBlock.ToLayerIndex();
        block.Transform.LocalPosition = Vector3.Zero;
        block.Add(new BoxCollider { Center = new(0, height / 2), Size = new(width, height, 1) });
    }
}
