namespace Vitrail.Foundation;

/// <summary>Converts between battle layers and engine layers, which have the same names.</summary>
public static class EntityLayerNameMethods
{
    public static int ToLayerIndex(this EntityLayerName layer) => Layers.Index(layer.ToString());

    public static int ToLayerMask(this EntityLayerName layer) => Layers.Mask(layer.ToString());

    /// <summary>Throws for a layer that is not a battle layer, like the next method.</summary>
    public static EntityLayerName FromIndex(this EntityLayerName layer, int index) => layer.FromString(Layers.Name(index));

    public static EntityLayerName FromString(this EntityLayerName layer, string name) => Enum.Parse<EntityLayerName>(name);
}
