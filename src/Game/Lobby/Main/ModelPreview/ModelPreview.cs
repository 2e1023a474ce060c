/*
 * Drives the clips of a previewed model and passes drags on to a ModelPreviewEffect. PlayAnimation
 * is the way in for each clip: for names in ANIM_CAN_PLAY_IDLE_AFK it also starts Cycle, which
 * waits, plays a fidget and calls PlayAnimation again, so the loop feeds itself. The clip names
 * depend on a weapon style, either the hero's own or a forced one. OnCreated must run before the
 * activation methods, since it creates the effect object they use.
 */
namespace Vitrail.Lobby;

/// <summary>A hero or companion in a menu: it idles, occasionally plays a fidget or an entrance, and can be turned by dragging.</summary>
public sealed class ModelPreview : View
{
    public const float MIN_IDLE_AFK_TIME = 5,
        MAX_IDLE_AFK_TIME = 8;

    private const string Idle = "Idle",
        Relax = "Idle_Relax",
        Afk = "Idle_AFK",
        Entrance = "Entrance";
    private const int NoStyle = -1;

    /// <summary>What is followed by idling.</summary>
    public static readonly string[] ANIM_CAN_PLAY_IDLE_AFK =
    [
        Relax,
        "Idle_Relax_1",
        "Idle_Relax_2",
        "Idle_Relax_3",
        "Entrance_1",
        "Entrance_2",
        "Entrance_3",
    ];

    /// <summary>The draggable area, unless the template defines one.</summary>
    private static readonly Rect Body = new(-1, -0.1f, 1, 2.3f);

    [Inject]
    private readonly ConfigManager? configManager;
    private ClipPlayer? modelAnimation;
    private ModelPreviewEffect modelPreviewEffect = null!;
    private MainCharacterData? mainCharacterData;
    private TaskHandle? cycleHandle;
    private int playStyleForPlay = 1;
    private bool forcePlayAnimationWithPlayStyle,
        enablePreviewEffect = true;

    public string RelaxAnimationCurrent => RelaxAnimation(StyleToPlay);
    public string AfkAnimationCurrent => AfkAnimation(StyleToPlay);

    /// <summary>That of the hero's main weapon; -1 without one.</summary>
    public int PlayStyle =>
        EquipmentUtils.GetMainWeapon(mainCharacterData) is { } weapon && configManager != null
            ? EquipmentUtils.GetWeaponStyle(weapon.equipmentConfigId, new(mainCharacterData!.groupId, 1), configManager)
            : NoStyle;

    private int StyleToPlay => forcePlayAnimationWithPlayStyle ? playStyleForPlay : PlayStyle;

    public void PlayAnimation(string name)
    {
        if (modelAnimation == null)
            return;
        modelAnimation.Play(name);
        // A newly listed clip replaces the running cycle, or two of them would compete for the
        // model. The fidget itself isn't listed, so Cycle can play it without stopping itself.
        if (ANIM_CAN_PLAY_IDLE_AFK.Contains(name))
        {
            cycleHandle?.Stop();
            cycleHandle = Tasks.Run(Cycle(name), owner: this);
        }
        // Drags are ignored during an entrance, until Cycle has waited for the clip to end.
        if (name.StartsWith(Entrance))
            enablePreviewEffect = false;
    }

    /// <summary>Leaps in with the weapon that is shown, and then idles.</summary>
    public void PlayEntrance() => PlayAnimation($"{Entrance}_{Math.Max(1, StyleToPlay)}");

    /// <summary>Shows a style regardless of the hero's current weapon.</summary>
    public void SetForcePlayStyle(bool isForced, int playStyle)
    {
        (forcePlayAnimationWithPlayStyle, playStyleForPlay) = (isForced, playStyle);
        // Replays at once, which also restarts the cycle in the new style. Forcing style 2 plays
        // Idle_Relax_2 if the model has that clip, and Idle_Relax if not.
        PlayAnimation(RelaxAnimationCurrent);
    }

