/*
 * Sets up a small stage and puts one figure on it, either the hero in the reward costumes or a
 * companion. Show picks a preview and passes it to OnShow, which builds the figure, attaches it to
 * the panel and writes the reward names below. The model field keeps the first figure that could
 * be built, and later calls leave it alone.
 */
namespace Vitrail.Events;

/// <summary>Shows an event's best reward: the hero in its costume, or its companion. A drag turns the figure round.</summary>
public sealed class RecurringEventCostumePreview : View
{
    /// <summary>
    /// PetScale is only a base: BuildPet multiplies it by the companion's own factor, so 0.5 gives
    /// 95.
    /// </summary>
    private const int Width = 250,
        HeroScale = 104,
        PetScale = 190;

    [Child]
    private readonly SceneObject PreviewModelContainer;

    [Child]
    private readonly Label lb_reward;

    private SceneObject? model;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    /// <summary>
    /// The PressArea must sit on the same object as the view, because OnCreated fetches it there
    /// and takes it for granted.
    /// </summary>
    public static SceneObject Build(string name) =>
        Kit.Column(
                name,
                Kit.Group("stage", Width, 270)
                    .With(Window().At(0, 20), Kit.Pedestal("pedestal", 200).At(0, -110), Kit.Group("PreviewModelContainer").At(0, -110)),
                Kit.Text("lb_reward", TextLook.Heading)
            )
            .Gap(0)
            .Width(Width)
            .Align(Pivot.Center)
            .With(new PressArea())
            .With(new RecurringEventCostumePreview());

    /// <summary>Shows the first active preview of the event's tabs, and takes no room without one.</summary>
    public void Show(ShowRecurringEventPopupParameter eventData)
    {
        // Tabs with a null or inactive preview are passed over; if none is left, OnShow is not
        // called.
        if (eventData.tabConfigs.Select(tab => tab.preview).FirstOrDefault(preview => preview is { isActive: true }) is { } active)
            OnShow(active.items, active.previewType);
        // Goes by the model and not by the preview, so the view also gives up its room when a
        // figure could not be built.
        Owner.Active = model != null;
    }

    /// <summary>The first figure stays for the life of the view.</summary>
    public void OnShow(RecurringEventRewardData[] rewards, int previewType)
    {
        if (model != null)
            return;
        // An unknown type, or a companion preview without rewards, gives null. A companion comes
        // from the first reward alone.
        model = previewType switch
        {
            PreviewRewardData.Costume => BuildHero(rewards),
            PreviewRewardData.Pet when rewards.Length > 0 => BuildPet(rewards[0].variant),
            _ => null,
        };
        if (model == null)
            return;
        // Comes after the costumes are on, so the layer reaches their parts too.
        model.SetLayerOfAll(Owner.Layer);
        InPanel.Attach(model, depth: 1);
        // Names every reward that could be generated, one to a line, even where the figure shows
        // only the first.
        var names = RecurringEventUtils
            .GenerateListRewardLogic(ConfigManager, Hero, rewards)
            .Select(reward => reward.NameText(Hero.CharacterId(), ConfigManager));
        lb_reward.Text = string.Join('\n', names);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Get<PressArea>()!.Dragged += way => Rotate(way.X);
    }

    /// <summary>Of one dark colour, so that the figure stands out.</summary>
    private static SceneObject Window()
    {
        var window = Kit.Rose("window", 230);
        Kit.TintRose(window, Color.Lerp(Look.Of(Tone.Blue), Look.Night, 0.35f));
        return window.With(Kit.Medal("medal", 150));
    }

    /// <summary>
    /// Plays the first listed clip that the figure has, so callers put the preferred one first.
    /// Without a player or a match nothing is played.
    /// </summary>
    private static void Idle(SceneObject figure, params string[] clips)
    {
        if (figure.GetInChildren<ClipPlayer>() is { } player && Array.Find(clips, player.Has) is { } clip)
            player.Play(clip);
    }

    private void Rotate(float delta)
    {
        // Only the direction counts, not the distance: a negative delta turns the figure to 180
        // degrees, a positive one back to 0, and zero leaves it as it is.
        if (delta != 0)
            model?.Transform.LocalEuler = new(0, delta < 0 ? 180 : 0, 0);
    }

    private SceneObject? BuildHero(RecurringEventRewardData[] rewards)
    {
        if (Instantiate(new(Hero.groupId, 1), HeroScale) is not { } figure)
            return null;
        // The hero's present look goes on before the reward costumes, which would otherwise be
        // covered by it.
        Utils.ReplaceAllVisual(figure, Hero, ConfigManager, isShowOff: true, isShowVfx: false);
        var ownStyle = EquipmentUtils.GetWeaponStyle(Hero, ConfigManager)[0];
        var style = ownStyle;
        foreach (var costume in RecurringEventUtils.GenerateListRewardLogic(ConfigManager, Hero, rewards).OfType<CostumeRewardLogic>())
        {
            Utils.ReplaceCostume(figure, costume.configId, Hero, ConfigManager, isShowOff: true, isCloneVfx: false);
            style = costume.configId.costumeType switch
            {
                CostumeType.Weapon1 => 1,
                CostumeType.Weapon2 => 2,
                CostumeType.Weapon3 => 3,
                _ => ownStyle,
            };
        }
        // The style picks the pose that fits the weapon: 2 asks for Idle_Relax_2, and Idle_Relax
        // stands in when the figure lacks that clip.
        Idle(figure, $"Idle_Relax_{style}", "Idle_Relax");
        return figure;
    }

    private SceneObject? BuildPet(int rewardId)
    {
        // An id without a companion behind it gives no figure, and the view then stays hidden.
        if (ConfigManager.GetConfig<RewardConfig>().GetPetRewardInfo(rewardId)?.PetConfigId is not { } pet)
            return null;
        // Without stat info the factor is 1, which leaves PetScale unchanged.
        var scale = ConfigManager.GetConfig<PetConfig>().GetPetStatInfo(pet.groupId, pet.subId)?.UIScaleMultiplier ?? 1;
        if (Instantiate(new(pet.groupId, pet.subId), PetScale * scale) is not { } figure)
            return null;
        PetEffectEditor.CheckEnableShowOffFx(figure, true);
        Idle(figure, "Idle");
        return figure;
    }

    /// <summary>
    /// Null when Figures has no path for the id; both builders pass that on as no figure.
    /// </summary>
    private SceneObject? Instantiate(CharacterId id, float scale) =>
        Figures.PathOf(id.StringValue) is { } path ? TemplateUtils.InstantiateTemplate(PreviewModelContainer.Scaled(scale), path) : null;
}
