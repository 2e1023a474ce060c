/*
 * Drives material properties from the curves and gradients of its layers. UpdateMapping groups
 * layers with an equal Target, and in each frame a group writes one combined value, so that its
 * layers don't overwrite each other. The first layer of a group decides the material, the property
 * and the way of combining. Groups are rebuilt only at start and by AddLayer and RemoveLayer; a
 * layer whose target is edited directly stays in its old group until then.
 */
namespace Vitrail.Foundation;

/// <summary>Animates properties of the materials on its object. Everything that shares a material is affected.</summary>
public sealed class MaterialMotion : Component
{
    /// <summary>For editors: animate while the game is not running. A running game always animates.</summary>
    public bool mUpdate;
    public List<MotionLayer> mLayers = [];
    private List<MotionLayer[]> mMapping = [];
    /// <summary>
    /// The number of materials at the last validation; a different number in OnFrame causes a new
    /// one.
    /// </summary>
    private int mMaterialCount;
    private Renderer? renderer;

    public void AddLayer()
    {
        mLayers.Add(new());
        UpdateMapping();
    }

    public void RemoveLayer(MotionLayer layer)
    {
        mLayers.Remove(layer);
        UpdateMapping();
    }

    /// <summary>
    /// An index out of range is ignored.
    /// </summary>
    public void RemoveLayer(int index)
    {
        if (index >= 0 && index < mLayers.Count)
            RemoveLayer(mLayers[index]);
    }

    /// <summary>
    /// The remainder keeps its sign: 2.25 becomes 0.25, and -1.25 becomes -0.25.
    /// </summary>
    public static Vector2 WrapVector2(Vector2 value) => new(value.X % 1, value.Y % 1);

    protected override void OnStarted()
    {
        // A component that starts beside another of its kind removes itself. It returns before
        // renderer is set, so OnFrame would do nothing.
        if (Owner.Components.OfType<MaterialMotion>().Skip(1).Any())
        {
            DLog.LogWarning($"MaterialMotion script already added to gameobject: {Owner.Name}");
            DestroyNow();
            return;
        }
        renderer = Get<Renderer>();
        // The shared default material must not be animated.
        if (renderer?.SharedMaterials is [var material] && material == Material.Default)
            renderer.SharedMaterials = [material.Copy()];
        // The groups must exist before the validation, which walks through them.
        UpdateMapping();
        ValidateMaterialIndices();
    }

    protected override void OnFrame()
    {
        if (renderer == null || mLayers.Count == 0)
            return;
        if (renderer.SharedMaterials.Count != mMaterialCount && !ValidateMaterialIndices())
            return;
        UpdateMaterials((float)Clock.Time);
    }

    /// <summary>Puts layers of the same property together.</summary>
    private void UpdateMapping() => mMapping = [.. mLayers.GroupBy(layer => layer.Target).Select(group => group.ToArray())];

    /// <summary>
    /// Fails without a renderer or materials. Otherwise it pulls the index of each group's first
    /// layer, the one UpdateMaterials reads, into range: with 3 materials, 5 becomes 2.
    /// </summary>
    private bool ValidateMaterialIndices()
    {
        if (renderer?.SharedMaterials.Count is null or 0)
            return false;
        mMaterialCount = renderer.SharedMaterials.Count;
        foreach (var layers in mMapping)
            layers[0].mMaterialID = Math.Clamp(layers[0].mMaterialID, 0, mMaterialCount - 1);
        return true;
    }

    private void UpdateMaterials(float time)
    {
        foreach (var layers in mMapping)
            if (renderer!.SharedMaterials.ElementAtOrDefault(layers[0].mMaterialID) is { } material)
                Move(material, layers, time);
    }

    private static void Move(Material material, MotionLayer[] layers, float time)
    {
        var name = layers[0].mShaderProperty;
        switch (layers[0].mMotionProperty)
        {
            case MotionPropertyType.Float or MotionPropertyType.Range:
                // Numbers add up: layers at 0.2 and 0.5 set 0.7.
                material.SetFloat(name, layers.Sum(layer => layer.EvaluateFloat(time)));
                break;
            case MotionPropertyType.Color:
                // Colors are averaged by channel, so that more layers don't make the result
                // brighter.
                var colors = layers.Select(layer => layer.EvaluateColor(time)).ToArray();
                material.SetColor(
                    name,
                    new(
                        colors.Average(color => color.R),
                        colors.Average(color => color.G),
                        colors.Average(color => color.B),
                        colors.Average(color => color.A)
                    )
                );
                break;
            case MotionPropertyType.TexEnv:
                var sum = Vector2.Zero;
                foreach (var layer in layers)
                    sum += layer.EvaluateVector2(time);
                // Only offsets are wrapped; a scale of 2 would become 0.
                if (layers[0].mTextureMotionType == TextureMotionType.scale)
                    material.SetTextureScale(name, sum);
                else
                    material.SetTextureOffset(name, WrapVector2(sum));
                break;
        }
    }
}
