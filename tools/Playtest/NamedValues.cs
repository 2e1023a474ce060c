namespace Vitrail.Playtest;

internal static class NamedValues
{
    /// <summary>Reads arguments of the form name=value. Only names that have a default are accepted.</summary>
    public static Dictionary<string, string> Read(string[] args, Dictionary<string, string> defaults)
    {
        var values = new Dictionary<string, string>(defaults);
        foreach (var argument in args)
        {
            if (argument.Split('=') is not [var name, var value] || !values.ContainsKey(name))
                throw new FormatException($"There is no option \"{argument}\".");
            values[name] = value;
        }
        return values;
    }
}
