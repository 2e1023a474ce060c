namespace Vitrail.Battle;

/// <summary>Makes the running skill that a cast starts, from its configuration in the loadout. Each combatant has its own.</summary>
public sealed class DefaultSkillFactory : SkillFactory
{
    private readonly PromiseWorld entityWorld;
    private readonly EquippedSkills equippedSkills;
    private readonly Animation animation;
    private readonly UserInput userInput;
    private readonly Skills.Environment environment;
    private readonly HeroAndMonsterConfig hamc;
    private readonly EntitySpawner entitySpawner;
    private readonly PetSpawner? petSpawner;
    private readonly Stats attackSpeed;

    public DefaultSkillFactory(
        PromiseWorld entityWorld,
        EquippedSkills equippedSkills,
        Animation animation,
        UserInput userInput,
        Skills.Environment environment,
        HeroAndMonsterConfig hamc,
        EntitySpawner entitySpawner,
        PetSpawner? petSpawner,
        Stats attackSpeed
    )
    {
        (this.entityWorld, this.equippedSkills, this.animation, this.userInput, this.environment) = (
            entityWorld,
            equippedSkills,
            animation,
            userInput,
            environment
        );
        (this.hamc, this.entitySpawner, this.petSpawner, this.attackSpeed) = (hamc, entitySpawner, petSpawner, attackSpeed);
    }

    public Skill Create(Skills.Character caster, SkillId skillId, SkillCastingSource castingSource) => throw NotBuilt.Yet();
}
