namespace Vitrail.Engine;

/// <summary>How the share that "_Cutoff" names is taken away from a drawing.</summary>
public enum Cut
{
    /// <summary>Facet by facet, in no order, each shrinking to nothing.</summary>
    Dissolve,

    /// <summary>Around the object's origin, clockwise from the top, as a dial empties.</summary>
    Circle,

    /// <summary>From the far end of the object's own x axis.</summary>
    Length,
}

/// <summary>
/// How a renderer's triangles look, as properties with names. The names below change the picture; any other may be
/// set and read as well. Setting a property that is not there adds it.
/// </summary>
public sealed class Material(string name = "")
{
    /// <summary>Multiplied in.</summary>
    public const string MainColor = "_MainColor";

    /// <summary>0 is unseen, 1 as drawn.</summary>
    public const string Alpha = "_Alpha";

    /// <summary>Mixed in by the share <see cref="FlashValue"/>; a fraction of 1 leaves a silhouette.</summary>
    public const string FlashColor = "_flashColor";

    public const string FlashValue = "_flashValue";

    /// <summary>Mixed in by the share <see cref="ShineValue"/>, but never into dark lines, so that a drawing can still be read.</summary>
    public const string ShineColor = "_shineColor";

    public const string ShineValue = "_shineValue";

    /// <summary>Fraction of grey.</summary>
    public const string Grey = "_Grey";

    /// <summary>Fraction that is gone; see <see cref="Engine.Cut"/>.</summary>
    public const string Cutoff = "_Cutoff";

    /// <summary>With <see cref="PlaneNormal"/>: only what lies on the side to which the normal points is drawn.</summary>
    public const string PlaneOrigin = "_planeOrigin";

    public const string PlaneNormal = "_planeNormal";

    /// <summary>Growth about the object's origin: 0 as drawn, -1 collapsed to a point.</summary>
    public const string Scale = "_Scale";

    /// <summary>The usual name of the texture.</summary>
    public const string MainTexture = "_MainTex";

    /// <summary>In a <see cref="Camera.ImageMaterial"/>: a texture that the camera's image is multiplied by.</summary>
    public const string LightTexture = "_RenderTexture";

    private static readonly RunState<Dictionary<string, Material?>> Cache = new(() => new(StringComparer.OrdinalIgnoreCase));
    private static readonly TextureSlot EmptySlot = new(null, Vector2.Zero, Vector2.One);

    private sealed record TextureSlot(Texture? Texture, Vector2 Offset, Vector2 Scale);

    private Dictionary<string, float> floats = new()
    {
        [Alpha] = 1,
        [FlashValue] = 0,
        [ShineValue] = 0,
    };
    private Dictionary<string, Color> colors = new()
    {
        [MainColor] = Color.White,
        [FlashColor] = Color.White,
        [ShineColor] = Color.White,
    };
    private Dictionary<string, Vector3> vectors = [];
    private Dictionary<string, TextureSlot> textures = [];
    private MaterialLook? look;

    public string Name { get; } = name;

    public Cut Cut { get; init; }

    /// <summary>Draws with this blending instead of the renderer's own.</summary>
    public Blend? Blend { get; init; }

    /// <summary>What unchanged renderers share.</summary>
    public static Material Default { get; } = new("Glass");

    /// <summary>The renderer that this copy was made for.</summary>
    internal Renderer? Owner { get; private init; }

    /// <summary>The properties that change the picture, put together once after every change.</summary>
    internal MaterialLook Look => look ??= MaterialLook.Of(this);

    /// <summary>The material that a file describes, one for all who draw with it; null when the path is unknown.</summary>
    public static Material? Find(string path)
    {
        if (!Cache.Value.TryGetValue(path, out var material))
            Cache.Value[path] = material = MaterialFile.Load(path);
        return material;
    }

    public bool Has(string property) =>
        floats.ContainsKey(property) || colors.ContainsKey(property) || vectors.ContainsKey(property) || textures.ContainsKey(property);

    public float GetFloat(string property) => floats.GetValueOrDefault(property);

    public Color GetColor(string property) => colors.GetValueOrDefault(property);

    public Vector3 GetVector(string property) => vectors.GetValueOrDefault(property);

    public Texture? GetTexture(string property = MainTexture) => Slot(property).Texture;

    public Vector2 GetTextureOffset(string property = MainTexture) => Slot(property).Offset;

    public Vector2 GetTextureScale(string property = MainTexture) => Slot(property).Scale;

    public void SetFloat(string property, float value) => Set(floats, property, value);

    public void SetColor(string property, Color value) => Set(colors, property, value);

    public void SetVector(string property, Vector3 value) => Set(vectors, property, value);

    public void SetTexture(string property, Texture? value) => Set(textures, property, Slot(property) with { Texture = value });

    /// <summary>Moves the picture on its triangles, in widths and heights of the texture.</summary>
    public void SetTextureOffset(string property, Vector2 value) => Set(textures, property, Slot(property) with { Offset = value });

    public void SetTextureScale(string property, Vector2 value) => Set(textures, property, Slot(property) with { Scale = value });

    public Material Copy() => CopyFor(null);

    internal Material CopyFor(Renderer? holder) =>
        new(Name)
        {
            Cut = Cut,
            Blend = Blend,
            Owner = holder,
            floats = new(floats),
            colors = new(colors),
            vectors = new(vectors),
            textures = new(textures),
        };

    private TextureSlot Slot(string property) => textures.GetValueOrDefault(property, EmptySlot);

    private void Set<T>(Dictionary<string, T> properties, string property, T value)
    {
        if (properties.TryGetValue(property, out var old) && EqualityComparer<T>.Default.Equals(old, value))
            return;
        properties[property] = value;
        look = null;
    }
}
