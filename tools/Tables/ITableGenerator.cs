namespace Vitrail.Tables;

/// <summary>A family of tables that belong together. Every class that implements it is found and run.</summary>
public interface ITableGenerator
{
    /// <summary>Each table by its name, other files by their path in the content folder. Members bear the names of the table's keys; nothing is left out but null. A string is written as it is.</summary>
    IEnumerable<(string Name, object Table)> Generate();

    /// <summary>Whether a file of the content folder, by its path without extension, is deleted when it is no longer generated.</summary>
    bool Owns(string path) => false;
}
