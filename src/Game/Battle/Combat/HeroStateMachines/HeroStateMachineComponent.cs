namespace Vitrail.Battle;

/// <summary>What a character does next, and who tells it. Monsters have theirs under the same class.</summary>
public class HeroStateMachineComponent(Entity entity, UserInput userInput, AnimationComponent animationComponent, MovementComponent movementComponent,
    SkillComponent skillComponent, EquippedSkillsComponent equippedSkillsComponent, HealthComponent healthComponent, ConfigManager configManager) : PromiseComponent
{
    private readonly Promise p = Promise.All(animationComponent.GetCreationPromise(), movementComponent.GetCreationPromise(),
        skillComponent.GetCreationPromise(), equippedSkillsComponent.GetCreationPromise());

    public UserInput UserInput { get; } = userInput;
    protected Entity Entity { get; } = entity;
    protected HealthComponent HealthComponent { get; } = healthComponent;
    protected ConfigManager ConfigManager { get; } = configManager;

    public virtual Promise GetCreationPromise() => p;
}
