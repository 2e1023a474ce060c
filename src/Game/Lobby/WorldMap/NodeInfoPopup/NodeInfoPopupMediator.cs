namespace Vitrail.Lobby;

public sealed class NodeInfoPopupMediator : Mediator<NodeInfoPopup>
{
    [Inject]
    private OnAddPotionSuccessSignal OnAddPotionSuccessSignal { get; set; }

    [Inject]
    private OnRemovePotionSuccessSignal OnRemovePotionSuccessSignal { get; set; }

    protected override void OnRegister()
    {
        OnAddPotionSuccessSignal.AddListener(view.ShowConsumable);
        OnRemovePotionSuccessSignal.AddListener(view.ShowConsumable);
    }

    protected override void OnRemove()
    {
        OnAddPotionSuccessSignal.RemoveListener(view.ShowConsumable);
        OnRemovePotionSuccessSignal.RemoveListener(view.ShowConsumable);
    }
}
