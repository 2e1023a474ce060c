/*
 * Dresses an owned hero from its saved data and, if allowed, puts its equipped pet beside it.
 * OnInstantiateTemplate handles the hero first and then starts a separate load for the pet, which
 * may finish much later. ClearOldTemplate ends the logic's life: it destroys the pet and keeps a
 * late one from appearing.
 */
namespace Vitrail.Lobby;

/// <summary>One of the player's heroes with all that it wears.</summary>
/// <param name="weapon">Shown in place of the hero's own.</param>
public sealed class MainCharacterModel(
    UIContext context,
    SceneObject container,
    MainCharacterData hero,
    ReplaceEquipmentInfo? weapon,
    ConfigManager configManager,
    bool hidePet
) : IModelLogic
{
    private SceneObject? pet;
    /// <summary>
    /// Never reset, so a cleared instance can't spawn a pet again; a new request needs a new
    /// instance.
    /// </summary>
    private bool isCleared;

    public string ModelPath => CharacterTemplateLoader.ShowPath(new(hero.groupId, 1));

    public SceneObject ModelContainer => container;

    public void OnInstantiateTemplate(ModelPreview model)
    {
        model.InitModelPreviewAnimationEvent(hero.groupId);
        model.UpdateMainCharacterData(hero);
        Utils.ReplaceAllVisual(model.Owner, hero, configManager, isShowOff: context != UIContext.CharacterSelection, isShowVfx: true);
        // Comes after ReplaceAllVisual, which would otherwise put the hero's own weapon back over
        // the previewed one.
        if (weapon is { VisualId: > 0 })
            CharacterSelectionModel.Arm(model, hero.groupId, weapon, configManager);
        else
            model.SetForcePlayStyle(true, EquipmentUtils.GetWeaponStyle(hero, configManager)[0]);
        if (!hidePet && PetUtils.GetPetEquipped(hero) is { } equipped)
            SpawnPet(new(container, configManager, equipped.petConfigId.groupId, equipped.petConfigId.subId));
    }

    public void ClearOldTemplate()
    {
        isCleared = true;
        pet.IfAlive()?.DestroyNow();
    }

    private void SpawnPet(PetModel logic) =>
        ResourceLoaderPromise
            .Load<SceneObject>(logic.ModelPath, ResourceContext.Dungeon, ResourceLoadMode.Async)
            .Then(template =>
            {
                // The template may arrive after the logic was cleared or the container destroyed.
                if (isCleared || !container.IsAlive)
                    return;
                pet = Templates.Instantiate(template!, container);
                pet.Transform.LocalPosition = PetUtils.PET_POSITION_OFFSET_WITH_CHARACTER;
                logic.OnInstantiateTemplate(pet.Add(new ModelPreview()));
                // Lowers each part by one from its own order, which keeps the pet's inner layering
                // intact.
                foreach (var part in pet.GetAllInChildren<Renderer>())
                    part.SortOrder--;
            })
            .Done();
}
