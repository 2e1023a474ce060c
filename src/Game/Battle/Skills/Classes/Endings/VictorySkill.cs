namespace Vitrail.Battle;

/// <summary>The winning pose. Its clips come from the timeline alone.</summary>
public class VictorySkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    protected override bool ShouldPlayCastingAnimation => false;
}
