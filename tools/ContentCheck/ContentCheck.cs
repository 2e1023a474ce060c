using System.Text.Json.Nodes;

namespace Vitrail.ContentChecks;

/// <summary>
/// Looks through the whole content: every area has classes of its own in Checks. What contradicts itself is wrong;
/// what is named but has not been made is missing.
/// </summary>
public sealed class ContentCheck
{
    private readonly List<ContentFault> faults = [];
    private readonly List<ContentFault> missing = [];
    private readonly HashSet<string> expectedPaths = [];
    private readonly Dictionary<string, JsonNode?> writtenTables = [];

    private ContentCheck() { }

    public IReadOnlyList<ContentFault> Faults => faults;
    public IReadOnlyList<ContentFault> Missing => missing;
    public ConfigManager Tables { get; } = new();

    /// <summary>Starts the game without a window and runs all checks in it.</summary>
    public static ContentCheck Run(string contentFolder)
    {
        var data = Directory.CreateTempSubdirectory("vitrail");
        try
        {
            using var run = GameRun.Start(
                new()
                {
                    ContentFolder = contentFolder,
                    DataFolder = data.FullName,
                    Seed = 1,
                    LogToConsole = false,
                }
            );
            var check = new ContentCheck();
            check.RunAll();
            return check;
        }
        finally
        {
            data.Delete(recursive: true);
        }
    }

    public void AddFault(string file, string key, string reason) => faults.Add(new(file, key, reason));

    public void Expect(bool condition, string file, string key, string reason)
    {
        if (!condition)
            AddFault(file, key, reason);
    }

    /// <summary>Runs something that throws when the content is wrong.</summary>
    public void Try(string file, string key, Action look)
    {
        try
        {
            look();
        }
        catch (Exception error)
        {
            AddFault(file, key, error.Message);
        }
    }

    /// <summary>For what a table names: templates, skills, trees, pictures. Each path is reported once.</summary>
    public void ExpectResource(string path, string file, string key)
    {
        if (!expectedPaths.Add(path))
            return;
        if (!Resources.Exists(path) && Templates.Find(path) == null)
            missing.Add(new(file, key, path));
    }

    /// <summary>For what players read.</summary>
    public void ExpectText(string term, string file, string key) =>
        Expect(Localization.Translate(term, nameof(SystemLanguage.English)) != null, file, key, $"there is no text {term}");

    /// <summary>The rows of a sheet as they are written, for keys that the table's record keeps to itself.</summary>
    public IEnumerable<(string Key, JsonObject Row)> Rows(string table, string sheet)
    {
        if (!writtenTables.TryGetValue(table, out var sheets))
            writtenTables[table] = sheets = Resources.Text($"Config/General/{table}") is { } text ? Json.Parse(text) : null;
        if (sheets?[sheet] is not JsonObject rows)
            yield break;
        foreach (var (key, row) in rows)
            if (row is JsonObject record)
                yield return (key, record);
    }

    private void RunAll()
    {
        var complaints = new List<string>();
        Log.Written += Note;
        var start = Tables.Init(ResourceContext.Dungeon, ResourceLoadMode.Instantly);
        Log.Written -= Note;
        start.Catch(_ => { });
        foreach (var (table, reason) in Tables.FailedTables)
            AddFault(table, "", reason);
        if (Tables.FailedTables.Count == 0)
            foreach (var complaint in complaints)
                AddFault("", "", complaint);
        if (start.IsRejected)
        {
            if (Tables.FailedTables.Count == 0)
                AddFault("", "", start.Reason!.Message);
            return;
        }
        foreach (
            var type in typeof(ContentCheck)
                .Assembly.GetTypes()
                .Where(type => type.IsClass && typeof(IContentCheck).IsAssignableFrom(type))
                .OrderBy(type => type.Name)
        )
            Try(type.Name, "", () => ((IContentCheck)Activator.CreateInstance(type)!).Run(this));

        void Note(LogEntry entry)
        {
            if (entry.Level != LogLevel.Info)
                complaints.Add(entry.Text);
        }
    }
}

public sealed record ContentFault(string File, string Key, string Reason)
{
    public override string ToString() => $"{File} {Key}: {Reason}";
}

/// <summary>The checks of one area. Every class that implements it is found and run.</summary>
public interface IContentCheck
{
    void Run(ContentCheck check);
}
