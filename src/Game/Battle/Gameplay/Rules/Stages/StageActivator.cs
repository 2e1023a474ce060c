namespace Vitrail.Battle.Dungeons;

/// <summary>Says when the stage behind an open gate starts.</summary>
public interface StageActivator
{
    bool IsActive { get; }

    void Update(float dt);
}
