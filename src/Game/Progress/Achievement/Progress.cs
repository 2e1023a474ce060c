/*
 * Keeps the saved counter of one achievement or quest, and a simpler record that only rises. The
 * private fields are what is serialized; the properties derived from them are ignored by the
 * serializer.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Progress;

/// <summary>How far an achievement or a quest has come.</summary>
public class Progress
{
    /// <summary>
    /// Any negative value would count as not ready, since readiness is tested as progressValue
    /// &gt;= 0.
    /// </summary>
    private const int NotReady = -1;

    [JsonInclude]
    private int propertyId;

    [JsonInclude]
    private int progressValue;

    public Progress() { }

    public Progress(int propertyId, int progressValue)
    {
        this.propertyId = propertyId;
        this.progressValue = progressValue;
    }

    [JsonIgnore]
    public int PropertyId => propertyId;

    [JsonIgnore]
    public bool IsReadyToUse => progressValue >= 0;

    /// <summary>A record that still waits for its first value.</summary>
    public static Progress NotReadyProgress(int id) => new(id, NotReady);

    /// <summary>
    /// Throws while the record still holds -1, so check IsReadyToUse first for records made by
    /// NotReadyProgress.
    /// </summary>
    public int GetProgressValue() =>
        IsReadyToUse ? progressValue : throw new InvalidOperationException($"Progress is not ready to use {propertyId}, {progressValue}");

    /// <summary>
    /// The first accepted value, 0 included, makes a waiting record ready.
    /// </summary>
    public void SetProgressValue(int value) => progressValue = value >= 0 ? value : throw new ArgumentException("Value < 0 is not allowed");
}

/// <summary>The highest value that was ever reported.</summary>
public sealed class IncrementalProgress
{
    public int propertyId;
    public int progress;

    public IncrementalProgress() { }

    public IncrementalProgress(int propertyId) => this.propertyId = propertyId;

    public void Set(int value) => progress = Math.Max(progress, value);
}
