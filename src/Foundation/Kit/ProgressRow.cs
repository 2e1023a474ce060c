namespace Vitrail.Foundation;

/// <summary>Shows a goal, how far it has come and whether its reward can be claimed.</summary>
public sealed class ProgressRow : Component
{
    [Child]
    private readonly Label lb_name;

    [Child]
    private readonly ProgressBar progress;

    [Child]
    private readonly Label lb_progress;

    [Child]
    private readonly Button btn_claim;

    [Child]
    private readonly SceneObject sp_claimed;

    public Button Claim => btn_claim;

    public void Show(string title, long current, long goal, bool isClaimed)
    {
        lb_name.Text = title;
        progress.ShowGoal(lb_progress, current, goal);
        btn_claim.Owner.Active = !isClaimed;
        btn_claim.SetUsable(current >= goal);
        sp_claimed.Active = isClaimed;
    }
}
