namespace Vitrail.Foundation;

public static class UtilMethod
{
    /// <summary>
    /// The descendant of a name, or of a way such as "hand/ring": a child before anything deeper, then the descendants
    /// of one child after the other.
    /// </summary>
    public static SceneObject? FindDeepChild(this SceneObject parent, string name)
    {
        if (parent.FindChildAt(name) is { } child)
            return child;
        foreach (var each in parent.Children)
            if (each.FindDeepChild(name) is { } found)
                return found;
        return null;
    }

    private static SceneObject? FindChildAt(this SceneObject parent, string way)
    {
        var cut = way.IndexOf('/');
        return cut < 0 ? parent.FindChild(way) : parent.FindChild(way[..cut])?.FindChildAt(way[(cut + 1)..]);
    }
}
