namespace Vitrail.Collection;

/// <summary>A button beside the description of a piece or a companion. It shows itself only where it can do something.</summary>
public abstract class AbsButtonView : View
{
    /// <summary>Seconds after it appears in which taps are ignored as accidental.</summary>
    private const float DELAY = 0.15f;

    /// <summary>
    /// Seconds without a press until it reacts in the place of another button, so that a burst of presses on "Train" doesn't pay for "Evolve".
    /// </summary>
    private const float SecondsToTakeOver = 0.45f;

    /// <summary>Seconds after which a press repeats. A calm press takes a third of a second, and must not pay several times.</summary>
    private const float SecondsToHold = 0.45f;

    private float time;
    private bool isTakingOver;
    private ICollectData? shown;

    /// <summary>The contexts in which the description may be shown.</summary>
    protected abstract EquipmentInfoContext[] Contexts { get; }

    protected virtual bool AvailableDelay => true;

    /// <summary>Initialises all buttons of a panel. One that takes the place of another waits until no more presses come.</summary>
    public static void Init(IReadOnlyList<AbsButtonView> buttons, ICollectData data, MainCharacterData hero, EquipmentInfoContext context)
    {
        var before = buttons.Where(button => button.Owner.Active && button.shown == data).ToList();
        var focused = before.Find(button => button.Owner == Focus.Current?.Owner);
        foreach (var button in buttons)
            button.Init(data, hero, context);
        if (before.TrueForAll(button => button.Owner.Active))
            return;
        // If the focused button is hidden, focus moves to one of the others, and the next confirm key would press it.
        var isFrameMoving = focused is { Owner.Active: false };
        foreach (var button in buttons.Where(button => button.Owner.Active && (isFrameMoving || !before.Contains(button))))
            (button.isTakingOver, button.time) = (true, SecondsToTakeOver);
    }

    public void Init(ICollectData data, MainCharacterData hero, EquipmentInfoContext context)
    {
        shown = data;
        Owner.Active = IsValid(data, hero) && Contexts.IsContains(context);
        if (Owner.Active)
            OnInit(data, hero);
        if (AvailableDelay && !isTakingOver)
            time = DELAY;
    }

    protected abstract bool IsValid(ICollectData data, MainCharacterData hero);

    protected abstract void OnInit(ICollectData data, MainCharacterData hero);

    protected abstract void OnClickButton();

    /// <summary>Again and again while it is held. Returns whether it did anything; if not, the release is still a click.</summary>
    protected virtual bool OnHoldButton() => false;

    protected override void OnCreated()
    {
        base.OnCreated();
        Get<Button>()!.Clicked += () =>
        {
            if (time <= 0)
                OnClickButton();
            else if (isTakingOver)
                time = SecondsToTakeOver;
        };
        var detector = HoldAndClickDetector.Get(Owner);
        (detector.Delay, detector.Held) = (SecondsToHold, OnHoldButton);
    }

    protected override void OnFrame()
    {
        if (time > 0)
            time -= Clock.Delta;
        else
            isTakingOver = false;
    }
}

/// <summary>Makes one of those buttons: from which template, and what drives it.</summary>
public abstract class AbsInfoButtonLogic
{
    protected abstract string BaseButtonPath();

    protected abstract AbsButtonView AttachComponent(SceneObject button);

    public AbsButtonView InitButtonView(SceneObject parent) =>
        AttachComponent(TemplateUtils.InstantiateTemplate(parent, BaseButtonPath())!);
}
