/*
 * Builds the hero's figure and replays its idle clip when the widget is activated. Show compares a
 * text description of the look with the last one, so repeated calls cost no rebuild.
 */
namespace Vitrail.Collection;

/// <summary>The current hero's figure among widgets, dressed in what the hero wears.</summary>
public sealed class HeroFigureView : View
{
    private SceneObject? model;
    private string shownLook = "";

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    /// <summary>Rebuilds the figure only if its look has changed.</summary>
    public void Show()
    {
        var look = DescribeLook();
        if (look == shownLook)
            return;
        // Stored before the build, so a figure without a template is not tried again until the
        // look changes.
        shownLook = look;
        model?.DestroyNow();
        model = Figures.PathOf(Hero.CharacterId().StringValue) is { } path ? TemplateUtils.InstantiateTemplate(Owner, path) : null;
        if (model == null)
            return;

        Utils.ReplaceAllVisual(model, Hero, ConfigManager, isShowOff: true, isShowVfx: true);
        // Follows the change of visuals so that parts added there get the widget's layer too.
        model.SetLayerOfAll(Owner.Layer);
        InPanel.Attach(model, depth: 1);
        PlayIdle();
    }

    protected override void OnActivated() => PlayIdle();

    /// <summary>
    /// Does nothing without a model or a clip player. A first style of 2 plays Idle_Relax_2.
    /// </summary>
    private void PlayIdle() =>
        model?.GetInChildren<ClipPlayer>()?.Play($"Idle_Relax_{EquipmentUtils.GetWeaponStyle(Hero, ConfigManager)[0]}");

    /// <summary>
    /// Whatever should cause a rebuild must be part of this text.
    /// </summary>
    private string DescribeLook()
    {
        var pieces = EquipmentUtils
            .GetAllEquipped(Hero)
            .Select(piece => (piece.equipmentConfigId.visualId, piece.equipmentConfigId.rarity));
        var costumes = Enum.GetValues<CostumeType>().Select(Hero.pvePresetData.GetCostume);
        return string.Concat(pieces) + string.Join(',', costumes);
    }
}
