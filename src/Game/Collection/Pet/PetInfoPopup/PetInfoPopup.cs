/*
 * Shows the stats, the active skill and the action buttons of the pet that the show parameter
 * carries. OnCreated builds the buttons once; Fill then sets them and the texts from
 * petCollectData, when the popup opens and after each upgrade. While the popup is shown, its
 * mediator passes pet events on to it: an upgrade refreshes it, and equipping or unequipping
 * closes it.
 */
namespace Vitrail.Collection;

/// <summary>One pet and what can be done with it. It has no mask, so the player can go from pet to pet.</summary>
public sealed class PetInfoPopup : AbsPopup<ShowPetInfoPopupParameter>
{
    [Child]
    private readonly PetStatView petStatView;

    [Child]
    private readonly PetSkillView petSkillView;

    [Child]
    private readonly Label lbDecs;

    [Child]
    private readonly SceneObject tbButton;

    [Child]
    private readonly Button btnClose;

    private readonly List<AbsButtonView> buttonViews = [];
    private PetCollectData petCollectData;

    protected override bool EnableBack => true;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    /// <summary>
    /// The pet object is changed in place by the commands, so the kept reference already has the
    /// new level.
    /// </summary>
    public void OnPetUpgrade()
    {
        Fill();
        petStatView.PlayVfx();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        AddButton("btn_maxLevel", new MaxLevelPetButtonLogic(), Tone.Dark);
        AddButton("btn_evolve", new EvolvePetButtonLogic(), Tone.Amber);
        AddButton("btn_upgrade", new UpgradePetButtonLogic(), Tone.Green);
        // OnShowPopup finds this button by its name and counts on a result, so the two names must
        // match.
        AddButton("btn_equip", new EquipPetButtonLogic(), Tone.Blue);
        AddButton("btn_unequip", new UnEquipPetButtonLogic(), Tone.Blue);
        BindCloseButton(btnClose);
    }

    protected override void OnShowPopup(ShowPetInfoPopupParameter parameter)
    {
        petCollectData = parameter.PetCollectData;
        Fill();
        // The equip button goes first and gets the focus if it is active; otherwise the first
        // active button does, or the close button if there is none. Fill must come before, as it
        // sets up the buttons for this pet.
        var buttons = tbButton.Children.Prepend(tbButton.FindNearest("btn_equip")!);
        Focus.Enter(buttons.FirstOrDefault(button => button.Active) ?? btnClose.Owner);
    }

    private void AddButton(string name, AbsInfoButtonLogic logic, Tone tone)
    {
        var button = logic.InitButtonView(tbButton);
        EquipmentInfoViewTemplate.StyleButton(button.Owner, tone).Name = name;
        buttonViews.Add(button);
    }

    private void Fill()
    {
        petStatView.Show(petCollectData, new(EquipmentInfoContext.Info, IsHighlightMainStat: true));
        AbsButtonView.Init(buttonViews, petCollectData, Hero, EquipmentInfoContext.Pet);

        var skill = PetUtils.GetActiveSkill(petCollectData, ConfigManager);
        // The skill's heading and its description appear and vanish together.
        petSkillView.Owner.Active = lbDecs.Owner.Active = skill != null;
        if (skill == null)
            return;
        petSkillView.Show(PetUtils.GetSkillName(skill.BaseInfo), PetUtils.GetSkillType(skill.BaseInfo), PetUtils.GetLevelText(skill.Level));
        lbDecs.Text = PetUtils.GetFullSkillDesc(skill, isUnlock: true, ConfigManager);
    }
}

public sealed class PetInfoPopupMediator : AbsPetMediator<PetInfoPopup>
{
    protected override void OnRegister() => ListenWhileShown(onUpgrade: view.OnPetUpgrade, onEquip: view.Hide, onUnEquip: view.Hide);
}
