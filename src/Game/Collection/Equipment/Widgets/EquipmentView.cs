/*
 * Controls one cell that can show an owned piece, a kind of piece, a pet, a costume or an empty
 * slot. Each way of showing something first calls Reset, which clears what the previous content
 * left behind, and then draws through the ItemCell. Only an owned piece is remembered, in
 * EquipmentCollectData, which MarkIfShowing and RefreshStars rely on. The mediator calls
 * RefreshStars when a sub-stat upgrade succeeds.
 */
namespace Vitrail.Collection;

/// <summary>The icon of a piece, or the empty slot of its type. Templates get one from <c>Kit.Equipment</c>.</summary>
public sealed class EquipmentView : View
{
    private const string EquipEffectPath = "Effect/Effect_UI/Prefab/Inventory/EquipEquipmentSuccessful";
    private const float EmptyAlpha = 0.45f,
        EquipEffectScale = 0.6f;

    /// <summary>
    /// Null when the template has no skill column, as with Kit.Equipment when hasSkills is false.
    /// </summary>
    [Child]
    private readonly List<SkillView>? wgSkills;

    [Child]
    private readonly SceneObject wg_equipped;

    /// <summary>
    /// Created by the first PlayVfx and then reused; if creation gives null, the next call tries
    /// again.
    /// </summary>
    private SceneObject? equipVfx;

    /// <summary>Null unless an owned piece is shown.</summary>
    public EquipmentCollectData? EquipmentCollectData { get; private set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    private ItemCell Cell => Get<ItemCell>()!;

    /// <summary>Shows a piece of the current hero, with its skills if the widget has room for them.</summary>
    public void Show(EquipmentCollectData piece) => Show(piece, MainCharacterData, ConfigManager);

    public void Show(EquipmentCollectData piece, MainCharacterData hero, ConfigManager configManager)
    {
        // Comes before the skills are drawn, because it hides all skill icons.
        Reset(piece);
        Cell.ShowPiece(piece, hero, configManager);
        if (wgSkills != null)
            EquipmentUtils.ShowSkillInfo(wgSkills, piece, hero, configManager);
    }

    /// <summary>Shows a kind of piece, without level and stars.</summary>
    public void Show(EquipmentConfigId id, CharacterId characterId, ConfigManager configManager)
    {
        Reset();
        Cell.ShowPicture(AtlasNames.EQUIPMENT_ICON, EquipmentUtils.GetIconName(id, characterId, configManager), id.rarity);
    }

    public void Show(PetCollectData pet)
    {
        Reset();
        Cell.ShowPet(pet);
    }

    public void Show(CostumeCollectData costume)
    {
        Reset();
        CostumeUtils.ShowCostumeIcon(Cell, costume.costumeConfigId.visualId, MainCharacterData, ConfigManager);
    }

    public void ShowEmpty(EquipmentType type) => ShowPlaceholder(AtlasNames.ICON_ATLAS, $"icon_inventory_set_item_{type}");

    public void ShowEmpty() => ShowPlaceholder(Kit.IconAtlas, "");

    public void ShowPetEmpty() => ShowPlaceholder(Kit.IconAtlas, "paw");

    public void ShowEquipped(bool isEquipped) => wg_equipped.Active = isEquipped;

    /// <summary>
    /// The null check matters: an empty cell also holds a null piece and would otherwise count as a
    /// match.
    /// </summary>
    public void MarkIfShowing(EquipmentCollectData? piece) => Cell.IsSelected = piece != null && piece == EquipmentCollectData;

    public void EnableClick(bool isEnabled) => Get<Button>()!.CanBePressed = isEnabled;

    /// <summary>
    /// Listeners add up, so calling this twice makes one click notify both.
    /// </summary>
    public void ListenOnClick(Action<EquipmentView> listener) => Get<Button>()!.Clicked += () => listener(this);

    /// <summary>Celebrates that the piece was put on.</summary>
    public void PlayVfx() => (equipVfx ??= WidgetEffects.Create(Owner, EquipEffectPath, EquipEffectScale)).PlayFx();

    /// <summary>Follows an upgrade of the piece's sub-stats.</summary>
    public void RefreshStars()
    {
        // Redraws only a piece in the injected hero's inventory, since Show may have been given
        // another hero. Calling ShowPiece directly skips Reset, so the equipped badge and the
        // skill icons stay as they are.
        if (EquipmentCollectData is { } piece && MainCharacterData.inventoryData.Contains(piece))
            Cell.ShowPiece(piece, MainCharacterData, ConfigManager);
    }

    private void ShowPlaceholder(string atlas, string icon)
    {
        Reset();
        Cell.ShowPicture(atlas, icon, Rarity.Common);
        // Rarity.Common only fills the parameter above; the dark frame and the faded icon set an
        // empty slot apart from a common piece. The next Reset returns the alpha to 1.
        Cell.frame.Form = new CellForm(Look.Of(Tone.Dark));
        Cell.sp_icon.Alpha = EmptyAlpha;
    }

    private void Reset(EquipmentCollectData? piece = null)
    {
        EquipmentCollectData = piece;
        Cell.sp_icon.Alpha = 1;
        // Callers must use ShowEquipped after Show, because each reset hides the badge.
        ShowEquipped(false);
        wgSkills?.ForEach(skill => skill.Hide());
    }
}

public sealed class EquipmentMediator : Mediator<EquipmentView>
{
    [Inject]
    private OnUpgradeSubStatSuccessSignal OnUpgradeSubStatSuccessSignal { get; set; }

    protected override void OnRegister() => Listen(OnUpgradeSubStatSuccessSignal, _ => view.RefreshStars());
}
