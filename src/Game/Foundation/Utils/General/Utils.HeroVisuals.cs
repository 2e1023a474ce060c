/*
 * Picks a look for each slot of a hero, costume before equipment, turns it into a template path
 * and moves the parts of that outfit onto the model. Head, body and weapon all end in
 * ReplaceSkinnedMesh, which swaps the surface, then the shield if there is one, then the effects.
 * Wings take their own way: they are instantiated below a locator on the chest. The class keeps no
 * changing state; what is worn is held by the model itself, in its surfaces, its effect editors
 * and the locator's children, so each call clears or overwrites what the last one left.
 */
using System.Diagnostics.CodeAnalysis;

namespace Vitrail.Foundation;

/// <summary>
/// Dresses the model of a hero. What is put on replaces a surface of the model, "weapon", "shield", "head" or "body",
/// and hangs on the joints of the same names; wings hang on a joint of their own.
/// </summary>
public static partial class Utils
{
    private const string WeaponSurface = "weapon",
        ShieldSurface = "shield",
        BodySurface = "body",
        HeadSurface = "head";
    private const string Chest = "Chest_M",
        WingLocator = "winglocator";

    /// <summary>
    /// Indexed by play style minus one, so style 2 reads entry 1, Weapon2. The order of the entries
    /// matters.
    /// </summary>
    private static readonly CostumeType[] WeaponTabs = [CostumeType.Weapon1, CostumeType.Weapon2, CostumeType.Weapon3];

    /// <summary>All that the hero wears.</summary>
    /// <param name="isShowOff">With the effects that are only for showing off.</param>
    /// <param name="isShowVfx">With effects at all.</param>
    public static void ReplaceAllVisual(
        SceneObject model,
        MainCharacterData mainCharacterData,
        ConfigManager configManager,
        bool isShowOff,
        bool isShowVfx
    )
    {
        // Without a costume these two calls change nothing, so the head or body keeps whatever the
        // model has at that moment. ReplaceAllVisualInCostumeMode puts equipment there instead.
        WearCostume(CostumeType.Head);
        WearCostume(CostumeType.Body);
        ReplaceAllWeaponVisual(model, mainCharacterData, configManager, isShowOff, isShowVfx);
        ReplaceWing(model, null, mainCharacterData, configManager);

        void WearCostume(CostumeType type)
        {
            if (FindCostume(mainCharacterData, type, out var costume))
                ReplaceCostume(model, costume, mainCharacterData, configManager, isShowOff, isShowVfx);
        }
    }

    /// <summary>Costumes only, and what is beneath them where there are none. Wings stay.</summary>
    public static void ReplaceAllVisualInCostumeMode(
        SceneObject model,
        MainCharacterData mainCharacterData,
        ConfigManager configManager,
        bool isShowOff,
        bool isShowVfx
    )
    {
        Wear(CostumeType.Head, EquipmentType.Helmet);
        Wear(CostumeType.Body, EquipmentType.ChestArmor);
        ReplaceAllWeaponVisual(model, mainCharacterData, configManager, isShowOff, isShowVfx);

        // The hero's real helmet or armour isn't looked up here: the fallback passes a fresh info,
        // not one taken from the worn piece.
        void Wear(CostumeType type, EquipmentType beneath)
        {
            if (FindCostume(mainCharacterData, type, out var costume))
                ReplaceCostume(model, costume, mainCharacterData, configManager, isShowOff, isShowVfx);
            else
                ReplaceEquipment(model, mainCharacterData.groupId, beneath, new(), configManager, isShowOff, isShowVfx);
        }
    }

    /// <summary>The main weapon, or the costume that covers weapons of its style.</summary>
    public static void ReplaceAllWeaponVisual(
        SceneObject model,
        MainCharacterData mainCharacterData,
        ConfigManager configManager,
        bool isShowOff,
        bool isShowVfx
    )
    {
        var weapon = EquipmentUtils.GetMainWeapon(mainCharacterData);
        // The style is asked for only when there is a weapon, and its first entry counts. Style 0
        // lies outside the range that ReplaceWeapon tests, so an unarmed hero gets no weapon
        // costume.
        var style = weapon == null ? 0 : EquipmentUtils.GetWeaponStyle(mainCharacterData, configManager)[0];
        ReplaceWeapon(model, style, weapon, mainCharacterData, configManager, isShowOff, isShowVfx);
    }

    /// <param name="playStyle">1 to 3; others have no costumes.</param>
    public static void ReplaceWeapon(
        SceneObject model,
        int playStyle,
        EquipmentCollectData? weapon,
        MainCharacterData mainCharacterData,
        ConfigManager configManager,
        bool isShowOff,
        bool isShowVfx
    )
    {
        // The range is tested first because it guards the index: style 3 reads entry 2, while 0 or
        // 4 never reach the array and go on to the equipment branch, as does a style whose tab has
        // no costume.
        if (playStyle >= 1 && playStyle <= WeaponTabs.Length && FindCostume(mainCharacterData, WeaponTabs[playStyle - 1], out var costume))
            ReplaceCostume(model, costume, mainCharacterData, configManager, isShowOff, isShowVfx);
        else
            ReplaceEquipment(
                model,
                mainCharacterData.groupId,
                EquipmentType.Weapon,
                weapon.GetReplaceEquipmentInfo(),
                configManager,
                isShowOff,
                isShowVfx
            );
    }

