namespace Vitrail.Engine;

/// <summary>Shows a picture of an atlas. Both can change at any time; an unknown name draws nothing and is reported.</summary>
public sealed class Sprite : MeshWidget
{
    private static readonly RunState<HashSet<(Atlas?, string)>> Reported = new(() => []);

    private Atlas? atlas;
    private string spriteName = "";
    private Picture? picture;

    public Sprite() { }

    public Sprite(string atlas, string spriteName, int size = 0)
    {
        this.atlas = Atlas.Find(atlas);
        SpriteName = spriteName;
        UseNaturalSize();
        if (size > 0)
            FitInto(size, size);
    }

    public Atlas? Atlas
    {
        get => atlas;
        set
        {
            if (atlas == value)
                return;
            atlas = value;
            picture = atlas?.Picture(spriteName);
        }
    }

    public string SpriteName
    {
        get => spriteName;
        set
        {
            value ??= "";
            if (spriteName == value)
                return;
            spriteName = value;
            picture = atlas?.Picture(spriteName);
        }
    }

    /// <summary>A picture of another atlas; an atlas that isn't there leaves the old one.</summary>
    public void Show(string atlasName, string name)
    {
        Atlas = Engine.Atlas.Find(atlasName) ?? atlas;
        SpriteName = name;
    }

    /// <summary>Replaces the picture's own accent colour; a rarity, for example.</summary>
    public Color? Accent { get; set; }

    /// <summary>There is something to see.</summary>
    public bool HasPicture => picture != null;

    /// <summary>The size that the picture was drawn for.</summary>
    public void UseNaturalSize()
    {
        if (picture == null)
            return;
        SetSize(picture.Width, picture.Height);
    }

    /// <summary>Scales to fit a box, keeping the aspect ratio. A picture set later is fitted to the whole box again.</summary>
    public void FitInto(int width, int height)
    {
        if (picture == null)
        {
            SetSize(width, height);
            return;
        }
        var scale = MathF.Min((float)width / picture.Width, (float)height / picture.Height);
        SetSize(Numbers.Round(picture.Width * scale), Numbers.Round(picture.Height * scale));
    }

    protected override (PaneMesh? Mesh, float Width, float Height) Find()
    {
        if (picture == null && spriteName != "" && Reported.Value.Add((atlas, spriteName)))
            Log.Warning($"\"{Owner}\" finds no picture \"{spriteName}\" in {(atlas == null ? "any atlas" : $"{Pictures.Folder}/{atlas}")}");
        return Sizes.Of(picture, Width, Height, Accent);
    }
}

/// <summary>Shows one picture that is set by itself, such as a banner.</summary>
public sealed class TextureWidget : MeshWidget
{
    public TextureWidget() { }

    public TextureWidget(string path) => Show(path);

    public Picture? Picture { get; set; }

    /// <summary>Takes the picture of a path below the pictures folder; an unknown one keeps the old.</summary>
    public bool Show(string path)
    {
        if (Pictures.Find(path) is not { } found)
            return false;
        Picture = found;
        return true;
    }

    protected override (PaneMesh? Mesh, float Width, float Height) Find() => Sizes.Of(Picture, Width, Height, null);
}

internal static class Sizes
{
    /// <summary>A sliced picture is cut for its widget's size, others are stretched to it.</summary>
    public static (PaneMesh? Mesh, float Width, float Height) Of(Picture? picture, int width, int height, Color? accent)
    {
        if (picture == null || width == 0 || height == 0)
            return default;
        var mesh = picture.MeshFor(width, height, accent);
        return picture.Slice == null ? (mesh, picture.Width, picture.Height) : (mesh, width, height);
    }
}
