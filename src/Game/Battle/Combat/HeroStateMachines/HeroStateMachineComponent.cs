namespace Vitrail.Battle;

/// <summary>What a character does next, and who tells it. Monsters have theirs under the same class.</summary>
public class HeroStateMachineComponent : PromiseComponent
{
    private readonly Promise p;

    public HeroStateMachineComponent(
        Entity entity,
        UserInput userInput,
        AnimationComponent animationComponent,
        MovementComponent movementComponent,
        SkillComponent skillComponent,
        EquippedSkillsComponent equippedSkillsComponent,
        HealthComponent healthComponent,
        ConfigManager configManager
    )
    {
        UserInput = userInput;
        p = Promise.All(
            animationComponent.GetCreationPromise(),
            movementComponent.GetCreationPromise(),
            skillComponent.GetCreationPromise(),
            equippedSkillsComponent.GetCreationPromise()
        );
    }

    public UserInput UserInput { get; }

    /// <summary>Nothing until the character is complete.</summary>
    public virtual HeroStateMachine? HeroStateMachine => null;

    public virtual Promise GetCreationPromise() => p;
}
