namespace Vitrail.Battle;

/// <summary>Ends with the skill that applied the modifier.</summary>
public sealed class ParentSkillBasedLifetime(Skill parent) : Lifetime
{
    public override LifetimeType ShowType() => LifetimeType.ParentSkill;

    public override void Update(float dt)
    {
        if (parent.IsFinish)
            End();
    }
}
