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
    private readonly SceneObject lb_nothingBetter;

    [Child]
    private readonly Button btn_close;

    [Child]
    public readonly Button btn_ok;

    private AbsAutoEquipEquipmentParameter proposal;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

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
        ShowRow(lb_attack_before, lb_attack_after, StatType.Atk, StatType.AtkScale);
        ShowRow(lb_defense_before, lb_defense_after, StatType.Def, StatType.DefScale);
        ShowRow(lb_hp_before, lb_hp_after, StatType.Hp, StatType.HpScale);
        lb_nothingBetter.Active = proposal.GetEquipmentCollectDatas().TrueForAll(piece => EquipmentUtils.IsEquipEquipment(piece, Hero));
        Focus.Enter(btn_ok.Owner);
    }

    private void ShowRow(Label beforeLabel, Label afterLabel, StatType stat, StatType bonusType)
    {
        var (before, after) = (ValueOf(proposal.StatBefore, null), ValueOf(proposal.StatAfter, proposal.GetEquipmentCollectDatas()));
        var gain = (int)(after - before);
        beforeLabel.Text = $"{(int)before}";
        afterLabel.Text = $"{(int)after}{(gain > 0 ? Markup.Colored($" (+{gain})", Look.Growth) : "")}";

        double ValueOf(CharacterStats stats, List<EquipmentCollectData>? replacements) =>
            (1.0 + StatUtils.GetBonusStatFromPassiveSkill(Hero, bonusType, ConfigManager, replacements)) * stats.GetFinalValue(stat);
    }
}
