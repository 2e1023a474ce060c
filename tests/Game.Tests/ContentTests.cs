using Vitrail.ContentChecks;

namespace Vitrail.Game.Tests;

public class ContentTests
{
    [Fact]
    public void Nothing_is_wrong_with_the_shipped_content() => Assert.Empty(ContentCheck.Run(GameFolders.FindContent()).Wrong);
}
