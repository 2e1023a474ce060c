/*
 * Compares the hero's stats with and without a proposed set of pieces, and passes the proposal on
 * if the player accepts. OnShowPopup keeps its parameter in a field and fills the rows from it;
 * ClickAccept later dispatches that same object, so the popup has to be shown before accepting
 * means anything. Attack, defence and health arrive ready in the parameter, and power alone is
 * derived here, from those totals.
 */
namespace Vitrail.Collection;

/// <summary>Shows what the strongest pieces would change, and puts them on if the player agrees.</summary>
public sealed class AutoEquipEquipmentPopup : AbsPopup<AbsAutoEquipEquipmentParameter>
{
    [Child]
    private readonly Label lb_attack_before;

    [Child]
    private readonly Label lb_attack_after;

    [Child]
    private readonly Label lb_defense_before;

    [Child]
    private readonly Label lb_defense_after;

    [Child]
    private readonly Label lb_hp_before;

    [Child]
    private readonly Label lb_hp_after;

    [Child]
    private readonly Label lb_power_before;

    [Child]
    private readonly Label lb_power_after;

    [Child]
    private readonly SceneObject lb_nothingBetter;

    [Child]
    private readonly Label lb_lostSkills;

    [Child]
    private readonly Button btn_close;

    [Child]
    public readonly Button btn_ok;

    /// <summary>
    /// Outlives Hide, which ClickAccept relies on: it hides the popup first and reads the proposal
    /// afterwards.
    /// </summary>
    private AbsAutoEquipEquipmentParameter proposal;

    [Inject]
    private AutoEquipEquipmentSignal AutoEquipEquipmentSignal { get; set; }

    protected override bool EnableBack => true;

    public override void ExecuteBack() => Hide();

    public void ClickAccept()
    {
        Hide();
        AutoEquipEquipmentSignal.Dispatch(proposal);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        btn_ok.Clicked += ClickAccept;
    }

    protected override void OnShowPopup(AbsAutoEquipEquipmentParameter parameter)
    {
        proposal = parameter;
        var (before, after) = (proposal.StatBefore, proposal.StatAfter);
        ShowRow(lb_attack_before, lb_attack_after, before.Atk, after.Atk);
        ShowRow(lb_defense_before, lb_defense_after, before.Def, after.Def);
        ShowRow(lb_hp_before, lb_hp_after, before.Hp, after.Hp);
        var (powerBefore, powerAfter) = (StatUtils.ToPower(before), StatUtils.ToPower(after));
        ShowRow(lb_power_before, lb_power_after, powerBefore, powerAfter);
        lb_nothingBetter.Active = proposal.ChangesNothing;
        lb_lostSkills.Text =
            proposal.LostSkills.Length == 0
                ? ""
                : string.Format(LocalizationText.GetString("AUTO_EQUIP_SKILLS_LOST"), string.Join(", ", proposal.LostSkills));
        // If power would fall, the focus starts on the close button, so that a hasty confirmation
        // does not accept a loss. With equal power it starts on btn_ok.
        Focus.Enter((powerAfter < powerBefore ? btn_close : btn_ok).Owner);
    }

    /// <summary>
    /// The difference is that of the whole numbers in view, so that the row adds up. The strongest pieces are the rarest, which may be weaker
    /// for now than what has been enhanced; so it may be a loss.
    /// </summary>
    private static void ShowRow(Label beforeLabel, Label afterLabel, float before, float after)
    {
        // Both values lose their fractions before the subtraction: 10.2 and 12.1 show as 10 and 12
        // (+2), while cutting the real difference of 1.9 would give 1. A loss is negated below,
        // because its minus sign is written by hand.
        var gain = (int)after - (int)before;
        beforeLabel.Text = ((int)before).ToNumberQuantityFormat();
        afterLabel.Text =
            ((int)after).ToNumberQuantityFormat()
            + gain switch
            {
                > 0 => Markup.Colored($" (+{gain.ToNumberQuantityFormat()})", Look.Growth),
                < 0 => Markup.Colored($" (-{(-gain).ToNumberQuantityFormat()})", Look.Shortage),
                _ => "",
            };
    }
}
