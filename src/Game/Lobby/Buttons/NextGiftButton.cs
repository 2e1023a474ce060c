namespace Vitrail.Lobby;

/// <summary>
/// For screens with a gift of the day: once it is taken, a button leads to the next one that waits, in the order of the lobby's buttons.
/// </summary>
/// <param name="own">The lobby's button to the screen.</param>
public sealed class NextGiftButton(string own) : View
{
    private const float SecondsBetweenLooks = 0.3f;

    [Child]
    private readonly Button btn_nextGift;

    private float time;
    private bool wasFocused;

    [Inject]
    private PopupManager PopupManager { get; set; }

    private AbsPopup Screen => Owner.GetInParents<AbsPopup>()!;

    public static SceneObject Build(string own) =>
        Kit.Row("nextGift", Kit.Button("btn_nextGift", "MORE_GIFTS").Hidden()).With(new NextGiftButton(own));

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_nextGift.Clicked += () =>
        {
            var next = FindNext();
            Screen.BackPopup();
            next?.Clicked.Raise(next.Owner);
        };
    }

    protected override void OnFrame()
    {
        time -= Clock.RealDelta;
        if (time > 0 || !registeredWithContext)
            return;
        time = SecondsBetweenLooks;
        var isShown = btn_nextGift.Owner.Active = FindNext() != null;
        // The window of the reward may still be open.
        if (isShown && !wasFocused && !PopupManager.IsLastestPopup(Screen))
            return;
        if (isShown && !wasFocused)
            Focus.Enter(btn_nextGift.Owner);
        wasFocused = isShown;
    }

    /// <summary>Null while this screen's own gift waits.</summary>
    private Button? FindNext()
    {
        var gifts =
            from dot in Scenes
                .FindFirst<MainScenePopup>(includeInactive: true)
                ?.Owner.GetAllInChildren<AbsIconNotify>(includeInactive: true)
                ?? []
            where dot is IDailyGift { IsGiftWaiting: true }
            select dot.Owner.GetInParents<Button>() into button
            where button.Owner.Active
            select button;
        return gifts.ToList() is [var first, ..] waiting && !waiting.Exists(button => button.Owner.Name == own) ? first : null;
    }
}
