namespace Vitrail.Battle;

/// <summary>Gives an entity its skill host, once its clips and its loadout are there.</summary>
public sealed class SkillComponent : PromiseComponent
{
    private readonly Promise creationPromise;

    public SkillComponent(PromiseWorld entityWorld, Entity entity, CharacterId characterId, AnimationComponent animationComponent,
        EquippedSkillsComponent equippedSkillsComponent, UserInput userInput, StatsComponent statsComponent, Skills.Environment environment,
        ConfigManager configManager, EntitySpawner entitySpawner, PetSpawner? petSpawner)
    {
        CharacterId = characterId;
        creationPromise = new();
        Promise.All(animationComponent.GetCreationPromise(), equippedSkillsComponent.GetCreationPromise())
            .Then(() => Character = new DefaultSkillCharacter(entity, new DefaultSkillFactory(), animationComponent.Animation!, userInput, characterId))
            .Then(creationPromise.Resolve, error => creationPromise.Reject(new EntityCreationException("Error at SkillComponent", error)));
    }

    public CharacterId CharacterId { get; }

    /// <summary>Nothing until the component is ready.</summary>
    public DefaultSkillCharacter? Character { get; private set; }

    public Promise GetCreationPromise() => creationPromise;
}
