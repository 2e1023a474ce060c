using Vitrail;
using Vitrail.Tables;

// Writes the tables whose numbers follow from formulas. Run again, it writes the same files.
//   dotnet run --project tools/Tables [content folder]
var folder = Path.Combine(args.FirstOrDefault() ?? GameFolders.FindContent(), "Config", "General");
Directory.CreateDirectory(folder);

var families = typeof(ITables).Assembly.GetTypes().Where(type => type.IsClass && typeof(ITables).IsAssignableFrom(type));
foreach (var family in families.OrderBy(type => type.Name))
{
    foreach (var (name, table) in ((ITables)Activator.CreateInstance(family)!).Make())
    {
        File.WriteAllText(Path.Combine(folder, name + ".json"), TableText.Of(table));
        Console.WriteLine($"{family.Name}: {name}");
    }
}
