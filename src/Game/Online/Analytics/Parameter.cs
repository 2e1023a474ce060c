namespace Vitrail.Online.Analytics;

public enum ParameterKind
{
    Text,
    Integer,
    Real,
}

/// <param name="Kind">How the value is sent, whatever its type: a number may be sent as text.</param>
public readonly record struct Parameter(string Name, ParameterKind Kind, object? Value)
{
    /// <summary>Numbers are widened to 64 bits; anything else is sent as its text.</summary>
    public static implicit operator Parameter((string Name, object? Value) pair) =>
        pair.Value switch
        {
            int number => new(pair.Name, ParameterKind.Integer, (long)number),
            long number => new(pair.Name, ParameterKind.Integer, number),
            float number => new(pair.Name, ParameterKind.Real, (double)number),
            double number => new(pair.Name, ParameterKind.Real, number),
            var other => new(pair.Name, ParameterKind.Text, other?.ToString()),
        };
}
