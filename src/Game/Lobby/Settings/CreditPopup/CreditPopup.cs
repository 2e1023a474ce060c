/*
 * Shows the credits over a cycling background. OnShowPopup keeps the caller's finish action and
 * starts at the first picture; OnFrame moves on once the current one has been up for
 * SecondsPerPicture.
 */
namespace Vitrail.Lobby;

public sealed class CreditPopup : AbsPopup<CreditParameter>
{
    private const double SecondsPerPicture = 4;

    /// <summary>
    /// Range takes a start and a count, so this gives heroes_2 to heroes_5.
    /// </summary>
    private static readonly string[] listTexture = [.. Enumerable.Range(2, 4).Select(hero => $"Textures/banner/heroes_{hero}")];

    [Child]
    private readonly UserResourcesView resourceBar;

    [Child]
    private readonly TextureWidget backGround;

    private Action? actionOnFinish;
    private int index;
    private double shownAt;

    protected override bool EnableBack => true;

    protected override Action? CloseAction => actionOnFinish;

    /// <summary>
    /// Wraps at the end: from index 3 of four pictures, (3 + 1) % 4 returns to 0.
    /// </summary>
    public void NextBackGround() => ShowPicture((index + 1) % listTexture.Length);

    protected override void OnCreated()
    {
        base.OnCreated();
        resourceBar.AddListenerWhenBack(() => BackPopup());
    }

    protected override void OnShowPopup(CreditParameter parameter)
    {
        actionOnFinish = parameter.actionOnFinish;
        resourceBar.DisableResource();
        ShowPicture(0);
    }

    protected override void OnFrame()
    {
        if (Clock.RealTime - shownAt >= SecondsPerPicture)
            NextBackGround();
    }

    /// <summary>
    /// Restarts the timer with each change, so a picture reached by a direct call to NextBackGround
    /// also gets its full time.
    /// </summary>
    private void ShowPicture(int next)
    {
        (index, shownAt) = (next, Clock.RealTime);
        backGround.Show(listTexture[index]);
    }
}
