/*
 * Presents an instant clear in two stages, with the rewards first and the hero's row second.
 * OnShowPopup prepares both, conceals the row and lets the reward container's callback reveal it
 * and start the experience bar. The popup only displays the result it is given; hiding it destroys
 * it and then checks for pending notices.
 */
namespace Vitrail.Battle;

/// <summary>The rewards of an instant clear, then the hero's experience.</summary>
public sealed class InstantClearDungeonPopup : AbsPopup<DungeonWinParameter>
{
    [Child]
    private readonly DungeonWinRewardContainer container;

    [Child]
    private readonly SceneObject party;

    [Child]
    private readonly DungeonWinExpProgress character;

    [Child]
    private readonly ItemView pet;

    [Child]
    private readonly PressArea mask;

    [Child]
    private readonly Button btn_exit;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private PopupNotifyManager PopupNotifyManager { get; set; }

    /// <summary>
    /// The player leaves by the exit button or by pressing the mask.
    /// </summary>
    protected override bool EnableBack => false;

    /// <summary>Then follow the notices of what the clear has brought, such as a new level.</summary>
    public override void Hide()
    {
        base.Hide();
        Owner.DestroyNow();
        PopupNotifyManager.Check(UIContext.WorldMap, null);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_exit);
        mask.Clicked += () => Hide(mask.Owner);
    }

    protected override void OnShowPopup(DungeonWinParameter parameter)
    {
        container.Prepare(parameter);
        character.Prepare(parameter.levelBefore, parameter.levelAfter);
        CheckShowPet();
        // The row is filled while concealed, so it appears complete when the rewards have
        // finished.
        party.Conceal();
        Focus.Enter(btn_exit.Owner);
        container.Show(() =>
        {
            party.Reveal();
            // Nothing follows the experience bar, so its callback is empty.
            character.Show(() => { });
        });
    }

    private void CheckShowPet()
    {
        if (PetUtils.GetPetEquipped(Hero) is { } equipped)
            pet.Show(new PetRewardLogic(equipped.petConfigId), Hero.CharacterId(), ConfigManager);
        else
            pet.Hide();
    }
}
