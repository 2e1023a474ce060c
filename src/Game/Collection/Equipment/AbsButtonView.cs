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

    public void Init(ICollectData data, MainCharacterData hero, EquipmentInfoContext context)
    {
        var wasMissing = !Owner.Active && data == shown;
        shown = data;
        Owner.Active = IsValid(data, hero) && Contexts.IsContains(context);
        if (Owner.Active)
            OnInit(data, hero);
        isTakingOver |= wasMissing && Owner.Active;
        if (isTakingOver)
            time = SecondsToTakeOver;
        else if (AvailableDelay)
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
