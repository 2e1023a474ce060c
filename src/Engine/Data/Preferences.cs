using System.Globalization;
using System.Text.Json.Nodes;

namespace Vitrail.Engine;

/// <summary>Small settings that outlive the run, in one file. Keys are case-sensitive.</summary>
public static class Preferences
{
    private const string FileName = "preferences.json";

    private static readonly RunState<State> Current = new(Load);

    private static string FilePath => Path.Combine(Application.DataFolder, FileName);

    public static bool Has(string key) => Current.Value.Values.ContainsKey(key);

    public static int GetInt(string key, int missing = 0) => Number(key) is { } number ? Numbers.ToInt(number) : missing;

    public static float GetFloat(string key, float missing = 0) => (float?)Number(key) ?? missing;

    public static string GetText(string key, string missing = "") =>
        Current.Value.Values[key] is JsonValue value && value.TryGetValue(out string? text) ? text : missing;

    public static void Set(string key, int value) => Put(key, value);

    /// <summary>Rejects infinity and NaN, which the file cannot represent.</summary>
    public static void Set(string key, float value) =>
        Put(key, float.IsFinite(value) ? value : throw new ArgumentException($"{key} can't be {value}"));

    public static void Set(string key, string value) => Put(key, value);

    public static void Delete(string key)
    {
        if (Current.Value.Values.Remove(key))
            Current.Value.IsChanged = true;
    }

    public static void DeleteAll(Predicate<string> isDeleted)
    {
        foreach (var key in Current.Value.Values.Select(each => each.Key).Where(key => isDeleted(key)).ToList())
            Delete(key);
    }

    /// <summary>Writes the file in the background if something changed; the frame loop also calls this.</summary>
    public static void Save()
    {
        var state = Current.Value;
        if (!state.IsChanged)
            return;
        state.IsChanged = false;
        QueueWrite(FilePath, state.Values.ToJsonString());
    }

    /// <summary>A save is about to take the changes along, so the frame loop leaves them to it.</summary>
    public static void WaitForSave() => Current.Value.IsWaiting = true;

    /// <summary>For a save that must not be older or newer than the settings. Call <see cref="Touch"/> if it fails.</summary>
    public static FileCopies? TakeChanges()
    {
        var state = Current.Value;
        state.IsWaiting = false;
        if (!state.IsChanged)
            return null;
        state.IsChanged = false;
        return FileCopies.Of(state.Values.ToJsonString(), FileName);
    }

    /// <summary>The file must be written again.</summary>
    public static void Touch() => Current.Value.IsChanged = true;

    internal static void SaveUnlessWaiting()
    {
        if (!Current.Value.IsWaiting && !FileWriteQueue.IsSaving)
            Save();
    }

    private static void QueueWrite(string path, string text) => FileWriteQueue.Enqueue(() => Write(path, text));

    private static void Write(string path, string text)
    {
        try
        {
            AtomicFile.Write(path, text);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} can't be written", error);
        }
    }

    /// <summary>Numeric types convert into each other; a string under the key counts as missing.</summary>
    private static double? Number(string key)
    {
        if (Current.Value.Values[key] is not JsonValue value)
            return null;
        return value.TryGetValue(out int whole) ? whole
            : value.TryGetValue(out float real) ? real
            : null;
    }

    private static void Put<T>(string key, T value)
    {
        Current.Value.Values[key] = JsonValue.Create(value);
        Current.Value.IsChanged = true;
    }

    private static State Load()
    {
        if (!File.Exists(FilePath))
            return new(new());
        try
        {
            return new(Json.ParseSettings(File.ReadAllText(FilePath)));
        }
        catch (Exception error)
        {
            Log.Error($"{FilePath} can't be read, so settings start anew", error);
            return new(new());
        }
    }

    private sealed class State(JsonObject values)
    {
        public readonly JsonObject Values = values;
        public bool IsChanged,
            IsWaiting;
    }
}
