namespace Vitrail.Battle;

/// <summary>Hands the hero to the battle screen once it has been created.</summary>
public sealed class BattleUIMediator : Mediator<BattleUIView>
{
    private Entity? entityToControl;

    [Inject]
    private DungeonLogicBehaviour DungeonLogicBehaviour { get; set; }

    protected override void OnFrame()
    {
        if (entityToControl == null && DungeonLogicBehaviour.EntityToControl is { } hero)
            view.OnAttachEntityToControl(entityToControl = hero);
    }
}
