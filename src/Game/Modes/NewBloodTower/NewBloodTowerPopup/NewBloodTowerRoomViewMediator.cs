namespace Vitrail.Modes;

public sealed class NewBloodTowerRoomViewMediator : Mediator<NewBloodTowerRoomView>
{
    [Inject]
    private OnAddPotionSuccessSignal OnAddPotionSuccessSignal { get; set; }

    [Inject]
    private OnRemovePotionSuccessSignal OnRemovePotionSuccessSignal { get; set; }

    protected override void OnRegister()
    {
        OnAddPotionSuccessSignal.AddListener(view.ShowConsume);
        OnRemovePotionSuccessSignal.AddListener(view.ShowConsume);
    }

    protected override void OnRemove()
    {
        OnAddPotionSuccessSignal.RemoveListener(view.ShowConsume);
        OnRemovePotionSuccessSignal.RemoveListener(view.ShowConsume);
    }
}
