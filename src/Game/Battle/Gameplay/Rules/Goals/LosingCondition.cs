namespace Vitrail.Battle.Dungeons;

/// <summary>A stage is lost when one of its losing conditions is met.</summary>
public interface LosingCondition
{
    bool IsMet { get; }

    void Update(float dt);
}
