namespace Vitrail.Progress;

public sealed class ShowAchievementUnlockNotifyPopupCmd : AbsShowPopupCmd<AchivementUnlockNotifyPopup, ShowAchievementUnlockParameter>
{
    /// <summary>A notice that fails must not interrupt the report or the battle that caused it.</summary>
    public override void Execute()
    {
        try
        {
            base.Execute();
        }
        catch (Exception error)
        {
            Log.Error("The unlock notice can't be shown", error);
            InjectionBinder.Find<AchievementUnlockNotify>()?.Clear();
        }
    }

    protected override string GetAssetPath() => AssetPaths.ACHIEVEMENT_UNLOCK_NOTIFY_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
