namespace Vitrail.Engine;

/// <summary>
/// A folder of pictures. Callers number their atlases; here one folder holds the pictures of all numbers, so that
/// "Atlases/IconAtlas1" and "IconAtlas2" are the same.
/// </summary>
public sealed class Atlas
{
    private static readonly RunState<Dictionary<string, Atlas?>> Cache = new(() => new(StringComparer.OrdinalIgnoreCase));

    private readonly HashSet<string> names;

    private Atlas(string name, IEnumerable<string> sprites)
    {
        Name = name;
        names = new(sprites, StringComparer.OrdinalIgnoreCase);
    }

    /// <summary>The folder's name, without a number.</summary>
    public string Name { get; }

    public IReadOnlyCollection<string> SpriteNames => names;

    public bool Contains(string spriteName) => names.Contains(spriteName);

    /// <summary>The atlas of a name or path; null when there is no such folder.</summary>
    public static Atlas? Find(string path)
    {
        var name = path[(path.LastIndexOf('/') + 1)..].TrimEnd("0123456789".ToCharArray());
        if (Cache.Value.TryGetValue(name, out var atlas))
            return atlas;
        var folder = $"{Pictures.Folder}/{name}/";
        var sprites = Resources.PathsBelow(folder).Select(sprite => sprite[folder.Length..]).ToArray();
        return Cache.Value[name] = sprites.Length > 0 ? new(name, sprites) : null;
    }

    public Picture? Picture(string spriteName) => Contains(spriteName) ? Pictures.Find($"{Name}/{spriteName}") : null;

    public override string ToString() => Name;
}
