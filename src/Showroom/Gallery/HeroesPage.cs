/*
 * Shows a dressed hero beside six rows of arrows, and lets FittingRoom turn the choices into a
 * model. Build names the rows and arrows from FittingRoom.Choices, and FittingRoom finds them by
 * those names. An arrow changes a counter in chosen and calls Show, which reads the six choices,
 * dresses a new MainCharacterData and puts the looks on the model. The model stays until another
 * hero is chosen. Show needs the configs, so the first call waits for configManager.Init.
 */
namespace Vitrail.Showroom;

/// <summary>A hero as menus show it, in everything that can be worn.</summary>
internal sealed class HeroesPage : IGalleryPage
{
    private const float HeroScale = 180;

    public string Name => "Heroes and what they wear";

    public SceneObject Build() =>
        Kit.Row(
                "heroes",
                Kit.Backdrop(),
                Kit.Frame("frame", new SceneObject("stage").At(35, -200).Scaled(HeroScale)).Size(560, 600),
                Kit.Frame(
                        "choices",
                        Kit.Column(FittingRoom.Choices.Select(Choice)),
                        Kit.Spacer(),
                        Kit.Row(Kit.Button("btn_entrance", "ENTRANCE").Grow(), Kit.Button("btn_relax", "RELAX", Tone.Blue).Grow())
                    )
                    .Width(560)
            )
            .With(new FittingRoom());

    private static SceneObject Choice(string name) =>
        Kit.Strip(
                $"row_{name}",
                Kit.Text("lb_name", name, TextLook.Small).Grow(),
                Kit.IconButton($"btn_{name}_back", "arrow-left", size: 40),
                Kit.Text($"lb_{name}", TextLook.Strong).Width(240),
                Kit.IconButton($"btn_{name}", "arrow-right", size: 40)
            )
            .Height(56);
}

/// <summary>Dresses the hero in what is chosen, the way the game does it.</summary>
internal sealed class FittingRoom : Component
{
    /// <summary>
    /// The place in this array is the index used in chosen and in the calls to Choose, and the name
    /// is part of the object names of the arrows and labels. Reordering it means changing the
    /// numbers in Show.
    /// </summary>
    public static readonly string[] Choices = ["Hero", "Weapon", "Rarity", "Armour", "Costume", "Wings"];

    private const string None = "none";

    [Child]
    private readonly SceneObject stage;

    [Child]
    private readonly Button btn_entrance;

    [Child]
    private readonly Button btn_relax;

    /// <summary>
    /// Running counts of presses, not wrapped here: they may be negative or beyond the list, and
    /// Choose brings them into range.
    /// </summary>
    private readonly int[] chosen = new int[Choices.Length];
    private ConfigManager configManager = null!;
    private ModelPreview? preview;
    /// <summary>
    /// -1 matches no hero, so the first Show brings a model and sets preview.
    /// </summary>
    private int shownHero = -1;

    protected override void OnCreated()
    {
        configManager = new();
        foreach (var (i, name) in Choices.Index())
        {
            Owner.FindNearest($"btn_{name}")!.Get<Button>()!.Clicked += () => Turn(i, 1);
            Owner.FindNearest($"btn_{name}_back")!.Get<Button>()!.Clicked += () => Turn(i, -1);
        }
        btn_entrance.Clicked += () => preview?.PlayEntrance();
        btn_relax.Clicked += () => preview?.PlayAnimation(preview.RelaxAnimationCurrent);
        configManager.Init(ResourceContext.OutOfDungeon, ResourceLoadMode.Instantly).Then(Show).Done();
    }

    private void Turn(int choice, int step)
    {
        chosen[choice] += step;
        Show();
    }

