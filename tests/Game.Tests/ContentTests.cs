/*
 * Runs the content checks over the shipped game folder and reads each listed table with two
 * readers, whose results must write the same JSON.
 */
using Vitrail.ContentChecks;

namespace Vitrail.Game.Tests;

public class ContentTests
{
    [Fact]
    public void The_shipped_content_has_no_faults() => Assert.Empty(ContentCheck.Run(GameFolders.FindContent()).Faults);

    [Fact]
    public void Both_readers_parse_the_tables_alike()
    {
        foreach (var table in ConfigTables.Records)
        {
            var text = File.ReadAllText(Path.Combine(GameFolders.FindContent(), "Config", "General", $"{table.Name}.json"));
            // Comparing rewritten text covers nested values without needing equality on the
            // tables.
            Assert.Equal(Json.Write(Json.Read(text, table), table), Json.Write(Json.ReadTable(text, table), table));
        }
    }
}
