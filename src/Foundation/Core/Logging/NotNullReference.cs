using System.Runtime.CompilerServices;

namespace Vitrail.Foundation;

/// <summary>Guard that throws with the name of a null argument.</summary>
public sealed class NotNullReference
{
    public void Check(object? reference, string name)
    {
        if (reference == null)
            throw new NullReferenceException($"{name} is null");
    }

    /// <summary>Returns the argument, so that it can be checked where it is stored.</summary>
    public static T Require<T>(T? reference, [CallerArgumentExpression(nameof(reference))] string name = "")
        where T : class => reference ?? throw new NullReferenceException($"{name} is null");
}
