namespace Vitrail.ContentChecks;

/// <summary>Every screen has the parts that its view asks for by name.</summary>
public sealed class TemplateCheck : IContentCheck
{
    public void Run(ContentCheck check)
    {
        foreach (var path in Templates.Paths.ToArray())
            check.Try(
                path,
                "",
                () =>
                {
                    foreach (var missing in Templates.MissingChildren(path))
                        check.AddFault(path, "", missing);
                }
            );
    }
}
