namespace Vitrail.ContentChecks;

/// <summary>Every template has the parts that its view asks for by name, and the texts and pictures that it names.</summary>
public sealed class TemplateCheck : IContentCheck
{
    public void Run(ContentCheck check)
    {
        foreach (var path in Templates.Paths.ToArray())
            check.Try(path, "", () => CheckTemplate(check, path));
    }

    private static void CheckTemplate(ContentCheck check, string path)
    {
        foreach (var missing in Templates.MissingChildren(path))
            check.AddFault(path, "", missing);
        foreach (var widget in Templates.Find(path)!.GetAllInChildren<Widget>(includeInactive: true))
        {
            // Numbers, signs and a single letter such as the name of a key need no translation.
            if (widget is Label { TextKey: { } key } && key.Count(char.IsLetter) > 1)
                check.ExpectText(key, path, widget.Owner.Name);
            if (widget is Sprite { HasPicture: false, SpriteName: not "" } sprite)
                check.AddFault(path, widget.Owner.Name, $"there is no picture {sprite.SpriteName}");
        }
    }
}
