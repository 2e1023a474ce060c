/*
 * Shows one quest row of the tower's pass, with title and points from the config and progress from
 * the saved quest.
 */
namespace Vitrail.Modes;

public sealed class BloodTowerPassQuestItemView : AbsPassQuestItemView
{
    public void Show(PassQuestData data, Action<PassQuestData> claim)
    {
        // Needs a config entry for the id; BloodTowerPassQuestView filters out quests without one.
        var quest = ConfigManager.GetConfig<BloodTowerPassConfig>().GetQuest(data.id)!;
        lbTitle.Text = string.Format(LocalizationText.GetString(quest.Localize), quest.Count);
        lbExp.Text = $"{quest.Exp} {LocalizationText.GetString("EXP")}";
        ShowProgress(data.progress, data.count, data.isClaimed);
        btnClaim.Clicked.Set(() => claim(data));
    }
}
