namespace Vitrail.Configuration;

/// <summary>
/// The record of one table. Public fields, public properties with a setter and members marked
/// <see cref="System.Text.Json.Serialization.JsonIncludeAttribute"/> are filled from the table's keys.
/// </summary>
public interface Config
{
    /// <summary>
    /// Builds what the queries of the record need, once all keys are filled. Tables are read on another thread, so
    /// nothing may change here that a frame could look at meanwhile, and no other table may be asked. Keep what is found
    /// by an enumeration under its number: a dictionary for each enumeration would have to be compiled in the middle of
    /// the start.
    /// </summary>
    void OnMapValue(string text);
}
