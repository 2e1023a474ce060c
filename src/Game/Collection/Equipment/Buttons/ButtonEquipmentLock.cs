/*
 * Toggles the lock of the shown piece by dispatching a signal with it; the button itself changes
 * no state. OnInit draws the current lock state, so a change becomes visible when the button is
 * initialised again.
 */
namespace Vitrail.Collection;

/// <summary>Locks or unlocks a piece that is not worn.</summary>
public sealed class ButtonEquipmentLock : AbsPieceButton
{
    protected override EquipmentInfoContext[] Contexts { get; } =
    [EquipmentInfoContext.CharacterEquip, EquipmentInfoContext.Evolve, EquipmentInfoContext.Enhance, EquipmentInfoContext.InfoAfterCraft];

    [Inject]
    private ChangeEquipmentLockStatusSignal ChangeEquipmentLockStatusSignal { get; set; }

    /// <summary>
    /// A piece whose collectId is zero or less gets no lock button, even if it is not worn.
    /// </summary>
    protected override bool IsValid(EquipmentCollectData piece, MainCharacterData hero) =>
        piece.collectId > 0 && !EquipmentUtils.IsEquipEquipment(piece, hero);

    /// <summary>
    /// Grey stands for unlocked, the normal colour for locked.
    /// </summary>
    protected override void OnInit() => Get<Button>()!.IsGrey = !EquipmentUtils.IsLocked(Piece, Hero);

    protected override void OnClickButton() => ChangeEquipmentLockStatusSignal.Dispatch(Piece);
}

public sealed class ButtonLockLogic() : InfoButtonLogic<ButtonEquipmentLock>(AssetPaths.BUTTON_LOCK_EQUIPMENT);
