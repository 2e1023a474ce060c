/*
 * Fills the stat panel of one equipment piece and sets it against what the hero wears. Show is the
 * entry point: it runs one helper per block of the panel, each of which sets its widgets anew from
 * the piece, the injected Hero and the configuration. Blocks with nothing to tell are blanked or
 * switched off rather than left with the values of the piece before. EnhanceSuccess stands apart
 * and only plays an effect on the view.
 */
namespace Vitrail.Collection;

public sealed class EquipmentStatView : AbsStatView
{
    [Child]
    private readonly Label lbDifference;

    [Child]
    private readonly Label lbPower;

    [Child]
    private readonly SceneObject signature;

    [Child]
    private readonly Label lbSignatureType;

    [Child]
    private readonly Label lbSignatureValue;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    /// <summary>
    /// Any data other than an equipment piece returns before a widget is touched, so the panel then
    /// keeps what it showed before.
    /// </summary>
    public override void Show(ICollectData data, StatInfoParameter parameter)
    {
        if (data is not EquipmentCollectData piece)
            return;
        EquipmentUtils.ShowLbName(lbName, piece.equipmentConfigId, Hero.CharacterId(), ConfigManager);
        EquipmentUtils.ShowLbType(lbType, piece.equipmentConfigId, Hero.CharacterId(), ConfigManager);
        ShowMainStat(piece, parameter.IsHighlightMainStat);
        ShowDifference(piece);
        ShowPowerGain(piece);
        ShowSignature(piece);
        EquipmentView.Show(piece);
        EquipmentUtils.ShowSkillInfo(
            SkillViews,
            piece,
            Hero,
            ConfigManager,
            showSkillLevel: true,
            showSkillLevelUp: parameter.Context == EquipmentInfoContext.Evolve,
            highlightLevel: parameter.IsHighlightMainStat
        );
        // Comes last because the texts and the active state of the signature block, set above, can
        // change the room that the panel needs.
        Reposition();
    }

    /// <summary>
    /// Queued so that the effect plays on the main thread whichever thread calls. IsAlive is tested
    /// inside the queued action, as the view may be destroyed between the call and the run.
    /// </summary>
    public void EnhanceSuccess() =>
        MainThread.Enqueue(() =>
        {
            if (IsAlive)
                PlayVfx();
        });

    private void ShowMainStat(EquipmentCollectData piece, bool isHighlighted)
    {
        var type = EquipmentUtils.GetMainStatType(piece.equipmentConfigId, ConfigManager);
        EquipmentUtils.ShowLbStatType(lbStatType, type);
        EquipmentUtils.ShowLbStatValue(lbStatValue, MainStatOf(piece), type);
        // Set in both cases, so that a highlight does not linger when the same view is shown again
        // without one.
        lbStatValue.Color = isHighlighted ? Look.Growth : Look.Cream;
    }

    /// <summary>Compares the main stat with that of the piece worn in the same slot.</summary>
    private void ShowDifference(EquipmentCollectData piece)
    {
        var worn = EquipmentUtils.GetEquippedEquipment(Hero, piece.equipmentConfigId.equipmentType);
        // An empty slot counts as 0, so the whole stat appears as the gain: 1250 against 1000
        // gives 250, and against nothing 1250. The worn piece compared with itself gives 0, which
        // the next line turns into an empty text.
        var difference = MainStatOf(piece) - (worn == null ? 0 : MainStatOf(worn));
        lbDifference.Text = difference == 0 ? "" : difference.ToReadable("+#,0;-#,0");
        lbDifference.Color = difference > 0 ? Look.Growth : Look.Shortage;
    }

    /// <summary>The main stat alone would hide what a piece's skill and its set are worth.</summary>
    private void ShowPowerGain(EquipmentCollectData piece)
    {
        var gain = EquipmentUtils.GetPowerGain(piece, Hero, ConfigManager);
        lbPower.Text = gain == 0 ? "" : $"CP {gain.ToReadable("+#,0;-#,0")}";
        lbPower.Color = gain > 0 ? Look.Growth : Look.Shortage;
    }

    /// <summary>The fixed bonus of named weapons and of wings.</summary>
    private void ShowSignature(EquipmentCollectData piece)
    {
        var bonuses = EquipmentUtils.GetSignatureStatInfos(piece, Hero.CharacterId(), ConfigManager);
        signature.Active = bonuses.Count > 0;
        // Types and values go into two labels, one line per bonus. Both are built from the same
        // list in the same order, which is what keeps each value beside its type.
        lbSignatureType.Text = string.Join('\n', bonuses.Select(bonus => EquipmentUtils.ToStatTypeLocalize(bonus.StatType)));
        lbSignatureValue.Text = string.Join(
            '\n',
            bonuses.Select(bonus => $"+{EquipmentUtils.ShowLbStatValue((float)bonus.StatValue, bonus.StatType)}")
        );
    }

    /// <summary>
    /// The cast drops the fraction before any subtraction, so 120.9 against 120.1 counts as no
    /// difference.
    /// </summary>
    private int MainStatOf(EquipmentCollectData piece) => (int)EquipmentUtils.GetMainStatFinal(piece, Hero.CharacterId(), ConfigManager);
}
