/*
 * Searches for an enemy at the cast and repeats the search on each update until one with a health
 * component turns up. That target is then kept, and every update sets or clears the bonus by its
 * health.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Raises the attack bonus while the first enemy that it found is at full health.</summary>
public class FirstBloodSkill(DefaultSkill.Dependencies dependencies) : StatsBonusSkill(dependencies)
{
    private const float SearchDistance = 50;

    private readonly Info info = dependencies.Extras<Info>();
    private HealthComponent? targetHealth;

    protected override Stats BonusStats => StatsComponent.CharacterStats.FindStats(StatsType.AtkBonus)!;

    public override void OnCast(Character caster)
    {
        base.OnCast(caster);
        SearchForEnemy();
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        // The update that finds the target does not set the bonus yet; the next one does.
        if (targetHealth == null)
            SearchForEnemy();
        else
            SetBonus(targetHealth.IsFullHealth ? info.atkBonusPercentage : 0);
    }

    /// <summary>
    /// Takes the first result without comparing distances. Null makes OnUpdate search again.
    /// </summary>
    private void SearchForEnemy() =>
        targetHealth = Environment
            .FindNearbyCharacters(Caster, Vector3.Zero, SearchDistance, FindingFilter.ExcludeAllies, FindingFilter.ExcludeMe)
            .FirstOrDefault()
            ?.Entity.GetComponent<HealthComponent>();

    public class Info
    {
        public float atkBonusPercentage;
    }
}
