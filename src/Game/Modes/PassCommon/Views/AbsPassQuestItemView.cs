/*
 * Turns a quest's progress, target and claimed state into a label, a bar and one of three marks,
 * while the subclass fills the title, the points and the claim click.
 */
namespace Vitrail.Modes;

/// <summary>The row of a quest that pays experience of a pass.</summary>
public abstract class AbsPassQuestItemView : View
{
    [Child]
    protected readonly Label lbTitle;

    [Child]
    protected readonly Label lbExp;

    [Child]
    protected readonly Button btnClaim;

    [Child]
    private readonly Label lbProgress;

    [Child]
    private readonly ProgressBar spProgress;

    [Child]
    private readonly SceneObject obProgress;

    [Child]
    private readonly SceneObject obClaimed;

    [Inject]
    protected ConfigManager ConfigManager { get; private set; }

    protected void ShowProgress(int progress, int count, bool isClaimed)
    {
        lbProgress.Text = $"{progress.ToNumberQuantityFormat()}/{count.ToNumberQuantityFormat()}";
        // The cast keeps the fraction, so 3 of 4 gives 0.75. Progress goes on counting past the
        // target, so 7 of 5 is capped at 1.
        spProgress.Value = Math.Min(1, (float)progress / count);
        // Exactly one of the three marks is active: claimed first, else the clock below the
        // target, else the button, as at 5 of 5.
        obClaimed.Active = isClaimed;
        obProgress.Active = !isClaimed && progress < count;
        btnClaim.Owner.Active = !isClaimed && progress >= count;
        Get<Widget>()!.Alpha = isClaimed ? AchievementRowView.ClaimedAlpha : 1;
    }
}
