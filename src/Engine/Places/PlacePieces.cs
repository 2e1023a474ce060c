namespace Vitrail.Engine;

/// <summary>Draws one piece of scenery with its foot at the brush's origin.</summary>
public delegate void PieceShape(Brush brush, PieceSettings piece, float width, float height);

/// <summary>The kinds of scenery that place files may name. The game registers them.</summary>
public static class PlacePieces
{
    private static readonly RunState<Dictionary<string, PieceShape>> Shapes = new(() => new(StringComparer.OrdinalIgnoreCase));

    public static void Register(string kind, PieceShape shape) => Shapes.Value.Add(kind, shape);

    internal static PieceShape Find(string kind) =>
        Shapes.Value.GetValueOrDefault(kind)
        ?? throw new FormatException($"There is no piece \"{kind}\"; the kinds are {string.Join(", ", Shapes.Value.Keys)}");
}
