namespace Vitrail.Foundation;

/// <summary>The tables of the game, in the order in which they are loaded. A record has the name of its table.</summary>
public static class ConfigTables
{
    public static readonly Type[] Records =
    [
    ];

    public static Type? Find(string name) => Array.Find(Records, record => record.Name == name);
}
