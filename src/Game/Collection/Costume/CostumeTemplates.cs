namespace Vitrail.Collection;

/// <summary>Finds a hero's outfits; costume paths contain only the hero's group.</summary>
public static class CostumeTemplates
{
    /// <summary>"Characters/Group_3/Costumes/Head/Inkwell" is the figure "Inkwell" beside that of hero 3.</summary>
    public static SceneObject? Build(string path)
    {
        if (path.Split('/') is not ["Characters", var group, "Costumes" or "Equipment", _, var outfit])
            return null;
        return Figures.PathOf(group.Replace("Group_", "") + "_1") is { } hero ? Figures.Build($"{hero}/{outfit}") : null;
    }
}
