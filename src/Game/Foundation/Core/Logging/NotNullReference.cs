namespace Vitrail.Foundation;

/// <summary>Says which argument is missing before anything has changed.</summary>
public sealed class NotNullReference
{
    public void Check(object? reference, string name)
    {
        if (reference == null)
            throw new NullReferenceException($"{name} is null");
    }
}
