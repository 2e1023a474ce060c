namespace Vitrail.Foundation;

/// <summary>Decides whether a toggle may change.</summary>
public interface IToggleValidator
{
    bool IsValid(SceneObject? toggle);
}

public sealed class DefaultToggleValidator : IToggleValidator
{
    public bool IsValid(SceneObject? toggle) => true;
}
