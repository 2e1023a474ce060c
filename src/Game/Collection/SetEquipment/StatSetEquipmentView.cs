namespace Vitrail.Collection;

/// <summary>One bonus of a set. Templates get one from <c>Kit.SetBonus</c>.</summary>
public sealed class StatSetEquipmentView : View
{
    [Child]
    public Label lbName;

    [Child]
    public Label lbStat;
}
