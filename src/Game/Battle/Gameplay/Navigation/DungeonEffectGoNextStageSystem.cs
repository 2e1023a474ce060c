namespace Vitrail.Battle;

/// <summary>Urges the player onward from the clearing of a stage until the next one starts.</summary>
public sealed class DungeonEffectGoNextStageSystem : EntitySystemWithTime
{
    private readonly DungeonEffectGoNextStageView view = TemplateUtils
        .InstantiateTemplate(CameraUtils.GetCamera(CameraGroup.UI_1), DungeonEffectGoNextStageViewTemplate.Path)!
        .Get<DungeonEffectGoNextStageView>()!;

    public DungeonEffectGoNextStageSystem() => view.Hide();

    public void FinishSetupDungeon(DungeonLogicBehaviour driver)
    {
        view.Hide();
        driver.ListenOnChangeStage((_, _) => view.IfAlive()?.Hide());
        driver.ListenOnClearStage(OnClearStage);
    }

    public void Win() => view.IfAlive()?.Hide();

    public override void Process(float deltaTime) { }

    /// <summary>There is nowhere to go after the last stage.</summary>
    private void OnClearStage(int stageOrder, int stageCount) => view.IfAlive()?.SetActive(stageOrder < stageCount);
}