    public static void ReplaceCostume(
        SceneObject model,
        CostumeCollectData collectData,
        MainCharacterData mainCharacterData,
        ConfigManager configManager,
        bool isShowOff,
        bool isCloneVfx
    ) => ReplaceCostume(model, collectData.costumeConfigId, mainCharacterData, configManager, isShowOff, isCloneVfx);

    public static void ReplaceCostume(
        SceneObject model,
        CostumeConfigId configId,
        MainCharacterData mainCharacterData,
        ConfigManager configManager,
        bool isShowOff,
        bool isCloneVfx
    )
    {
        var id = mainCharacterData.CharacterId();
        // A visual that the configuration lacks gives an empty path instead of null, which leaves
        // the handling of missing templates to ReplaceSkinnedMesh.
        var path = configManager.GetConfig<CostumeConfig>().GetVisual(id, configId.costumeType, configId.visualId)?.TemplateName(id) ?? "";
        ReplaceSkinnedMesh(path, SurfaceName(configId.costumeType), isShowOff, model, isCloneVfx, id);
    }

    /// <summary>What the configuration has no figure for looks like the default of its slot.</summary>
    public static void ReplaceEquipment(
        SceneObject model,
        int groupId,
        EquipmentType equipmentType,
        ReplaceEquipmentInfo replaceEquipmentInfo,
        ConfigManager configManager,
        bool isShowOff,
        bool isCloneVfx
    )
    {
        // Equipment is looked up with an id made from the group and a fixed 1, whereas costumes
        // and wings use the hero's own id.
        var id = new CharacterId(groupId, 1);
        var visuals = configManager.GetConfig<EquipmentVisualConfig>();
        // The default is chosen first and gives way only if the info is enabled, the configuration
        // knows the visual and its template loads. A figure that is configured but has no template
        // therefore shows the default, not the look from before.
        var path = visuals.GetEquipmentDefaultVisualInfo(equipmentType).GetVisualPath(id);
        if (replaceEquipmentInfo.enable && visuals.IsFoundEquipmentVisualInfo(equipmentType, replaceEquipmentInfo.VisualId))
        {
            var own = visuals
                .GetEquipmentVisualInfo(equipmentType, replaceEquipmentInfo.VisualId)
                .GetVisualPath(id, replaceEquipmentInfo.Rarity);
            if (TemplateUtils.LoadTemplate(own) != null)
                path = own;
        }
        ReplaceSkinnedMesh(path, SurfaceName(equipmentType), isShowOff, model, isCloneVfx, id);
    }

    /// <summary>Takes a surface, with its effects, from an outfit. Without one the model stays as it is.</summary>
    public static void ReplaceSkinnedMesh(
        string path,
        string surfaceName,
        bool isShowOff,
        SceneObject instance,
        bool isCopyVfxClone,
        CharacterId characterId
    )
    {
        // Checked before anything is touched, so a missing outfit leaves surface, shield and
        // effects together in their former state.
        if (TemplateUtils.LoadTemplate(path) is not { } outfit)
        {
            DLog.LogError($"Not found equipment visual: {path}");
            return;
        }
        ReplaceSurface(surfaceName, outfit, instance);
        // The shield comes from the same outfit as the weapon, so only a change of weapon can
        // alter it.
        if (surfaceName == WeaponSurface && HasShield(characterId))
            ReplaceSurfaceShield(outfit, instance);
        ReplaceFx(surfaceName, outfit, instance, isShowOff, isCopyVfxClone);
    }

    /// <param name="replaceWingCollectData">Shown instead of the wings that the hero wears.</param>
    public static void ReplaceWing(
        SceneObject model,
        EquipmentCollectData? replaceWingCollectData,
        MainCharacterData mainCharacterData,
        ConfigManager configManager
    )
    {
        // Only direct children of the chest joint are searched, by part of the name and without
        // regard to case: "L_WingLocator" would match. A model without such a child is left alone,
        // with no error logged.
        var locator = model
            .FindDeepChild(Chest)
            ?.Children.FirstOrDefault(child => child.Name.Contains(WingLocator, StringComparison.OrdinalIgnoreCase));
        if (locator == null)
            return;
        // The old wings go before the new ones are looked up, so a hero who wears none ends up
        // without any. The loop runs over a copy because destroying children changes the list it
        // came from.
        foreach (var old in locator.Children.ToArray())
            old.DestroyNow();

        if (
            (replaceWingCollectData ?? EquipmentUtils.GetEquippedEquipment(mainCharacterData, EquipmentType.Wing))?.equipmentConfigId
            is not { } wing
        )
            return;
        var path = configManager
            .GetConfig<EquipmentVisualConfig>()
            .GetEquipmentVisualInfo(EquipmentType.Wing, wing.visualId)
            .GetVisualPath(mainCharacterData.CharacterId(), wing.rarity);
        TemplateUtils.InstantiateTemplate(locator, path, setActive: false);
        RefreshOrder(model);
    }

