namespace Vitrail.Configuration;

/// <summary>
/// The record of one table. Public fields, public properties with a setter and members marked
/// <see cref="System.Text.Json.Serialization.JsonIncludeAttribute"/> are filled from the table's keys.
/// </summary>
public interface Config
{
    /// <summary>
    /// Builds the record's lookups once all keys are filled. Tables are read on another thread, so this must not change state that a frame
    /// could read, nor query another table. Key dictionaries by an enum's number: a dictionary per enum type would have to be JIT-compiled
    /// during start-up.
    /// </summary>
    void OnMapValue(string text);
}
