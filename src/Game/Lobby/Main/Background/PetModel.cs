/*
 * Shows a single companion, either alone in the pet popup or beside a hero through
 * MainCharacterModel, and poses it by its configured stats.
 */
namespace Vitrail.Lobby;

public sealed class PetModel(SceneObject container, ConfigManager configManager, int groupId, int subId) : IModelLogic
{
    /// <summary>Empty while no companion is selected.</summary>
    public string ModelPath => groupId < 1 ? "" : CharacterTemplateLoader.ShowPath(new(groupId, subId));

    public SceneObject ModelContainer => container;

    public void OnInstantiateTemplate(ModelPreview model)
    {
        // Without stats the model stays as its template made it.
        if (configManager.GetConfig<PetConfig>().GetPetStatInfo(groupId, subId) is not { } stats)
            return;
        PetEffectEditor.CheckEnableShowOffFx(model.Owner, true);
        // Multiplies the template's own scale, whereas the rotation is replaced.
        model.Transform.LocalScale *= stats.ScaleMultiplier;
        model.Transform.LocalEuler = new(0, stats.RotationEulerY, 0);
        model.ToggleEnablePreviewEffect(stats.IsEnableRotateInPetPopup);
    }
}
