/*
 * Checks the 3D figure of a hero: the outfit parts swapped onto it and the clips it plays in a
 * menu. The outfit tests mostly put pieces or costumes into the preset of a bare hero, call one of
 * the Utils replace methods on a Durud figure, and compare the figure's meshes or children with
 * those of the templates. The menu tests add a ModelPreview to the same figure and advance it with
 * Steps. Hero and figure are fields, and xUnit creates the class anew for each test, so changes to
 * them do not carry over.
 */
namespace Vitrail.Game.Tests;

/// <summary>What heroes look like in what they wear, and what they do in menus.</summary>
public sealed class HeroVisualTests : BattleRun
{
    private readonly MainCharacterData hero = new() { groupId = 2, subId = 1 };
    private readonly SceneObject model;

    public HeroVisualTests() => model = Templates.Instantiate(Templates.Find("Figures/Heroes/Durud")!);

    private SceneObject Shield => model.FindDeepChild("shield")!;

    [Fact]
    public void Great_weapons_take_the_shield_away()
    {
        // Both weapons go onto the same figure in turn, so the second pass also proves that the
        // shield hidden for 103 comes back for 102.
        foreach (var (weapon, outfit, hasShield) in new[] { (103, "BellHammer", false), (102, "Sickle", true) })
        {
            Wear(EquipmentType.Weapon, weapon, Rarity.Ultimate);
            Utils.ReplaceAllVisual(model, hero, ConfigManager, isShowOff: false, isShowVfx: true);
            Assert.Same(MeshOf($"Figures/Heroes/Durud/{outfit}_ultimate", "weapon"), MeshOf(model, "weapon"));
            Assert.Equal(hasShield, Shield.Active);
            // The mesh comes from another figure, so each joint it names must exist in this one
            // for the skin to follow the bones.
            Assert.All(MeshOf(model, "weapon").Joints, joint => Assert.NotNull(model.FindDeepChild(joint)));
            // Exactly one effect may be alive after each swap; a leftover from the weapon before
            // would make it two.
            Assert.Single(model.FindDeepChild("weapon")!.Get<EquipmentEffectEditor>()!.fx, effect => effect.IsAlive);
        }
        Assert.Equal("", string.Join('\n', Errors));
    }

