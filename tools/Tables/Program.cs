/*
 * Finds the classes that implement ITableGenerator by reflection, runs them in order of their
 * names and writes what they yield as JSON under the content folder.
 */
using Vitrail;
using Vitrail.Tables;

// Writes the tables whose numbers follow from formulas. Run again, it writes the same files.
//   dotnet run --project tools/Tables [content folder]
var content = args.FirstOrDefault() ?? GameFolders.FindContent();

var families = typeof(ITableGenerator).Assembly.GetTypes().Where(type => type.IsClass && typeof(ITableGenerator).IsAssignableFrom(type));
foreach (var family in families.OrderBy(type => type.Name))
{
    var generator = (ITableGenerator)Activator.CreateInstance(family)!;
    var written = new HashSet<string>();
    foreach (var (name, table) in generator.Generate())
    {
        // A name without a slash goes to the general settings: PetConfig becomes
        // Config/General/PetConfig.json.
        var file = new FileInfo(Path.Combine(content, name.Contains('/') ? name : $"Config/General/{name}") + ".json");
        file.Directory!.Create();
        File.WriteAllText(file.FullName, table as string ?? TableText.Of(table));
        written.Add(name);
        Console.WriteLine($"{family.Name}: {name}");
    }
    // Removes files that this generator owns but did not yield in this run. It has to follow the
    // writing, when the set of names is complete.
    foreach (var file in Directory.GetFiles(content, "*.json", SearchOption.AllDirectories))
    {
        var path = Path.ChangeExtension(Path.GetRelativePath(content, file), null).Replace('\\', '/');
        if (generator.Owns(path) && !written.Contains(path)) File.Delete(file);
    }
}
