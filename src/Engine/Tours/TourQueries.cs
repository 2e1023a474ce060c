namespace Vitrail.Engine;

/// <summary>What a player would find on the screen.</summary>
internal static class TourQueries
{
    /// <summary>The active object with a name; of several, the latest, which is on top.</summary>
    /// <param name="name">"parent/name" finds only what lies somewhere below that parent.</param>
    public static SceneObject? Find(string name) =>
        name.Split('/') is [var parent, var part]
            ? Active.LastOrDefault(each => each.Name == part && IsBelow(each, parent))
            : Active.LastOrDefault(each => each.Name == name);

    /// <summary>All texts that can be read now.</summary>
    public static IEnumerable<string> Texts =>
        from shown in Scenes.FindAll<ITextSource>()
        where shown is Component { IsActive: true } && shown.ShownText != ""
        select shown.ShownText;

    /// <summary>Window pixels of a thing's middle.</summary>
    public static Vector2 PlaceOf(string name)
    {
        var found = Find(name) ?? throw new TourException($"expected something called \"{name}\", but there is {Names(name)}");
        var camera = Drawing.CameraOf(found.Layer) ?? throw new TourException($"no camera shows \"{found}\"");
        // Scroll to it first, as a player would.
        found.GetInParents<ScrollView>()?.ScrollIntoView(found);
        return camera.ToPixels(HitTest.Middle(found));
    }

    /// <summary>Fails when a press would reach something else than the thing of a name, what is on it or what it is part of.</summary>
    public static void ExpectOpen(string name, Vector2 place)
    {
        if (Interface.At(place) is not { } hit || Find(name) is not { } wanted)
            return;
        if (hit == wanted || hit.IsWithin(wanted) || wanted.IsWithin(hit))
            return;
        throw new TourException($"expected to press \"{wanted}\", but \"{hit}\" lies over it");
    }

    /// <summary>What there is instead of a name: things called alike, or at least the open scenes.</summary>
    public static string Names(string wanted)
    {
        var alike = Scenes
            .Roots.SelectMany(root => root.WithDescendants())
            .Where(each => each.Name.Contains(wanted, StringComparison.OrdinalIgnoreCase))
            .Select(each => $"\"{each}\"{(each.ActiveInScene ? "" : " (switched off)")}")
            .Distinct()
            .Take(8)
            .ToArray();
        return alike.Length > 0 ? string.Join(", ", alike) : $"nothing like it in scene \"{Scenes.ActiveName}\"";
    }

    private static IEnumerable<SceneObject> Active =>
        Scenes.Roots.SelectMany(root => root.WithDescendants()).Where(each => each.ActiveInScene);

    private static bool IsBelow(SceneObject each, string name) =>
        each.Parent is { } parent && (parent.Name == name || IsBelow(parent, name));
}
