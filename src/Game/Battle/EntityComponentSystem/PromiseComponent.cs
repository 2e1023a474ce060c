namespace Vitrail.Battle;

/// <summary>A component that may need longer to set up than the template that adds it; its entity waits for it.</summary>
public interface PromiseComponent : IComponent
{
    Promise GetCreationPromise();
}
