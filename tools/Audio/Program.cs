using Vitrail.Audio;

// Makes the sounds whose names contain one of the given words; all without a word.
try
{
    var shelf = new AudioLibrary(AudioLibrary.FindRoot(Environment.CurrentDirectory));
    Console.WriteLine(Measurement.Titles);
    foreach (var file in shelf.Find(args))
    foreach (var measurement in shelf.Make(file))
        Console.WriteLine(measurement);
    return 0;
}
catch (DescriptionException error)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
