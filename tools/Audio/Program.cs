using Vitrail.Audio;

// Makes the sounds whose names contain one of the given words; all without a word.
var root = new DirectoryInfo(Environment.CurrentDirectory);
while (root != null && !File.Exists(Path.Combine(root.FullName, "Vitrail.slnx"))) root = root.Parent;
if (root == null)
{
    Console.Error.WriteLine("Start this inside the game's folder.");
    return 1;
}

try
{
    var shelf = new Shelf(root.FullName);
    Console.WriteLine(Measurement.Titles);
    foreach (var file in shelf.Find(args))
        foreach (var measurement in shelf.Make(file)) Console.WriteLine(measurement);
    return 0;
}
catch (DescriptionException error)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
