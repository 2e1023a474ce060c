/*
 * Dresses the model of a hero with surfaces and effects taken from outfit templates. The methods
 * for a whole hero or weapon choose between costume and equipment; ReplaceCostume and
 * ReplaceEquipment turn the choice into a template path, and both end in ReplaceSkinnedMesh, which
 * swaps the surface and then its effects. Wings go another way: ReplaceWing instantiates them
 * under a locator at the chest. Nothing is remembered in this class; the effects put on are listed
 * in an EquipmentEffectEditor at the surface's owner, where the next change clears them.
 */
using System.Diagnostics.CodeAnalysis;

namespace Vitrail.Collection;

/// <summary>
/// Applies equipment visuals to the model of a hero. What is put on replaces a surface of the model, "weapon", "shield", "head" or "body",
/// and hangs on the joints of the same names; wings hang on a joint of their own.
/// </summary>
public static class HeroVisuals
{
    /// <summary>The off-hand part of a weapon.</summary>
    public const string ShieldSurface = "shield";

    /// <summary>
    /// FindSurface looks up the same name in the model and in the outfit, so these must match the
    /// names of the objects in both.
    /// </summary>
    private const string WeaponSurface = "weapon",
        BodySurface = "body",
        HeadSurface = "head";
    private const string Chest = "Chest_M",
        WingLocator = "winglocator",
        WhipTrail = "Whip_trail";

    /// <summary>
    /// The order counts: a play style of 1 takes the entry at index 0.
    /// </summary>
    private static readonly CostumeType[] WeaponTabs = [CostumeType.Weapon1, CostumeType.Weapon2, CostumeType.Weapon3];

    /// <summary>
    /// Extends the type Utils with static methods, so callers can write Utils.ReplaceWing(...)
    /// although the code stands in this class.
    /// </summary>
    extension(Utils)
    {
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
            WearCostume(CostumeType.Head);
            WearCostume(CostumeType.Body);
            ReplaceAllWeaponVisual(model, mainCharacterData, configManager, isShowOff, isShowVfx);
            // Null stands for no substitute, so the wings that the hero wears are shown.
            ReplaceWing(model, null, mainCharacterData, configManager);

            // A slot without a costume is left alone, so the model keeps the head or body it
            // already has. ReplaceAllVisualInCostumeMode puts something in its place instead.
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

            // The fallback passes a fresh info and not the worn helmet or armour, so what the hero
            // has equipped in the slot plays no part in the result.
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
            // Style 0 is outside the range that has costumes, so without a main weapon
            // ReplaceWeapon goes on to ReplaceEquipment. With a weapon, the first of its styles
            // decides.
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
            // The range is tested before the array is read: style 3 reads WeaponTabs[2], while 0
            // and 4 go straight to the equipment branch. A valid style without a costume ends
            // there too.
            if (
                playStyle >= 1
                && playStyle <= WeaponTabs.Length
                && FindCostume(mainCharacterData, WeaponTabs[playStyle - 1], out var costume)
            )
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

        // Only the configuration id of the owned costume matters for its looks.
        public static void ReplaceCostume(
            SceneObject model,
            CostumeCollectData collectData,
            MainCharacterData mainCharacterData,
            ConfigManager configManager,
            bool isShowOff,
            bool isCloneVfx
        ) => ReplaceCostume(model, collectData.costumeConfigId, mainCharacterData, configManager, isShowOff, isCloneVfx);

