namespace Vitrail.Battle;

/// <summary>Locks or releases the hero's input and the AI of every creature that is in the battle now.</summary>
public sealed class DisableInputAndAILogicCmd : Command
{
    [Inject]
    private bool Disable { get; set; }

    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    public override void Execute()
    {
        if (Driver.LiveHero?.GetComponent<HeroStateMachineComponent>()!.UserInput is DefaultUserInput input)
        {
            input.ReleaseAllInput();
            input.EnableInput = !Disable;
        }
        foreach (var entity in Driver.World.EntityWorld.EntityManager.GetEntities(Aspect.All(typeof(AIComponent))))
            entity.GetComponent<AIComponent>()!.SetEnable(!Disable);
    }
}
