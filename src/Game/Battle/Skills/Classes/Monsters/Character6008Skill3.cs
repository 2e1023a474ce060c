using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>
/// A scream that passes itself on to the first of the caster's kind, which may be the caster. The named skill follows it.
/// </summary>
public sealed class Character6008Skill3(DefaultSkill.Dependencies dependencies) : ScreamSkill(dependencies)
{
    protected override void OnUpdate(float dt)
    {
        ((DefaultUserInput)Caster.UserInput).StartSkill(NamedSkill);
        base.OnUpdate(dt);
    }

    protected override void Scream(List<Character> allies) =>
        Call(allies.Where(ally => ally.CharacterId.GroupId == Caster.CharacterId.GroupId), CastId, maxCount: 1);
}
