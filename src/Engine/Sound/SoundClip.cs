namespace Vitrail.Engine;

/// <summary>A named sound or piece of music; its samples stay in the file until a device needs them.</summary>
/// <param name="length">In seconds.</param>
public sealed class SoundClip(string name, double length = 0, string? file = null)
{
    /// <summary>The extensions of sound files.</summary>
    internal static readonly string[] Extensions = [".ogg", ".wav"];

    public string Name { get; } = name;
    public double Length { get; } = length;
    public string? File { get; } = file;

    /// <summary>Reads the name and the length; no device is needed.</summary>
    internal static SoundClip Read(string file) => new(Path.GetFileNameWithoutExtension(file), SoundLength.Of(file), file);

    public override string ToString() => Name;
}
