namespace Vitrail.Battle;

/// <summary>The same for monsters, bosses and companions, who have fewer moves.</summary>
public sealed class MonsterStateMachineComponent(
    Entity entity,
    UserInput userInput,
    AnimationComponent animationComponent,
    MovementComponent movementComponent,
    SkillComponent skillComponent,
    EquippedSkillsComponent equippedSkillsComponent,
    HealthComponent healthComponent,
    ConfigManager configManager
)
    : HeroStateMachineComponent(
        entity,
        userInput,
        animationComponent,
        movementComponent,
        skillComponent,
        equippedSkillsComponent,
        healthComponent,
        configManager
    );
