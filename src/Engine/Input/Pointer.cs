namespace Vitrail.Engine;

public enum PointerKind
{
    Mouse,
    Touch,
}

/// <summary>The mouse, or one finger while it touches.</summary>
public sealed class Pointer(int id, PointerKind kind)
{
    public int Id { get; } = id;
    public PointerKind Kind { get; } = kind;

    /// <summary>Window pixels from the top left corner.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Pixels moved since the last frame.</summary>
    public Vector2 Moved { get; internal set; }

    public bool IsDown { get; internal set; }
    public bool WasPressed { get; internal set; }
    public bool WasReleased { get; internal set; }
}
