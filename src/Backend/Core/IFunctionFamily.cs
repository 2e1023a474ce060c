namespace Vitrail.Backend;

/// <summary>Checks, then changes, and returns the reply's record; <c>new { }</c> if there is nothing to say.</summary>
/// <exception cref="Refusal">The call is not allowed.</exception>
public delegate object Handler(FunctionCall call);

/// <summary>
/// Server functions that share a subject. A family is created before the engine starts, so it loads nothing until it is called.
/// </summary>
public interface IFunctionFamily
{
    /// <summary>By function name.</summary>
    Dictionary<string, Handler> Functions { get; }
}
