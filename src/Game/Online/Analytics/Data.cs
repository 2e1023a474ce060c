namespace Vitrail.Online.Analytics;

/// <summary>The parameters of one event, in order. A name may come twice.</summary>
public class Data
{
    private readonly List<Parameter> entries = [];

    public IReadOnlyList<Parameter> Entries => entries;

    public Data Add(string name, string? value) => Add(name, ParameterKind.Text, value);

    public Data Add(string name, long value) => Add(name, ParameterKind.Integer, value);

    public Data Add(string name, double value) => Add(name, ParameterKind.Real, value);

    /// <summary>The kind says how the value travels, whatever it is: a number may be sent as text.</summary>
    public Data Add(string name, ParameterKind kind, object? value)
    {
        entries.Add(new(name, kind, value));
        return this;
    }
}

public enum ParameterKind
{
    Text,
    Integer,
    Real,
}

public readonly record struct Parameter(string Name, ParameterKind Kind, object? Value);