    /// <summary>Whether dragging turns the model.</summary>
    public void ToggleEnablePreviewEffect(bool isEnabled) => enablePreviewEffect = isEnabled;

    public void UpdateMainCharacterData(MainCharacterData hero) => mainCharacterData = hero;

    /// <summary>Gives the entrances of a hero their effects.</summary>
    public void InitModelPreviewAnimationEvent(int groupId) =>
        modelAnimation
            ?.Owner.GetOrAdd<ModelPreviewAnimationEvent>()
            .Init(ScriptableObjectData.EffectEntranceConfig.GetEffectEntranceAnimInfo(groupId.ToCharacter()));

    public string RelaxAnimation(int playStyle) => OfStyle(Relax, playStyle);

    public string AfkAnimation(int playStyle) => OfStyle(Afk, playStyle);

    protected override void OnCreated()
    {
        base.OnCreated();
        modelAnimation = Owner.GetInChildren<ClipPlayer>(includeInactive: true);
        if (GameContext.Active.Count > 0)
            mainCharacterData ??= GameContext.First.InjectionBinder.Find<MainCharacterData>();
        // The plain Idle isn't in the list, so a model without Idle_Relax stays in it and gets no
        // fidgets from here.
        PlayAnimation(modelAnimation?.Has(Relax) == true ? Relax : Idle);
        modelPreviewEffect = new(Transform, modelAnimation?.Transform, MainBackgroundView.Instance);
        SubscribeToDrags(Owner.Get<PressArea>() ?? Owner.Add(new PressArea { Region = Body }));
    }

    protected override void OnActivated() => modelPreviewEffect.Enable();

    protected override void OnDeactivated() => modelPreviewEffect.Disable();

    protected override void OnDestroyed()
    {
        modelPreviewEffect.Release();
        base.OnDestroyed();
    }

    private void SubscribeToDrags(PressArea area)
    {
        area.DragStarted += () => IfEnabled(modelPreviewEffect.OnDragStart);
        area.Dragged += way => IfEnabled(() => modelPreviewEffect.OnDrag(way.X, way.Y));
        area.DragEnded += () => IfEnabled(modelPreviewEffect.OnDragStop);

        void IfEnabled(Action react)
        {
            if (enablePreviewEffect)
                react();
        }
    }

    private string OfStyle(string name, int playStyle)
    {
        // Style 2 turns Idle_AFK into Idle_AFK_2 if the model has that clip; style -1 or a missing
        // clip gives Idle_AFK.
        var own = $"{name}_{playStyle}";
        return playStyle is >= 1 and <= 3 && modelAnimation?.Has(own) == true ? own : name;
    }

    /// <summary>Plays a fidget after a while, then returns to idle.</summary>
    private IEnumerator<Wait> Cycle(string name)
    {
        // Relax clips start with Idle and wait a random 5 to 8 seconds; entrances wait for their
        // own length, or 0 if the clip is missing.
        var isIdling = name.StartsWith(Idle);
        yield return Wait.Seconds(
            isIdling ? Utils.Random.RandomRange(MIN_IDLE_AFK_TIME, MAX_IDLE_AFK_TIME) : modelAnimation!.Find(name)?.Length ?? 0
        );
        enablePreviewEffect = true;
        // The name is worked out after the wait, so a weapon changed meanwhile counts. Without
        // such a clip the cycle ends here.
        if (modelAnimation!.Find(AfkAnimationCurrent) is not { } restless)
            yield break;
        PlayAnimation(restless.Name);
        yield return Wait.Seconds(restless.Length);
        // Both names are in the list, so this call stops the present cycle and starts the next.
        // After an entrance the model goes to its relax clip, so the entrance isn't repeated.
        PlayAnimation(isIdling ? name : RelaxAnimationCurrent);
    }
}
