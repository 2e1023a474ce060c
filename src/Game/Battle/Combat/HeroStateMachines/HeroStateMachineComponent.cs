/*
 * Assembles what drives an entity through its states: UserInput is there from construction, while
 * the hero and the machine appear only when Build runs. Build waits for the animation, movement,
 * skill and equipped-skills promises, then creates hero, movement and context in that order and
 * passes the context to CreateHeroStateMachine. Subclasses can adjust the result through the
 * virtual members. HeroStateMachineSystem steps the machine without a null check, so the creation
 * promise must have completed before that system runs.
 */
namespace Vitrail.Battle;

/// <summary>
/// Holds an entity's input and, once its other parts are ready, its state machine. Monsters register theirs under this type.
/// </summary>
public class HeroStateMachineComponent : PromiseComponent
{
    private readonly AnimationComponent animationComponent;
    private readonly MovementComponent movementComponent;
    private readonly SkillComponent skillComponent;
    private readonly EquippedSkillsComponent equippedSkillsComponent;
    private readonly HealthComponent healthComponent;
    private readonly ConfigManager configManager;
    private readonly Promise creationPromise;

    public HeroStateMachineComponent(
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
        this.animationComponent = animationComponent;
        this.movementComponent = movementComponent;
        this.skillComponent = skillComponent;
        this.equippedSkillsComponent = equippedSkillsComponent;
        this.healthComponent = healthComponent;
        this.configManager = configManager;
        // Build reads the fields set above, so the callback is registered after them.
        creationPromise = Promise
            .All(
                animationComponent.GetCreationPromise(),
                movementComponent.GetCreationPromise(),
                skillComponent.GetCreationPromise(),
                equippedSkillsComponent.GetCreationPromise()
            )
            .Then(Build);
    }

    public UserInput UserInput { get; }

    /// <summary>Null until the component is ready.</summary>
    public HeroStateMachine? HeroStateMachine { get; private set; }

    /// <summary>Null until the component is ready.</summary>
    public DefaultHero? StateMachineHero { get; private set; }

    protected virtual int MaxAirDashCharge => 1;

    public Promise GetCreationPromise() => creationPromise;

    /// <summary>
    /// First throws if there are no play styles, and Build then creates nothing.
    /// </summary>
    protected virtual int StartingComboStyle(EquippedSkillsComponent skills) => skills.PlayStyles.First();

    /// <summary>
    /// Group 1 gets a single machine and groups 2 to 5 one with three stances; another group, such
    /// as 6, throws unless a subclass overrides this method.
    /// </summary>
    protected virtual HeroStateMachine CreateHeroStateMachine(StateContext context) =>
        context.Hero.GroupId switch
        {
            1 => new HeroStateMachine(context),
            >= 2 and <= 5 => new Character3StateMachine(
                context,
                configManager.GetConfig<HeroConfig>().ListAllInstantSkills(context.Character.CharacterId)
            ),
            var group => throw new NotSupportedException($"Missing logic to create state machine for character of group id '{group}'"),
        };

    private void Build()
    {
        // The awaited promises are what the null-forgiving reads of Character here and of
        // Animation below rely on.
        var character = skillComponent.Character!;
        // The hero comes first because DefaultMovement takes it and CreateHeroStateMachine reads
        // its group and, for Character3StateMachine, its combo style.
        var hero = new DefaultHero(
            character,
            movementComponent,
            healthComponent,
            StartingComboStyle(equippedSkillsComponent),
            MaxAirDashCharge
        );
        var movement = new DefaultMovement(movementComponent, hero);
        StateMachineHero = hero;
        HeroStateMachine = CreateHeroStateMachine(
            new(UserInput, animationComponent.Animation!, movement, hero, character, equippedSkillsComponent.EquippedSkills)
        );
    }
}
