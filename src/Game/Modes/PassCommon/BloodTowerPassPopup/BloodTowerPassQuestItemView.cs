namespace Vitrail.Modes;

public sealed class BloodTowerPassQuestItemView : AbsPassQuestItemView
{
    /// <summary>Hides the view if there is no quest, or if the table no longer has it.</summary>
    public void Show(PassQuestData? data, Action<PassQuestData> claim)
    {
        if (data == null || ConfigManager.GetConfig<BloodTowerPassConfig>().GetQuest(data.id) is not { } quest)
        {
            Owner.Active = false;
            return;
        }
        Owner.Active = true;
        lbTitle.Text = string.Format(LocalizationText.GetString(quest.Localize), quest.Count);
        lbExp.Text = $"{quest.Exp} {LocalizationText.GetString("EXP")}";
        ShowProgress(data.progress, data.count, data.isClaimed);
        btnClaim.Clicked.Set(() => claim(data));
    }
}
