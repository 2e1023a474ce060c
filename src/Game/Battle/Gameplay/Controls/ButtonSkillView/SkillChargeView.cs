namespace Vitrail.Battle;

/// <summary>A pip for each charge of a skill; the next one fills while it recharges.</summary>
public sealed class SkillChargeView : Component
{
    [Child("pips")]
    private readonly List<ProgressBar> charge;

    public void InitCharge(int count)
    {
        for (var i = 0; i < charge.Count; i++)
            charge[i].Owner.Active = i < count;
        UpdateCurrentCharge(count, 0);
    }

    /// <param name="remaining">The fraction of the recharge still to run; 0 while nothing recharges.</param>
    public void UpdateCurrentCharge(int current, float remaining)
    {
        for (var i = 0; i < charge.Count; i++)
            charge[i].Value =
                i < current ? 1
                : i == current && remaining > 0 ? 1 - remaining
                : 0;
    }
}
