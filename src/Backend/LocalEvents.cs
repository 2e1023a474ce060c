/*
 * Formats a line at the time of the report and leaves the writing to FileWriteQueue. The first
 * report of a run replaces the file, later ones append.
 */
using System.Text.Json;

namespace Vitrail.Backend;

/// <summary>Writes the run's events to "events.txt", one per line, to show what would be reported.</summary>
public sealed class LocalEvents : IEventCollector
{
    private bool hasBegun;

    public void Report(string service, string name, IEnumerable<KeyValuePair<string, object?>> parameters)
    {
        // JSON escapes line breaks in the parameters, which would otherwise split the event's
        // line.
        var line = $"{service} {name} {JsonSerializer.Serialize(parameters.Select(parameter => $"{parameter.Key}={parameter.Value}"))}\n";
        // Captured here, as hasBegun is already true when the queued write runs.
        var isFirst = !hasBegun;
        hasBegun = true;
        var path = LocalServices.PathOf("events.txt");
        FileWriteQueue.Enqueue(() => Write(path, line, isFirst));
    }

    private static void Write(string path, string line, bool isFirst)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        if (isFirst)
            File.WriteAllText(path, line);
        else
            File.AppendAllText(path, line);
    }
}
