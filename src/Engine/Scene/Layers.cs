namespace Vitrail.Engine;

/// <summary>Numbered layers with names. A layer determines which camera draws an object and which queries meet it.</summary>
public static class Layers
{
    public const int Count = 32;

    /// <summary>The mask of every layer.</summary>
    public const int All = -1;

    private static readonly string?[] Names = new string?[Count];

    public static void Define(int index, string name) => Names[index] = name;

    /// <summary>The index of a layer name; -1 if unknown.</summary>
    public static int Index(string name) => Array.IndexOf(Names, name);

    public static string Name(int index) => Names.ElementAtOrDefault(index) ?? "";

    /// <summary>One bit for each known name; unknown names are ignored.</summary>
    public static int Mask(params ReadOnlySpan<string> names)
    {
        var mask = 0;
        foreach (var name in names)
            if (Index(name) is >= 0 and var index)
                mask |= 1 << index;
        return mask;
    }

    public static bool Contains(int mask, int layer) => (mask & 1 << layer) != 0;
}
