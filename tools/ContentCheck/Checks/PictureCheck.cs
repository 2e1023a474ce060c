/*
 * Looks up each path below the picture folder with Picture.Find, which takes names without that
 * folder, hence the cut.
 */
namespace Vitrail.ContentChecks;

/// <summary>Every picture can be drawn.</summary>
public sealed class PictureCheck : IContentCheck
{
    private const string Folder = "Pictures/";

    public void Run(ContentCheck check)
    {
        foreach (var path in Resources.PathsBelow(Folder))
            check.Expect(Picture.Find(path[Folder.Length..]) != null, path, "", "the picture can't be read; the log says why");
    }
}
