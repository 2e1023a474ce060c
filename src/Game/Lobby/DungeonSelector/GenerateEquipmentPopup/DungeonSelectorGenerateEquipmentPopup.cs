/*
 * Lets a developer choose a look and rarity, or a pet, and hands the choice back through the
 * callbacks of the request. OnShowPopup stores the request, fills both drop-downs and draws a
 * first entry at random. Each change redraws the preview through ShowChoice, and Confirm reports
 * what is selected at that moment. The selection lives only in the drop-downs: ChosenItem and
 * ChosenPet compute the id from them on each read.
 */
namespace Vitrail.Lobby;

/// <summary>Makes an item of a chosen look and rarity, or a pet, for a test hero.</summary>
public sealed class DungeonSelectorGenerateEquipmentPopup : AbsPopup<ShowGenerateEquipmentPopupParameter>
{
    [Child]
    private readonly Label lb_title;

    [Child]
    private readonly ItemCell equipmentView;

    [Child]
    private readonly DropDown popup_visual;

    [Child]
    private readonly DropDown popup_rarity;

    [Child]
    private readonly Button btn_close;

    [Child]
    private readonly Button btn_generate;

    [Child]
    private readonly Button btn_ok;

    private ShowGenerateEquipmentPopupParameter request;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override bool EnableBack => true;

    /// <summary>
    /// Must keep the order in which popup_visual was filled, because ChosenItem uses the selected
    /// index to look up the id here. Pets has the same tie to ChosenPet.
    /// </summary>
    private List<int> Looks => ConfigManager.GetConfig<EquipmentVisualConfig>().GetAllVisualIdForType(request.EquipmentType);

    private List<PetConfigId> Pets =>
        ConfigManager.GetConfig<PetConfig>().GetAllPets().ConvertAll(pet => new PetConfigId(pet.GroupId, Rarity.Common, pet.SubId));

    private EquipmentConfigId ChosenItem =>
        new(request.EquipmentType, popup_rarity.Value.Parse<Rarity>(), Looks[popup_visual.SelectedIndex]);

    private PetConfigId ChosenPet => Pets[popup_visual.SelectedIndex];

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        btn_generate.Clicked += Generate;
        btn_ok.Clicked += Confirm;
        popup_visual.Changed += ShowChoice;
        popup_rarity.Changed += ShowChoice;
    }

    protected override void OnShowPopup(ShowGenerateEquipmentPopupParameter parameter)
    {
        // Set before anything else, since Looks, NameOf and the chosen ids all read it.
        request = parameter;
        var maxRarity = ConfigManager.GetConfig<EquipmentUniversalConfig>().GetConstantInfo().MaxRarity;
        lb_title.Text = request.IsPet ? "Pet" : $"{request.EquipmentType}";
        popup_rarity.Owner.Active = !request.IsPet;
        // Offers the rarities from Common up to the configured maximum, both included. The list is
        // filled for pets too, though its drop-down is hidden then.
        popup_rarity.SetItems(
            Enum.GetValues<Rarity>().Where(rarity => rarity >= Rarity.Common && rarity <= maxRarity).Select(rarity => $"{rarity}")
        );
        popup_visual.SetItems(request.IsPet ? Pets.Select(pet => PetUtils.GetPetName(pet, ConfigManager)) : Looks.Select(NameOf));
        Generate();
    }

    /// <summary>
    /// The list is not rebuilt when the rarity changes, so names are looked up at Common. The id
    /// stands in front, which tells apart looks that share a name.
    /// </summary>
    private string NameOf(int look) =>
        $"({look})  {EquipmentUtils.GetName(new EquipmentConfigId(request.EquipmentType, Rarity.Common, look), request.MainCharacterData.CharacterId(), ConfigManager)}";

    /// <summary>
    /// Draws only the look or pet; the rarity stays as selected.
    /// </summary>
    private void Generate()
    {
        popup_visual.SelectedIndex = SharedRandom.Range(0, popup_visual.Items.Count);
        ShowChoice();
    }

    private void ShowChoice()
    {
        if (request.IsPet)
            equipmentView.ShowPet(ChosenPet);
        else
            equipmentView.ShowEquipment(ChosenItem, request.MainCharacterData, ConfigManager);
    }

    /// <summary>
    /// Calls exactly one of the two callbacks, after the popup has been told to hide.
    /// </summary>
    private void Confirm()
    {
        Hide();
        if (request.IsPet)
            request.OnGeneratePet(ChosenPet);
        else
            request.OnGenerate(ChosenItem);
    }
}
