using Vitrail.ContentChecks;

namespace Vitrail.Game.Tests;

public class ContentTests
{
    [Fact]
    public void Nothing_is_wrong_with_the_shipped_content() => Assert.Empty(ContentCheck.Run(GameFolders.FindContent()).Faults);

    [Fact]
    public void Tables_say_the_same_to_both_readers()
    {
        foreach (var table in ConfigTables.Records)
        {
            var text = File.ReadAllText(Path.Combine(GameFolders.FindContent(), "Config", "General", $"{table.Name}.json"));
            Assert.Equal(Json.Write(Json.Read(text, table), table), Json.Write(Json.ReadTable(text, table), table));
        }
    }
}