    /// <summary>Heroes who carry something in the other hand.</summary>
    private static bool HasShield(CharacterId id) => id.GroupId is 2 or 4 or 5;

    private static string SurfaceName(EquipmentType type) =>
        type switch
        {
            EquipmentType.Weapon => WeaponSurface,
            EquipmentType.Helmet => HeadSurface,
            EquipmentType.ChestArmor => BodySurface,
            _ => "",
        };

    /// <summary>
    /// Whatever is neither head nor body counts as a weapon, so the three weapon tabs share one
    /// surface.
    /// </summary>
    private static string SurfaceName(CostumeType type) =>
        type switch
        {
            CostumeType.Head => HeadSurface,
            CostumeType.Body => BodySurface,
            _ => WeaponSurface,
        };

    /// <summary>A costume that is worn but no longer owned doesn't show.</summary>
    private static bool FindCostume(MainCharacterData hero, CostumeType type, [NotNullWhen(true)] out CostumeCollectData? costume)
    {
        // An id of 0 or less means that nothing is worn and skips the inventory.
        var id = hero.pvePresetData.GetCostume(type);
        costume = id > 0 ? hero.inventoryData.GetCostumeById(id) : null;
        return costume != null;
    }

    /// <summary>
    /// Needs the surface on both figures. If either lacks it, the old one stays and an error is
    /// logged, but ReplaceSkinnedMesh still goes on to the effects.
    /// </summary>
    private static void ReplaceSurface(string surfaceName, SceneObject outfit, SceneObject model)
    {
        var (old, worn) = (FindSurface(model, surfaceName), FindSurface(outfit, surfaceName));
        if (old != null && worn != null)
            old.Wear(worn, model);
        else
            DLog.LogError(
                $"Old surface is null {old == null}\nNew surface is null {worn == null}\nSurfaceName {surfaceName}\nInstanceName {model.Name}\nNewInstanceName {outfit.Name}"
            );
    }

    /// <summary>Great weapons take both hands.</summary>
    private static void ReplaceSurfaceShield(SceneObject outfit, SceneObject model)
    {
        // Many models may have no shield, so this returns quietly where ReplaceSurface would log.
        if (FindSurface(model, ShieldSurface) is not { } shield)
            return;
        var worn = FindSurface(outfit, ShieldSurface);
        if (worn != null)
            shield.Wear(worn, model);
        // Set both ways, so that an outfit with a shield shows it again after one without has
        // hidden it.
        shield.Owner.Active = worn != null;
    }

    /// <summary>
    /// Null both when no child has the name and when that child carries no surface.
    /// </summary>
    private static Surface? FindSurface(SceneObject figure, string name) => figure.FindDeepChild(name)?.Get<Surface>();

    private static void ReplaceFx(string surfaceName, SceneObject outfit, SceneObject model, bool isShowOff, bool isCopy)
    {
        if (FindSurface(model, surfaceName)?.Owner is not { } surface)
            return;
        // The editor sits on the surface's own object, so a new helmet doesn't clear the weapon's
        // effects. Clearing comes before the test of isCopy, because a call without effects must
        // still take off the old ones.
        var editor = surface.GetOrAdd<EquipmentEffectEditor>();
        editor.ClearFx();
        if (!isCopy || outfit.Get<OutfitEffects>() is not { } effects)
            return;
        foreach (var effect in effects.All)
        {
            if (effect.ShowOff && !isShowOff)
                continue;
            // The joint has to be found first, as the effect is created below it. If either step
            // fails, only this effect is left out.
            if (model.FindDeepChild(effect.On) is not { } joint || TemplateUtils.InstantiateTemplate(joint, effect.Effect) is not { } shown)
                continue;
            // The place is relative to the joint. The two lists keep show-off effects apart from
            // the ordinary ones.
            shown.Transform.LocalPosition = effect.Place;
            (effect.ShowOff ? editor.fxShowOff : editor.fx).Add(shown);
        }
        RefreshOrder(model);
    }

    /// <summary>Among widgets, new parts have to be put in order with the old ones.</summary>
    private static void RefreshOrder(SceneObject model)
    {
        // Attaches the panel again with its own offset and depth; a model outside any panel needs
        // nothing.
        if (model.GetInParents<InPanel>() is { } placed)
            InPanel.Attach(placed.Owner, placed.Offset, placed.Depth);
    }
}
