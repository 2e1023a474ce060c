/*
 * Turns the page's inputs into rewards without knowing the kind of material. The AddMaterialLogic
 * given to Prepare supplies the type names, the reward factory and whether a visual id applies.
 * Prepare must run before the page is used, because the preview and both add buttons read what it
 * stores. Preview and granted rewards both come from RewardOf, so they agree on rarity and visual
 * id.
 */
namespace Vitrail.Lobby;

/// <summary>Adds a material of a chosen type and rarity, or of all types at once.</summary>
public sealed class AddMaterialContainer : AbsDevToolPage
{
    [Child]
    private readonly TextInput InputField;

    [Child]
    private readonly TextInput input_visualId;

    [Child]
    private readonly DropDown rarityPopupList;

    [Child]
    private readonly DropDown typePopupList;

    [Child]
    private readonly Button btnAdd;

    [Child]
    private readonly Button btnAddAll;

    [Child]
    private readonly ItemView equipmentView;

    private AddMaterialLogic logic;
    private Action<IEnumerable<AbsRewardLogic>> grant;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    public static SceneObject Build(string name) =>
        Layout(
                name,
                [
                    Kit.Item("equipmentView"),
                    Kit.Row(Kit.DropDown("typePopupList"), Kit.DropDown("rarityPopupList"), Kit.TextInput("input_visualId", width: 120)),
                    Kit.TextInput("InputField"),
                ],
                DeveloperScreenTemplate.Say(Kit.Button("btnAdd", ""), "Add"),
                DeveloperScreenTemplate.Say(Kit.Button("btnAddAll", ""), "Add All")
            )
            .With(new AddMaterialContainer());

    /// <summary>
    /// Needs at least one entry in logic.Types, as the first becomes the selection.
    /// </summary>
    public void Prepare(AddMaterialLogic logic, Action<IEnumerable<AbsRewardLogic>> grant)
    {
        (this.logic, this.grant) = (logic, grant);
        // Keeps the rarities from Common up to the configured maximum; the list is then reversed
        // to show the highest first, with Common selected.
        var rarities = Enum.GetValues<Rarity>().Where(each => each >= Rarity.Common && each <= EquipmentUtils.MaxRarity(ConfigManager));
        rarityPopupList.SetItems(rarities.Reverse().Select(each => $"{each}"), nameof(Rarity.Common));
        typePopupList.SetItems(logic.Types, logic.Types[0]);
        input_visualId.Owner.Active = logic.IsEnableVisualId;
        (InputField.Text, input_visualId.Text) = ($"{AddResourceContainer.DefaultAmount}", "201");
        // Comes last because it reads both lists and the visual id set above.
        UpdateIcon();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnAdd.Clicked += () => Add([typePopupList.Value]);
        // Reads logic at click time, so the button follows the latest Prepare.
        btnAddAll.Clicked += () => Add(logic.Types);
        typePopupList.Changed.Add(UpdateIcon);
        rarityPopupList.Changed.Add(UpdateIcon);
        input_visualId.Submitted.Add(UpdateIcon);
    }

    private void UpdateIcon()
    {
        // While Prepare refills the lists, the selected type could still belong to the previous
        // kind. After a change from Fragment to Essence, an equipment type's name would not parse
        // as an essence type.
        if (!logic.Types.Contains(typePopupList.Value))
            return;
        // Writes back the id in use, so an entry the type lacks is visibly replaced.
        input_visualId.Text = $"{VisualIdFor(typePopupList.Value)}";
        equipmentView.Show(RewardOf(typePopupList.Value, 1), Hero.CharacterId(), ConfigManager);
    }

    /// <summary>
    /// Each type gets the full quantity: 5 with all essences grants 5 Atk, 5 Def and 5 Hp. Text
    /// that is no integer, zero and negative numbers are ignored.
    /// </summary>
    private void Add(string[] types)
    {
        if (int.TryParse(InputField.Text, out var quantity) && quantity > 0)
            grant(types.Select(type => RewardOf(type, quantity)));
    }

    private AbsRewardLogic RewardOf(string type, int quantity) =>
        logic.CreateReward(type, Enum.Parse<Rarity>(rarityPopupList.Value), VisualIdFor(type), quantity);

    /// <summary>The entered id if the type has it, otherwise the type's first.</summary>
    private int VisualIdFor(string type)
    {
        if (!logic.IsEnableVisualId)
            return 0;
        var ids = ConfigManager.GetConfig<EquipmentVisualConfig>().GetAllVisualIdForType(Enum.Parse<EquipmentType>(type));
        // If a type had the ids 301 and 302, entering 302 would keep it, while 7 or "abc" would
        // give 301. The type must have at least one id.
        return int.TryParse(input_visualId.Text, out var entered) && ids.Contains(entered) ? entered : ids[0];
    }
}