        // Works from a configuration id and doesn't ask whether the hero owns the costume, so it
        // can also show one that is not in the inventory.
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
            var path =
                configManager.GetConfig<CostumeConfig>().GetVisual(id, configId.costumeType, configId.visualId)?.TemplateName(id) ?? "";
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
            // Built from the group and a fixed 1, so all heroes of a group get the same equipment
            // paths, whereas ReplaceCostume uses the hero's own CharacterId.
            var id = new CharacterId(groupId, 1);
            var visuals = configManager.GetConfig<EquipmentVisualConfig>();
            // The default path is worked out first and is given up only when the piece's own
            // visual is both configured and loadable.
            var path = visuals.GetEquipmentDefaultVisualInfo(equipmentType).GetVisualPath(id);
            if (replaceEquipmentInfo.enable && visuals.IsFoundEquipmentVisualInfo(equipmentType, replaceEquipmentInfo.VisualId))
            {
                var own = visuals
                    .GetEquipmentVisualInfo(equipmentType, replaceEquipmentInfo.VisualId)
                    .GetVisualPath(id, replaceEquipmentInfo.Rarity);
                // A configured path may have no template behind it. Testing it here keeps the
                // default in that case; otherwise ReplaceSkinnedMesh would log an error and leave
                // the previous piece on the model.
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
            if (TemplateUtils.LoadTemplate(path) is not { } outfit)
            {
                DLog.LogError($"Not found equipment visual: {path}");
                return;
            }
            // For groups 2, 4 and 5 one weapon outfit supplies both hands, so the shield must
            // change along with the weapon. Weapon costumes pass through here as well, because
            // they share the surface name.
            if (surfaceName == WeaponSurface && HasShield(characterId))
            {
                ReplaceSurfaceShield(WeaponSurface, outfit, instance);
                ReplaceSurfaceShield(ShieldSurface, outfit, instance);
            }
            else
            {
                ReplaceSurface(surfaceName, outfit, instance);
            }
            // The name is still "weapon" when both hands were changed, so the effects of both are
            // kept at the weapon's surface.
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
            // Takes the first direct child of the chest joint whose name contains "winglocator" in
            // upper or lower case. Without the joint or the locator, the method ends before
            // anything is changed.
            var locator = model
                .FindDeepChild(Chest)
                ?.Children.FirstOrDefault(child => child.Name.Contains(WingLocator, StringComparison.OrdinalIgnoreCase));
            if (locator == null)
                return;
            // The array is a copy, so destroying a child can't disturb the loop. Old wings go
            // before new ones are looked for, which leaves a hero without wings with an empty
            // locator.
            foreach (var old in locator.Children.ToArray())
            {
                DLog.Log($"child.name = {old.Name}");
                old.DestroyNow();
            }

            if (
                (replaceWingCollectData ?? EquipmentUtils.GetEquippedEquipment(mainCharacterData, EquipmentType.Wing))?.equipmentConfigId
                is not { } wing
            )
                return;
            var path = configManager
                .GetConfig<EquipmentVisualConfig>()
                .GetEquipmentVisualInfo(EquipmentType.Wing, wing.visualId)
                .GetVisualPath(mainCharacterData.CharacterId(), wing.rarity);
            DLog.Log($"path = {path}");
            if (TemplateUtils.InstantiateTemplate(locator, path, setActive: false) is { } shown)
                DLog.Log($"o.name = {shown.Name}");
            RefreshOrder(model);
        }
    }

    /// <summary>Heroes who carry something in the other hand.</summary>
    private static bool HasShield(CharacterId id) => id.GroupId is 2 or 4 or 5;

    /// <summary>
    /// Pants, amulets, rings and wings have no surface name here; wings are shown by ReplaceWing.
    /// </summary>
    private static string SurfaceName(EquipmentType type) =>
        type switch
        {
            EquipmentType.Weapon => WeaponSurface,
            EquipmentType.Helmet => HeadSurface,
            EquipmentType.ChestArmor => BodySurface,
            _ => "",
        };

