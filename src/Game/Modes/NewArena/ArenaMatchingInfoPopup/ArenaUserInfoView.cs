/*
 * Fills one side of the versus page from two sources: the card's texts and rank come from the
 * arena's summary, the figure's looks and weapon from the full hero data. Show may run again on
 * the same view, so it replaces the earlier figure.
 */
namespace Vitrail.Modes;

/// <summary>One duellist: the figure, and a card with name, level, power and rank.</summary>
public sealed class ArenaUserInfoView : Component
{
    [Child]
    private readonly SceneObject modelContainer;

    [Child]
    private readonly Label lb_name;

    [Child]
    private readonly Label lb_level;

    [Child]
    private readonly Label lb_power;

    [Child]
    private readonly ArenaRankView rank;

    public void Show(ArenaCharacterInfo info, MainCharacterData hero, ConfigManager configManager)
    {
        lb_name.Text = info.name;
        lb_level.Text = $"Lv.{info.level}";
        lb_power.Text = $"CP {info.power.ToNumberQuantityFormat()}";
        rank.Show(info.rankName, info.rankTier);
        ShowModelData(hero, configManager);
    }

    private void ShowModelData(MainCharacterData hero, ConfigManager configManager)
    {
        // Iterates over a copy, because destroying a child changes the list of children.
        foreach (var old in modelContainer.Children.ToArray())
            old.DestroyNow();
        var model = TemplateUtils.InstantiateTemplate(modelContainer, Figures.PathOf(hero.CharacterId().StringValue)!)!;
        Utils.ReplaceAllVisual(model, hero, configManager, isShowOff: false, isShowVfx: true);
        // The figure comes from its own template, so it has to take over this view's layer once
        // its visuals are in place.
        model.SetLayerOfAll(Owner.Layer);
        InPanel.Attach(model, offset: 1);
        // The idle clip is chosen by the first element of the hero's weapon style.
        model.GetInChildren<ClipPlayer>()!.Play($"PvP_Idle_{EquipmentUtils.GetWeaponStyle(hero, configManager)[0]}");
    }
}