    [Fact]
    public void An_outfit_brings_its_animation_and_its_whip_trail_and_hides_a_weapon_that_it_lacks()
    {
        // This trail has points, while the one that the "Trail" template supplies under the same
        // name has none. The new trail must end up as its child and take over its points.
        var whip = SceneObject.Create("Whip_trail", model).Add(new WeaponTrail(new()) { Points = [model, Shield] });
        var clips = model.Get<ClipPlayer>()!.Clips;
        Templates.AddSource(path =>
            path switch
            {
                "Outfit" => new(
                    "Outfit",
                    new StateAnimator { Clips = clips },
                    new OutfitEffects([new() { Effect = "Trail", On = "nowhere" }])
                ),
                "Trail" => new("Whip_trail", new WeaponTrail(new())),
                _ => null,
            }
        );
        // The second round shows that repeating a swap does not pile up: one animator and one
        // trail must remain.
        for (var i = 0; i < 2; i++)
            Utils.ReplaceSkinnedMesh("Outfit", "weapon", isShowOff: false, model, isCopyVfxClone: true, hero.CharacterId());
        Steps(1);

        // The "Outfit" template has no "weapon" child, so the figure's own weapon is hidden
        // instead of keeping its old mesh.
        Assert.False(model.FindDeepChild("weapon")!.Active);
        Assert.Equal(clips.Clips[0].Name, Assert.Single(model.Components.OfType<StateAnimator>()).Current()!.Name);
        Assert.Same(whip.Points, Assert.Single(whip.Owner.Children).Get<WeaponTrail>()!.Points);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Costumes_cover_what_is_beneath()
    {
        Wear(EquipmentType.Weapon, 102, Rarity.Rare);
        // The slot of a costume depends on the character, so it is looked up from the visual's
        // config before the costume is added.
        foreach (var id in new[] { 14, 11 })
        {
            var type = ConfigManager.GetConfig<CostumeConfig>().GetVisual(id)!.GetCostumeType(hero.CharacterId());
            hero.pvePresetData.EquipCostume(hero.inventoryData.AddCostume(new(type, id)), hero, ConfigManager);
        }
        Utils.ReplaceAllVisualInCostumeMode(model, hero, ConfigManager, isShowOff: true, isShowVfx: true);
        Assert.Same(MeshOf("Characters/Group_2/Costumes/Body/Harlequin", "body"), MeshOf(model, "body"));
        // Neither costume covers the head, so the hero's default mesh stays there.
        Assert.Same(MeshOf("Figures/Heroes/Durud/Head", "head"), MeshOf(model, "head"));
        Assert.Same(MeshOf("Characters/Group_2/Equipment/Weapon/HarlequinSickle", "weapon"), MeshOf(model, "weapon"));
    }

    [Fact]
    public void Wings_take_the_place_of_others()
    {
        Wear(EquipmentType.Wing, 701, Rarity.Common);
        // Dressing twice must still leave one wing under the locator.
        for (var i = 0; i < 2; i++)
            Utils.ReplaceAllVisual(model, hero, ConfigManager, isShowOff: false, isShowVfx: true);
        var locator = model.FindDeepChild("WingLocator")!;
        Assert.Equal("Moth_common", Assert.Single(locator.Children).Name);
        // This wing is passed in directly while 701 is still the worn one, so the argument decides
        // what is shown.
        Utils.ReplaceWing(model, new(new(EquipmentType.Wing, Rarity.Rare, 702), 9), hero, ConfigManager);
        Assert.Equal("Raven_rare", Assert.Single(locator.Children).Name);
        // The worn wing comes off before null is passed, so there is no wing left from either
        // side.
        hero.pvePresetData.UnequipEquipment(EquipmentType.Wing);
        Utils.ReplaceWing(model, null, hero, ConfigManager);
        Assert.Empty(locator.Children);
    }

    [Fact]
    public void A_hero_in_a_menu_plays_a_fidget_occasionally()
    {
        var preview = model.Add(new ModelPreview());
        var player = model.Get<ClipPlayer>()!;
        Assert.Equal(["Idle_Relax"], player.PlayingNames);
        preview.SetForcePlayStyle(true, 2);
        Steps(290);
        Assert.Equal(["Idle_Relax_2"], player.PlayingNames);
        var waited = 290;
        // Steps one at a time to catch the step in which the fidget starts. At 60 steps a second,
        // the accepted 300 to 482 steps are about 5 to 8 seconds.
        for (; !player.IsPlaying("Idle_AFK_2"); waited++)
            Steps(1);
        Assert.InRange(waited, 300, 482);
        // Runs for the clip's length in steps, plus 3 to spare, after which the relaxed loop must
        // be back.
        Steps((int)(player.Find("Idle_AFK_2")!.Length * 60) + 3);
        Assert.Equal(["Idle_Relax_2"], player.PlayingNames);
    }

    [Fact]
    public void An_entrance_shows_its_effects_and_is_not_turned()
    {
        var preview = model.Add(new ModelPreview());
        var area = model.Get<PressArea>()!;
        preview.InitModelPreviewAnimationEvent(2);
        // The repeated call is deliberate: if it registered the events again, the entrance would
        // spawn two DustLand effects and the Single check would fail.
        preview.InitModelPreviewAnimationEvent(2);
        preview.PlayAnimation("Entrance_1");
        Steps(20);
        Assert.Single(model.Children, child => child.Name == "DustLand");
        // The same drag is raised twice: during the entrance it must do nothing, and after it 300
        // units give 180 degrees. Had the first one counted, the final angle would differ.
        area.Dragged.Raise(new(300, 0));
        Assert.Equal(0, model.Transform.Euler.Y);
        Steps(90);
        area.Dragged.Raise(new(300, 0));
        Assert.Equal(180, model.Transform.Euler.Y, 0.1f);
        Assert.DoesNotContain(model.Children, child => child.Name == "DustLand");
    }

    private static SurfaceMesh MeshOf(string outfit, string surface) => MeshOf(Templates.Find(outfit)!, surface);

    private static SurfaceMesh MeshOf(SceneObject figure, string surface) => figure.FindDeepChild(surface)!.Get<Surface>()!.Mesh!;

    private void Wear(EquipmentType type, int visualId, Rarity rarity) =>
        hero.pvePresetData.EquipEquipment(hero.inventoryData.AddEquipment(new(type, rarity, visualId)));
}
