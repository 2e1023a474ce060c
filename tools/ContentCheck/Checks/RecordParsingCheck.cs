/*
 * Calls the getters and parameterless methods of table rows by reflection, so that a value that
 * can't be parsed shows up here as a fault. Run picks the dictionaries out of each table, ReadRows
 * splits them into single rows, and ReadRow invokes what Readers finds on the type of the row.
 */
using System.Collections;
using System.Reflection;

namespace Vitrail.ContentChecks;

/// <summary>Reads every value of all table rows, because many names are parsed lazily.</summary>
public sealed class RecordParsingCheck : IContentCheck
{
    public void Run(ContentCheck check)
    {
        foreach (var type in ConfigTables.Records)
        {
            // A table that failed to load is skipped, so its rows are not read.
            if (check.Tables.FailedTables.ContainsKey(type.Name))
                continue;
            var config = check.Tables.GetConfig(type);
            foreach (var sheet in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
                if (sheet.GetValue(config) is IDictionary rows)
                    ReadRows(check, type.Name, rows);
        }
    }

    private static void ReadRows(ContentCheck check, string table, IDictionary rows)
    {
        foreach (DictionaryEntry row in rows)
        {
            if (row.Key is not string key)
                continue;
            // A list under one key holds several rows, which are counted from 1: the third one
            // under "boss" is reported as "boss row 3".
            if (row.Value is not IList sheet)
                ReadRow(check, table, key, row.Value);
            else
                for (var i = 0; i < sheet.Count; i++)
                    ReadRow(check, table, $"{key} row {i + 1}", sheet[i]);
        }
    }

    private static void ReadRow(ContentCheck check, string table, string key, object? row)
    {
        // Leaves out null, whose missing assembly never equals the one of the tables, and values
        // such as int or string, whose members parse nothing from a table.
        if (row?.GetType().Assembly != typeof(ConfigTables).Assembly)
            return;
        foreach (var reader in Readers(row.GetType()))
        {
            try
            {
                // The result is dropped, as only an exception matters. Reflection wraps it in
                // TargetInvocationException, so the message worth reporting is in InnerException;
                // the loop then goes on with the next reader.
                reader.Invoke(row, null);
            }
            catch (TargetInvocationException error)
            {
                check.AddFault(table, key, $"{reader.Name.Replace("get_", "")}: {error.InnerException!.Message}");
            }
        }
    }

    /// <summary>Getters and parameterless methods that return a value.</summary>
    private static IEnumerable<MethodInfo> Readers(Type type) =>
        from method in type.GetMethods(BindingFlags.Instance | BindingFlags.Public)
        where
            method.GetParameters().Length == 0
            && method.ReturnType != typeof(void)
            && method.DeclaringType != typeof(object)
            && !method.IsGenericMethod
        select method;
}
