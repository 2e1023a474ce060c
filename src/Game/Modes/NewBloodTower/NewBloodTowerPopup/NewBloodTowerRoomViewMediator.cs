/*
 * Redraws the preview's potion slots whenever a potion has been added or removed, wherever the
 * preview is shown, so that they match the hero's current choice.
 */
namespace Vitrail.Modes;

public sealed class NewBloodTowerRoomViewMediator : Mediator<NewBloodTowerRoomView>
{
    [Inject]
    private OnAddPotionSuccessSignal OnAddPotionSuccessSignal { get; set; }

    [Inject]
    private OnRemovePotionSuccessSignal OnRemovePotionSuccessSignal { get; set; }

    protected override void OnRegister()
    {
        Listen(OnAddPotionSuccessSignal, view.ShowConsume);
        Listen(OnRemovePotionSuccessSignal, view.ShowConsume);
    }
}