    /// <summary>
    /// Everything except Head and Body counts as a weapon, which covers Weapon1 to Weapon3. A new
    /// costume type that is no weapon needs an arm of its own.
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
        // The preset holds only an id. At 0 or below the inventory isn't asked, and above 0 the
        // lookup may still give null, which is reported as no costume.
        var id = hero.pvePresetData.GetCostume(type);
        costume = id > 0 ? hero.inventoryData.GetCostumeById(id) : null;
        return costume != null;
    }

    /// <summary>
    /// Both sides need the surface. If either lacks it, the model is not changed and the log tells
    /// which one was missing.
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

    /// <summary>A surface that the outfit lacks is hidden: a great weapon comes without a shield.</summary>
    private static void ReplaceSurfaceShield(string surfaceName, SceneObject outfit, SceneObject model)
    {
        // A surface without a mesh counts as lacking, just like one that isn't there.
        var isWorn = FindSurface(outfit, surfaceName)?.Mesh != null;
        if (isWorn)
            ReplaceSurface(surfaceName, outfit, model);
        // Set at each call and in both directions, so a shield hidden for one weapon comes back
        // with the next outfit that has one.
        FindSurface(model, surfaceName)?.Owner.Active = isWorn;
    }

    /// <summary>
    /// Null if no object has the name or if the object found carries no Surface.
    /// </summary>
    private static Surface? FindSurface(SceneObject figure, string name) => figure.FindDeepChild(name)?.Get<Surface>();

    /// <summary>
    /// Old effects are cleared before the outfit is looked at, so a call with isCopy false still
    /// removes those of the previous outfit. If the model has no such surface, nothing is cleared
    /// or added.
    /// </summary>
    private static void ReplaceFx(string surfaceName, SceneObject outfit, SceneObject model, bool isShowOff, bool isCopy)
    {
        if (FindSurface(model, surfaceName)?.Owner is not { } surface)
            return;
        var editor = surface.GetOrAdd<EquipmentEffectEditor>();
        editor.ClearFx();
        // An animator without clips is passed over. The new one is added to the model, not to the
        // surface, and the editor is given a reference to it. This happens before isCopy is
        // tested, so the animation comes along even when effects are not wanted.
        if (outfit.Get<StateAnimator>() is { Clips.Clips: [var first, ..] } animation)
            editor.Animator = model.Add(
                new StateAnimator
                {
                    Clips = animation.Clips,
                    OffsetScale = animation.OffsetScale,
                    First = first.Name,
                }
            );
        if (!isCopy || outfit.Get<OutfitEffects>() is not { } effects)
            return;
        // Without isShowOff, effects marked ShowOff are skipped. With it both kinds are copied,
        // but into separate lists, and an effect that CopyFx can't place is left out.
        foreach (var effect in effects.All)
            if ((isShowOff || !effect.ShowOff) && CopyFx(effect, model) is { } shown)
                (effect.ShowOff ? editor.fxShowOff : editor.fx).Add(shown);
        RefreshOrder(model);
    }

    /// <summary>Null if the model lacks the effect's joint.</summary>
    private static SceneObject? CopyFx(OutfitEffect effect, SceneObject model)
    {
        // The name of the loaded template decides. A whip trail goes to the model's own
        // "Whip_trail" joint, whatever joint the outfit names for it.
        var isWhipTrail = TemplateUtils.LoadTemplate(effect.Effect)?.Name == WhipTrail;
        if (model.FindDeepChild(isWhipTrail ? WhipTrail : effect.On) is not { } joint)
            return null;
        if (TemplateUtils.InstantiateTemplate(joint, effect.Effect) is not { } shown)
            return null;
        // The place is relative to the joint, under which the effect has just been instantiated.
        shown.Transform.LocalPosition = effect.Place;
        if (isWhipTrail)
            FollowWhip(shown, joint);
        BindSurfaces(shown, model);
        return shown;
    }

    private static void FollowWhip(SceneObject effect, SceneObject whip)
    {
        // Comes before the test for points, so the effect is active even on a whip that has none
        // to follow.
        effect.Active = true;
        if (whip.Get<WeaponTrail>()?.Points is not { Count: > 0 } points)
            return;
        foreach (var trail in effect.GetAllInChildren<WeaponTrail>(includeInactive: true))
            trail.Points = points;
        // The line gets a new collection made from the points, so points added to the whip later
        // don't reach it.
        effect.GetInChildren<Foundation.SceneParts.Line>(includeInactive: true)?.attachedObjects = [.. points];
    }

    /// <summary>An effect with "physic" in its name keeps the joints that it brought along.</summary>
    private static void BindSurfaces(SceneObject effect, SceneObject model)
    {
        // With "physic" in the name, a surface stays unbound only if its first bone exists and
        // lies within the model. The effect's own joints do, because the effect already hangs
        // below one of the model's joints. A surface with no bones, or with a first bone that is
        // null or elsewhere, is bound to the model after all.
        var hasPhysics = effect.Name.Contains("physic", StringComparison.OrdinalIgnoreCase);
        foreach (var surface in effect.GetAllInChildren<Surface>(includeInactive: true))
            if (!hasPhysics || surface.Bones is not [{ } root, ..] || !model.WithDescendants().Contains(root))
                surface.BindTo(model);
    }

    /// <summary>Among widgets, new parts have to be put in order with the old ones.</summary>
    private static void RefreshOrder(SceneObject model)
    {
        // Attaches again with the owner, offset and depth already in use, so the placement keeps
        // its values. A model outside any InPanel needs nothing.
        if (model.GetInParents<InPanel>() is { } placed)
            InPanel.Attach(placed.Owner, placed.Offset, placed.Depth);
    }
}
