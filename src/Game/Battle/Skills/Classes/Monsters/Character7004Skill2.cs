using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>A scream that makes every other ally who owns the named skill cast it.</summary>
public sealed class Character7004Skill2(DefaultSkill.Dependencies dependencies) : ScreamSkill(dependencies)
{
    protected override void Scream(List<Character> allies) =>
        Call(allies.Where(ally => ally != Caster && ally.CharacterId.GroupId == NamedSkill.GroupId), NamedSkill);
}
