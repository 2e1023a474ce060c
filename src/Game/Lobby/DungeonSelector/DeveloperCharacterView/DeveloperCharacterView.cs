/*
 * Binds input fields and an equipment panel to one shared data object. An accepted edit is written
 * to that object and saved; then a new hero is generated from it, and the labels, figures and
 * equipment cells are drawn from the result. The look ids are the exception: they are saved
 * without a redraw. Show must run first, because the handlers use the data and the save callback
 * that it sets.
 */
namespace Vitrail.Lobby;

/// <summary>Edits one test hero and shows its figure and stats.</summary>
public sealed class DeveloperCharacterView : View
{
    private const int MaxGroupWithLookIds = 4;

    private static readonly Vector3 PetOffset = new(-1.6f, 0);

    [Child]
    private readonly DungeonSelectorCharacterEquipmentView EquipmentView;

    [Child]
    private readonly TextInput input_groupId;

    [Child]
    private readonly TextInput input_subId;

    [Child]
    private readonly TextInput input_level;

    [Child]
    private readonly TextInput input_headId;

    [Child]
    private readonly TextInput input_bodyId;

    [Child]
    private readonly Label lb_hero;

    [Child]
    private readonly Label lb_level;

    [Child]
    private readonly Label lb_attack;

    [Child]
    private readonly Label lb_hp;

    [Child]
    private readonly Label lb_def;

    [Child]
    private readonly SceneObject modelContainer;

    private DungeonSelectorCharacterData data;
    private Action save;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    /// <param name="save">Called after every change.</param>
    public void Show(DungeonSelectorCharacterData characterData, Action save)
    {
        (data, this.save) = (characterData, save);
        (input_groupId.Text, input_subId.Text, input_level.Text) = ($"{data.groupId}", $"{data.subId}", $"{data.level}");
        (input_headId.Text, input_bodyId.Text) = ($"{data.headId}", $"{data.bodyId}");
        // Subscribed after the fields are filled, so the initial texts do not come back as edits.
        // Each call of Show subscribes again, so call it once per view.
        input_headId.Changed += ReadLookInputs;
        input_bodyId.Changed += ReadLookInputs;
        input_groupId.Changed += ReadInputs;
        input_subId.Changed += ReadInputs;
        input_level.Changed += ReadInputs;
        // Must come before Refresh, which makes the equipment view read the data that is handed
        // over here.
        EquipmentView.Edit(data, OnChanged);
        Refresh();
    }

    private static string Shown(CombineStat stat) => Numbers.ToInt(stat.GetFinalValue()).ToNumberQuantityFormat();

    private void ReadInputs()
    {
        // While a field is half typed or names no known hero, the data keeps its last valid values
        // and nothing is saved.
        if (AbsSelectorView.NumberIn(input_groupId) is not { } group || AbsSelectorView.NumberIn(input_subId) is not { } sub)
            return;
        if (!DungeonSelectorCharacterData.IsHero(new(group, sub), ConfigManager))
            return;
        (data.groupId, data.subId) = (group, sub);
        // An empty level keeps the stored one, and the result is then fitted to the new hero: with
        // a maximum of 50, 80 becomes 50 and 0 becomes 1. The input keeps the typed text; the
        // level label shows the stored value.
        data.level = Math.Clamp(
            AbsSelectorView.NumberIn(input_level) ?? data.level,
            1,
            UserDataUtils.GetMaxLevel(new(group, sub), ConfigManager)
        );
        OnChanged();
    }

    private void ReadLookInputs()
    {
        // For group 5 and above, edits of the look ids are dropped.
        if (data.groupId > MaxGroupWithLookIds)
            return;
        data.headId = AbsSelectorView.NumberIn(input_headId) ?? data.headId;
        data.bodyId = AbsSelectorView.NumberIn(input_bodyId) ?? data.bodyId;
        // No redraw is needed, because generating the hero does not read these ids.
        save();
    }

    private void OnChanged()
    {
        save();
        Refresh();
    }

    private void Refresh()
    {
        var hero = data.GenerateMainCharacter(ConfigManager);
        var stats = StatUtils.GetTotalStat(hero, ConfigManager);
        (lb_hero.Text, lb_level.Text) = (hero.displayName, $"{LocalizationText.LV} {data.level}");
        (lb_attack.Text, lb_hp.Text, lb_def.Text) = (Shown(stats.Attack), Shown(stats.Hp), Shown(stats.Def));
        ShowModels(hero);
        EquipmentView.Show(hero);
    }

    private void ShowModels(MainCharacterData hero)
    {
        // Loops over a copy, because destroying a child can change the list being read.
        foreach (var old in modelContainer.Children.ToArray())
            old.DestroyNow();
        AddModel(hero.CharacterId(), model => Utils.ReplaceAllVisual(model, hero, ConfigManager, isShowOff: false, isShowVfx: false));
        if (data.PetCollectData is { } pet)
            AddModel(
                pet.petConfigId.ToCharacterId(),
                model =>
                {
                    model.Transform.LocalPosition = PetOffset;
                    PetEffectEditor.CheckEnableShowOffFx(model, true);
                }
            );
    }

    private void AddModel(CharacterId id, Action<SceneObject> prepare)
    {
        // A character without a figure path or template is left out, and the rest of the view
        // still works.
        if (Figures.PathOf(id.StringValue) is not { } path || TemplateUtils.InstantiateTemplate(modelContainer, path) is not { } model)
            return;
        prepare(model);
        model.SetLayerOfAll(Owner.Layer);
        InPanel.Attach(model, offset: 1);
        model.GetInChildren<ClipPlayer>()?.Play("Idle");
    }
}
