namespace Vitrail.Tables;

/// <summary>A family of tables that belong together. Every class that implements it is found and run.</summary>
public interface ITableGenerator
{
    /// <summary>Each table by its name, other files by their path in the content folder. Members bear the names of the table's keys; nothing is left out but null. A string is written as it is.</summary>
    IEnumerable<(string Name, object Table)> Generate();
}