    private void Show()
    {
        var group = Choose(0, [1, 2, 3, 4, 5], id => id.ToCharacter().ToString());
        var visuals = configManager.GetConfig<EquipmentVisualConfig>();
        var weapon = Choose(1, visuals.GetAllVisualIdForType2(EquipmentType.Weapon), id => NameOf(EquipmentType.Weapon, id));
        var rarity = Choose(2, Enum.GetValues<Rarity>(), each => each.ToString());
        var armour = Choose(3, visuals.GetAllVisualIdForType2(EquipmentType.ChestArmor), id => NameOf(EquipmentType.ChestArmor, id));
        // The leading 0 stands for no costume and also keeps the list from being empty for a hero
        // without sets.
        var costume = Choose(4, [0, .. CostumesOf(group)], set => set == 0 ? None : $"set {set}");
        var wings = Choose(
            5,
            [0, .. visuals.GetAllVisualIdForType2(EquipmentType.Wing)],
            id => id == 0 ? None : NameOf(EquipmentType.Wing, id)
        );

        // Made anew at each Show, so nothing worn under earlier choices stays on.
        var hero = new MainCharacterData { groupId = group, subId = 1 };
        Wear(hero, new(EquipmentType.Weapon, rarity, weapon));
        if (wings != 0)
            Wear(hero, new(EquipmentType.Wing, rarity, wings));
        foreach (
            var piece in costume == 0
                ? []
                : configManager.GetConfig<CostumeConfig>().GetAllPack(new(group, 1)).Find(pack => pack.SetId == costume)!.Ids
        )
            WearCostume(hero, piece);

        if (shownHero != group)
            Bring(group);
        shownHero = group;
        preview!.UpdateMainCharacterData(hero);
        var model = preview.Owner;
        // Helmet and chest armour are not added to the hero's data, so they go straight onto the
        // model. The helmet has no choice of its own: its id is the armour's less 100.
        Utils.ReplaceEquipment(
            model,
            group,
            EquipmentType.Helmet,
            new(armour - 100, rarity),
            configManager,
            isShowOff: true,
            isCloneVfx: true
        );
        Utils.ReplaceEquipment(
            model,
            group,
            EquipmentType.ChestArmor,
            new(armour, rarity),
            configManager,
            isShowOff: true,
            isCloneVfx: true
        );
        // Works from the hero's data, which holds the weapon, the wings and the costume pieces.
        Utils.ReplaceAllVisual(model, hero, configManager, isShowOff: true, isShowVfx: true);
        preview.PlayAnimation(preview.RelaxAnimationCurrent);

        string NameOf(EquipmentType type, int id)
        {
            var path = visuals.GetEquipmentVisualInfo(type, id).GetTemplateName(new(group, 1), Rarity.Common);
            // Cuts the name at its last underscore, so "a_b_c" reads "a_b"; the name must hold at
            // least one.
            return path[..path.LastIndexOf('_')];
        }
    }

    private T Choose<T>(int choice, IReadOnlyList<T> among, Func<T, string> name)
    {
        // A remainder keeps the sign in C#, so the count is added and the remainder taken again:
        // with 5 entries, -1 gives 4 and 7 gives 2. The list must not be empty.
        var index = (chosen[choice] % among.Count + among.Count) % among.Count;
        Owner.FindNearest($"lb_{Choices[choice]}")!.Get<Label>()!.Text = name(among[index]);
        return among[index];
    }

    private IEnumerable<int> CostumesOf(int group) =>
        configManager.GetConfig<CostumeConfig>().GetAllPack(new(group, 1), CostumeTabType.Set).Select(pack => pack.SetId);

    private void Bring(int group)
    {
        // The old model goes first, and the preview component is added to the new one before its
        // animation events are set up for the hero.
        preview?.Owner.DestroyNow();
        var model = TemplateUtils.InstantiateTemplate(stage, Figures.PathOf($"{group}_1")!)!;
        InPanel.Attach(model);
        preview = model.Add(new ModelPreview());
        preview.InitModelPreviewAnimationEvent(group);
    }

    private static void Wear(MainCharacterData hero, EquipmentConfigId id) =>
        hero.pvePresetData.EquipEquipment(hero.inventoryData.AddEquipment(id));

    private void WearCostume(MainCharacterData hero, int visualId)
    {
        // Pieces without a visual in the config are passed over.
        if (configManager.GetConfig<CostumeConfig>().GetVisual(visualId) is not { } visual)
            return;
        hero.pvePresetData.EquipCostume(
            hero.inventoryData.AddCostume(new(visual.GetCostumeType(hero.CharacterId()), visualId)),
            hero,
            configManager
        );
    }
}
