/*
 * Calls the popup's ShowConsumable after a potion is added or removed, so that the slots follow a
 * choice made in the potion popup.
 */
namespace Vitrail.Lobby;

public sealed class NodeInfoPopupMediator : Mediator<NodeInfoPopup>
{
    [Inject]
    private OnAddPotionSuccessSignal OnAddPotionSuccessSignal { get; set; }

    [Inject]
    private OnRemovePotionSuccessSignal OnRemovePotionSuccessSignal { get; set; }

    protected override void OnRegister()
    {
        Listen(OnAddPotionSuccessSignal, view.ShowConsumable);
        Listen(OnRemovePotionSuccessSignal, view.ShowConsumable);
    }
}
