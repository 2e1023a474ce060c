namespace Vitrail.Battle.AI;

/// <summary>A base for evasive behaviour that is bound to one entity.</summary>
public abstract class AbsEvadeSkillLogic(Entity self)
{
    protected Entity Self { get; } = self;

    public abstract void OnAwake();

    public abstract void OnExcute();

    public abstract void OnExcute(float deltaTime);

    public abstract bool IsExit();

    public abstract void OnExit();
}
