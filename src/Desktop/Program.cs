/*
 * Turns the command line into a help text, a game or a run of tours, and returns its exit code;
 * the expected kinds of exception become one line on the error output and code 1.
 */
using Vitrail.Desktop;

try
{
    var options = Options.Read(args);
    if (options.WantsHelp)
    {
        Console.WriteLine($"{Options.Usage}\n\nA tour is a text of steps, one a line; \"#\" begins a comment:\n\n{Launcher.TourUsage}");
        return 0;
    }
    if (!options.IsHeadless)
    {
        if (Display.Problem() is { } problem)
            throw new IOException(problem);
        RaylibLog.Redirect();
        NativeHeap.KeepFreedMemory();
    }
    return options.TourFile == null ? Launcher.RunGame(options) : Launcher.RunTours(options, options.TourFile);
}
catch (Exception error) when (error is FormatException or IOException or InvalidDataException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
