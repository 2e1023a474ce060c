namespace Vitrail.ContentChecks;

/// <summary>Every screen has the parts that its view asks for by name.</summary>
public sealed class Screens : IContentCheck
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
                        check.Fault(path, "", missing);
                }
            );
    }
}
