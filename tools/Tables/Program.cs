using Vitrail;
using Vitrail.Tables;

// Writes the tables whose numbers follow from formulas. Run again, it writes the same files.
//   dotnet run --project tools/Tables [content folder]
var content = args.FirstOrDefault() ?? GameFolders.FindContent();

var families = typeof(ITableGenerator).Assembly.GetTypes().Where(type => type.IsClass && typeof(ITableGenerator).IsAssignableFrom(type));
foreach (var family in families.OrderBy(type => type.Name))
{
    foreach (var (name, table) in ((ITableGenerator)Activator.CreateInstance(family)!).Generate())
    {
        var file = new FileInfo(Path.Combine(content, name.Contains('/') ? name : $"Config/General/{name}") + ".json");
        file.Directory!.Create();
        File.WriteAllText(file.FullName, table as string ?? TableText.Of(table));
        Console.WriteLine($"{family.Name}: {name}");
    }
}
