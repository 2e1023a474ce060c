/*
 * Shows the model of one pet and plays its clips. Show replaces the model only when the character
 * id changes, so selecting the same kind of pet again does not restart its animation. Clips that
 * play once are followed by the idle clip.
 */
namespace Vitrail.Collection;

/// <summary>A pet's figure among widgets.</summary>
public sealed class PetFigureView : View
{
    [Child]
    private readonly SceneObject figure;

    [Child]
    private readonly SceneObject burst;

    private SceneObject? model;
    private string? shownId;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    /// <summary>Null leaves the pedestal empty.</summary>
    public void Show(PetCollectData? pet)
    {
        var id = pet?.petConfigId.ToCharacterId().StringValue;
        if (id == shownId)
            return;
        // Remembered even if no model is found, so the same id is not tried again.
        shownId = id;
        model?.DestroyNow();
        model = id != null && Figures.PathOf(id) is { } path ? TemplateUtils.InstantiateTemplate(figure, path) : null;
        if (model == null)
            return;

        // The pet cannot be null here, since a model needs an id; without a stat entry the scale
        // stays as it is.
        model.Transform.LocalScale *= PetUtils.GetPetStatInfo(pet!.petConfigId, ConfigManager)?.UIScaleMultiplier ?? 1;
        PetEffectEditor.CheckEnableShowOffFx(model, true);
        model.SetLayerOfAll(Owner.Layer);
        InPanel.Attach(model, depth: 1);
        PlayOnce(AnimationName.IDLE_AFK);
    }

    /// <summary>
    /// The effect is created on the first call and reused afterwards.
    /// </summary>
    public void Celebrate()
    {
        (
            burst.Get<OneShotEffect>() ?? burst.Add(new OneShotEffect(OneShotEffect.UpgradeSuccessful, scale: 1.6f, isBehindFigures: true))
        ).Play();
        PlayOnce(AnimationName.VICTORY);
    }

    protected override void OnActivated() => PlayIdle();

    private void PlayIdle() => model?.GetInChildren<ClipPlayer>()?.Play(AnimationName.IDLE);

    private void PlayOnce(string clip)
    {
        var player = model?.GetInChildren<ClipPlayer>();
        player?.StopAll();
        player?.Play(clip);
        player?.Queue(AnimationName.IDLE);
    }
}
