/*
 * Turns a node's progress into earned rewards and a popup that shows them. The command calculates
 * the result, grants experience, completes the result with the new level, pays the rewards and
 * only then opens the popup. The binding class connects the signal to the command.
 */
namespace Vitrail.Battle;

/// <summary>Grants and shows a clear of the node without a battle. The sender has checked and paid for it.</summary>
public sealed class ShowInstantClearDungeonPopupSignal : Signal<NodeProgress>;

public sealed class ShowInstantClearDungeonPopupCmd : AbsShowPopupCmd
{
    [Inject]
    private NodeProgress NodeProgress { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private AddCharacterExpSignal AddCharacterExpSignal { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    public override void Execute()
    {
        var logic = new InstantClearLogic(Hero, ConfigManager, ConfigManager.GetConfig<DungeonConfig>().FindNode(NodeProgress.dungeonId));
        var result = logic.Calculate();
        // Experience is granted apart from the rewards, and is skipped when the hero can gain
        // none.
        if (ExpUtilities.CanGainExp(ConfigManager, Hero))
            AddCharacterExpSignal.Dispatch(logic.GetExpObtained(), Hero);
        // Calculate puts the hero's level into both ends of the result. Reading it again after the
        // grant gives the experience bar its target; read earlier, the bar would show no gain.
        result.levelAfter = Hero.level;
        // Paid before the popup opens, so the grant does not depend on how or when the player
        // closes it.
        AddRewardFromItemInfoSignal.Pay(result.rewards, AddReason.InstantClear);

        // A popup shows one result only.
        InjectionBinder.Find<InstantClearDungeonPopup>().IfAlive()?.Hide();
        GetInstance<InstantClearDungeonPopup>()?.ShowPopup(result);
    }

    protected override string GetAssetPath() => InstantClearDungeonPopupTemplate.Path;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}

public sealed class InstantClearBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder) =>
        commandBinder.Bind<ShowInstantClearDungeonPopupSignal, ShowInstantClearDungeonPopupCmd>();
}
